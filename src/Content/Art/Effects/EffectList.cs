using static Morvesk.Content.Art.Effects.Flying;

namespace Morvesk.Content.Art.Effects;

/// <summary>How the effects of abilities look, by the names that the data give them.</summary>
public static class EffectList
{
    const int Fire = 0xE8502A, Paper = 0xF7EBD3, Jade = 0x4FD0A8, Gold = 0xFFD060;

    /// <summary>Two brush strokes cross, and paper scraps fly.</summary>
    static Effect Strike => new Effect("strike", numbers: 20)
        .At(0, Sweeping("slash", 170, Fire, reach: 30, life: 40), y: 1.1f, turn: -38)
        .At(0, Sweeping("slash", 140, reach: 30, life: 30), y: 1.1f, turn: -38)
        .At(10, Sweeping("slash", 170, Fire, reach: 30, life: 40), y: 1.1f, turn: 205)
        .At(10, Sweeping("slash", 140, reach: 30, life: 30), y: 1.1f, turn: 205)
        .At(12, Bursting("shard", 14, 22, Paper), y: 1)
        .Sound(2027);

    /// <summary>Willow leaves sink in a jade light.</summary>
    static Effect Healing => new Effect("healing", numbers: 35)
        .At(0, Ring("ring", 170, Jade, life: 60), isBehind: true, isFlat: true)
        .At(0, Clinging("ember", 210, Jade), y: 1, isBehind: true)
        .At(0, Falling("leaf", 14));

    /// <summary>Red pennants shoot up behind the figure.</summary>
    static Effect Strength => new Effect("strength", numbers: 30)
        .At(0, Rising("pennant", 5, 60, reach: 110), isBehind: true)
        .At(20, Rising("spark", 10, 26, Gold))
        .Sound(2054);

    static readonly Dictionary<string, Effect> All = new[] { Strike, Healing, Strength }.ToDictionary(effect => effect.Name);

    public static IEnumerable<string> Names => All.Keys;

    /// <summary>What nobody has drawn yet only changes the numbers, after a moment.</summary>
    public static AbilityPlayBase Find(string name) => (All.GetValueOrDefault(name) ?? new Effect(name, numbers: 20)).Timeline;
}
