using System.Numerics;

namespace Morvesk;

/// <summary>
/// All effects by name. To add one, define its bursts in <see cref="AttackEffects"/>, <see cref="Sparkles"/> or a similar class, and add
/// its name here.
/// </summary>
static class EffectTable
{
    static readonly Dictionary<string, Func<Vector2, Burst[]>> Effects = new()
    {
        ["slash"] = AttackEffects.Slash,
        ["pierce"] = AttackEffects.Pierce,
        ["arrow"] = AttackEffects.Arrow,
        ["stone"] = AttackEffects.Stone,
        ["dust"] = AttackEffects.HoofDust,
        ["arrow-trail"] = AttackEffects.FlyingArrow,
        ["stone-trail"] = AttackEffects.FlyingStone,
        ["fall"] = _ => AttackEffects.Death(),
        ["unfold"] = _ => AttackEffects.Unfold(),
        ["fold"] = _ => AttackEffects.Fold(),
        ["draw"] = _ => Sparkles.CardDraw(),
        ["played"] = _ => Sparkles.Played(),
        ["burnt"] = _ => Sparkles.Destroyed(),
        ["point"] = _ => Sparkles.Point(isGained: true),
        ["point-spent"] = _ => Sparkles.Point(isGained: false),
        ["order"] = _ => Sparkles.TurnOrder(),
        ["tap"] = _ => Sparkles.Tap(),
    };

    static EffectTable()
    {
        for (var rarity = 1; rarity <= Sparkles.ColourCount; rarity++)
        {
            var current = rarity;
            Effects[$"landing-{current}"] = _ => Sparkles.Landing(current);
            Effects[$"drawn-{current}"] = _ => Sparkles.Drawn(current);
            Effects[$"played-{current}"] = _ => Sparkles.Played(current);
        }
    }

    public static IEnumerable<string> Names => Effects.Keys;

    /// <summary>The pictures used by all effects.</summary>
    public static IEnumerable<string> Pictures => Effects.Values.SelectMany(create => create(Vector2.UnitX)).Select(burst => burst.Picture).Distinct();

    public static bool Contains(string name) => Effects.ContainsKey(name);

    /// <param name="direction">The direction of a blow, or the path to the target.</param>
    public static Burst[] CreateBursts(string name, Vector2 direction = default) => Effects.TryGetValue(name, out var create) ? create(direction) : [];
}
