namespace Morvesk;

/// <summary>
/// The animation of an effect on each of its targets: particles, sounds, and when the displayed numbers change. Content packs it
/// as JSON under the name in the effect's row.
/// </summary>
/// <remarks>Times are hundredths of a second, except <see cref="delay"/> and <see cref="duration"/>.</remarks>
public sealed class AbilityPlayBase
{
    public EffectParticle[] particleObject = []; // particles to load before playing

    // One entry per particle in each array.
    public string[] particleObjName = [];
    public int[] effectTime = [];
    public float[][] position = []; // board units from the unit's feet: x to the right, y up, z away from the player
    public float[][] rotation = []; // degrees about x, y, z

    public int delay; // seconds before the first unit's animation
    public int duration; // seconds
    public bool shiftPlay; // true = units start one after another
    public int shiftTime;

    public int damageTime;
    public int healTime;
    public int stateTime; // when changes of attack appear
    public int changeStatusTime; // when the unit's numbers update
    public int moveTime;

    public int[] AudioId = []; // Se ids
    public int[] AudioTime = [];
}
