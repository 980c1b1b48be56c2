using System.Numerics;

namespace Morvesk;

/// <summary>
/// All effects by name. To add one, write what it consists of in <see cref="Blows"/>, <see cref="Sparkles"/> or a class like them, and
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
        ["landing-1"] = _ => Sparkles.Landing(1),
        ["landing-2"] = _ => Sparkles.Landing(2),
        ["landing-3"] = _ => Sparkles.Landing(3),
        ["landing-4"] = _ => Sparkles.Landing(4),
        ["landing-5"] = _ => Sparkles.Landing(5),
        ["draw"] = _ => Sparkles.Draw(),
        ["drawn-1"] = _ => Sparkles.Drawn(1),
        ["drawn-2"] = _ => Sparkles.Drawn(2),
        ["drawn-3"] = _ => Sparkles.Drawn(3),
        ["drawn-4"] = _ => Sparkles.Drawn(4),
        ["drawn-5"] = _ => Sparkles.Drawn(5),
        ["played"] = _ => Sparkles.Played(),
        ["played-1"] = _ => Sparkles.Played(1),
        ["played-2"] = _ => Sparkles.Played(2),
        ["played-3"] = _ => Sparkles.Played(3),
        ["played-4"] = _ => Sparkles.Played(4),
        ["played-5"] = _ => Sparkles.Played(5),
        ["burnt"] = _ => Sparkles.Burnt(),
        ["point"] = _ => Sparkles.Point(isWon: true),
        ["point-spent"] = _ => Sparkles.Point(isWon: false),
        ["order"] = _ => Sparkles.Order(),
        ["tap"] = _ => Sparkles.Tap(),
    };

    public static IEnumerable<string> Names => Effects.Keys;

    /// <summary>The pictures of which effects are made.</summary>
    public static IEnumerable<string> Pictures => Effects.Values.SelectMany(make => make(Vector2.UnitX)).Select(burst => burst.Picture).Distinct();

    public static bool Knows(string name) => Effects.ContainsKey(name);

    /// <param name="way">Where it goes: a blow its direction, what flies to its target.</param>
    public static Burst[] Make(string name, Vector2 way = default) => Effects.TryGetValue(name, out var make) ? make(way) : [];
}
