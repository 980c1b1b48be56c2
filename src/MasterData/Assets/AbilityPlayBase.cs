namespace Morvesk;

/// <summary>
/// How an effect is shown on the units that it touches: what flies, what is heard, and when numbers and signs change. Content packs it
/// as JSON under the name that the effect's row gives.
/// </summary>
/// <remarks>Times are hundredths of a second, but for <see cref="delay"/> and <see cref="duration"/>.</remarks>
public sealed class AbilityPlayBase
{
    public EffectParticle[] particleObject = []; // particles to make ready

    // What flies; one entry each.
    public string[] particleObjName = [];
    public int[] effectTime = [];
    public float[][] position = []; // x to the right, y up, z away from the feet of the unit, in units of the board
    public float[][] rotation = []; // degrees about x, y, z

    public int delay; // seconds before the first unit
    public int duration; // seconds
    public bool shiftPlay; // the units follow one another
    public int shiftTime;

    public int damageTime;
    public int healTime;
    public int stateTime; // changes of attack
    public int changeStatusTime; // the numbers of the unit
    public int moveTime;

    public int[] AudioId = []; // Se ids
    public int[] AudioTime = [];
}
