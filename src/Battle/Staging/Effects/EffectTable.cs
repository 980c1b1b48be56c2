using System.Numerics;

namespace Morvesk;

/// <summary>
/// All effects by name. To add one, define its bursts in <see cref="Blows"/>, <see cref="Sparkles"/> or a similar class, and add
/// its name here.
/// </summary>
static class EffectTable
{
    static readonly Dictionary<string, Func<Vector2, Burst[]>> Effects = new()
    {
        ["slash"] = Blows.Slash,
        ["pierce"] = Blows.Pierce,
        ["arrow"] = Blows.Arrow,
        ["stone"] = Blows.Stone,
        ["dust"] = Blows.Dust,
        ["arrow-trail"] = Blows.FlyingArrow,
        ["stone-trail"] = Blows.FlyingStone,
        ["fall"] = _ => Blows.Fall(),
        ["unfold"] = _ => Blows.Unfold(),
        ["fold"] = _ => Blows.Fold(),
        ["draw"] = _ => Sparkles.Draw(),
        ["played"] = _ => Sparkles.Played(),
        ["burnt"] = _ => Sparkles.Burnt(),
        ["point"] = _ => Sparkles.Point(isWon: true),
        ["point-spent"] = _ => Sparkles.Point(isWon: false),
        ["order"] = _ => Sparkles.Order(),
        ["tap"] = _ => Sparkles.Tap(),
    };

    static EffectTable()
    {
        for (var rarity = 1; rarity <= Sparkles.RarityCount; rarity++)
        {
            var own = rarity;
            Effects[$"landing-{own}"] = _ => Sparkles.Landing(own);
            Effects[$"drawn-{own}"] = _ => Sparkles.Drawn(own);
            Effects[$"played-{own}"] = _ => Sparkles.Played(own);
        }
    }

    public static IEnumerable<string> Names => Effects.Keys;

    /// <summary>The pictures used by all effects.</summary>
    public static IEnumerable<string> Pictures => Effects.Values.SelectMany(make => make(Vector2.UnitX)).Select(burst => burst.Picture).Distinct();

    public static bool Knows(string name) => Effects.ContainsKey(name);

    /// <param name="way">The direction of a blow, or the path to the target.</param>
    public static Burst[] Make(string name, Vector2 way = default) => Effects.TryGetValue(name, out var make) ? make(way) : [];
}
