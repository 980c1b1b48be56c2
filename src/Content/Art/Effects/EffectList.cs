using static Morvesk.Content.Art.Effects.EffectParticles;

namespace Morvesk.Content.Art.Effects;

/// <summary>The animations of ability effects, by their names in the data. Damage and healing have their own sounds.</summary>
public static class EffectList
{
    const int Blood = 0x9A1410, Fire = 0xFFB060, Red = 0xE8502A, Ember = 0xFF8A2C, Gold = 0xFFD060, Jade = 0x4FD0A8, Violet = 0x8A4AA8, Paper = 0xF7EBD3, Sand = 0xE6CFA4, Dust = 0xC8AA80, Mud = 0x7A6A4C, Night = 0x1A1210;

    static readonly Dictionary<string, EffectAnimation> All = new EffectAnimation[]
    {
        // Two brush strokes cross, and paper scraps fly.
        new EffectAnimation("strike", numbersTime: 20).Sound(2027)
            .At(0, Sweeping("slash", 240, colour: Blood, reach: 30, centiseconds: 45), y: 1, turn: -38)
            .At(0, Sweeping("slash", 190, colour: Fire, reach: 36, centiseconds: 35), y: 1.05f, turn: -38)
            .At(10, Sweeping("slash", 240, colour: Blood, reach: 30, centiseconds: 45), y: 1, turn: 205)
            .At(10, Sweeping("slash", 190, colour: Fire, reach: 36, centiseconds: 35), y: 1.05f, turn: 205)
            .At(12, Bursting("shard", 24, 14, Paper), y: 1),

        // Arrows rain down and stick for a moment.
        new EffectAnimation("volley", numbersTime: 45).Sound(2032)
            .At(0, Arriving("arrow", 74, 9), y: 0.7f, turn: -64)
            .At(20, Arriving("arrow", 74, 5), y: 0.5f, turn: -64)
            .At(30, Bursting("dust", 34, 6, Sand, reach: 40, spread: 60)),

        // The lamp dims, a forked bolt, a burnt ring.
        new EffectAnimation("thunder", numbersTime: 15).Sound(2040)
            .At(0, Clinging("ember", 1500, colour: Night, centiseconds: 50), y: 1, isBehind: true)
            .At(5, Stamped("bolt", 120), y: 2)
            .At(12, Clinging("scorch", 130, centiseconds: 85), isBehind: true)
            .At(12, Bursting("spark", 30, 14, Gold)),

        // Flames climb from the edges of the cell.
        new EffectAnimation("fire", numbersTime: 40).Sound(2039)
            .At(0, Clinging("ember", 230, colour: Ember), y: 0.7f, isBehind: true)
            .At(0, Rising("flame", 50, 9, spread: 120), isBehind: true)
            .At(10, Rising("flame", 40, 7, reach: 40, spread: 120))
            .At(20, Rising("spark", 20, 10, Gold, reach: 130)),

        // A gust; heels furrow the ground.
        new EffectAnimation("push", numbersTime: 55) { MoveTime = 10 }.Sound(2042)
            .At(0, Sweeping("gust", 190, reach: 150, centiseconds: 45), y: 1.2f)
            .At(8, Sweeping("gust", 150, reach: 170, centiseconds: 45), y: 0.6f)
            .At(10, Bursting("dust", 40, 9, Dust, reach: 50, spread: 60)),

        // Hoof dust, and streaks behind the figure.
        new EffectAnimation("haste", numbersTime: 20) { MoveTime = 10 }.Sound(2035)
            .At(0, Sweeping("streak", 150, 12, Red, reach: 200, centiseconds: 35), y: 0.8f, isBehind: true)
            .At(0, Bursting("dust", 44, 10, Sand, reach: 60, spread: 50)),

        // Two crossed blades ring.
        new EffectAnimation("duel", numbersTime: 20).Sound(2046)
            .At(0, Stamped("blades", 140), y: 1)
            .At(12, Ring(210, Gold), y: 1)
            .At(12, Bursting("spark", 26, 12, Gold), y: 1),

        // Willow leaves sink in a jade light.
        new EffectAnimation("healing", numbersTime: 35)
            .At(0, Ring(190, Jade, centiseconds: 60), isBehind: true, isFlat: true)
            .At(0, Clinging("ember", 230, colour: Jade), y: 1, isBehind: true)
            .At(0, Falling("leaf", 34, 14) with { tumbles = true }),

        // Red pennants shoot up behind the figure.
        new EffectAnimation("strength", numbersTime: 30).Sound(2054)
            .At(0, Rising("pennant", 62, reach: 95), x: -0.75f, turn: 12, isBehind: true)
            .At(6, Rising("pennant", 66, reach: 125), x: 0, isBehind: true)
            .At(12, Rising("pennant", 62, reach: 95), x: 0.75f, turn: -12, isBehind: true)
            .At(20, Rising("spark", 26, 10, Gold, reach: 110)),

        // Violet threads pull the figure down, like poison.
        new EffectAnimation("weakness", numbersTime: 30).Sound(2055)
            .At(0, Clinging("ember", 210, colour: Violet), y: 0.8f, isBehind: true)
            .At(0, Falling("thread", 30, 6, reach: 80), y: 0.6f)
            .At(25, Falling("drop", 22, 6, reach: 60), y: 0.3f),

        // A round shield of light closes.
        new EffectAnimation("ward", numbersTime: 25).Sound(2053)
            .At(0, Stamped("shield", 150), y: 0.9f)
            .At(14, Ring(210, Jade), y: 0.9f),

        // A paper charm slaps on.
        new EffectAnimation("hindrance", numbersTime: 25).Sound(2057, time: 20)
            .At(8, Stamped("charm", 68), y: 0.9f, turn: 7)
            .At(20, Bursting("dust", 34, 8, Paper, reach: 90, spread: 40), y: 0.9f, isBehind: true),

        // Mud wells up and clings to the feet.
        new EffectAnimation("mire", numbersTime: 25).Sound(2041)
            .At(0, Ring(190, Mud, centiseconds: 60), isFlat: true)
            .At(0, Clinging("dust", 66, 5, Mud, centiseconds: 90), y: 0.15f)
            .At(6, Bursting("dust", 22, 12, Mud, reach: 90, spread: 60), y: 0.2f),

        // A command flag sweeps past.
        new EffectAnimation("order", numbersTime: 25).Sound(2069)
            .At(0, Sweeping("order", 105, reach: 150, centiseconds: 75), y: 1.2f)
            .At(10, Sweeping("streak", 90, 6, Gold, reach: 170), y: 1.2f, isBehind: true),

        // Grass closes over the figure.
        new EffectAnimation("ambush", numbersTime: 40).Sound(2042)
            .At(0, Rising("grass", 110, reach: 40), x: -0.6f)
            .At(6, Rising("grass", 110, reach: 40), x: 0.6f)
            .At(14, Rising("grass", 130, reach: 50)),

        // The figure folds into a paper card and turns over.
        new EffectAnimation("recall", numbersTime: 40).Sound(2065)
            .At(0, Bursting("shard", 20, 10, Paper), y: 0.9f)
            .At(10, Flipping("card", 100, centiseconds: 95), y: 0.95f),

        // Sacks and coins fly to the points.
        new EffectAnimation("supplies", numbersTime: 30).Sound(2016)
            .At(0, FlyingToPointsGauge("sack", 50, 3), y: 0.8f)
            .At(5, FlyingToPointsGauge("coin", 28, 9), y: 0.8f),
    }.ToDictionary(effect => effect.Name);

    public static IEnumerable<string> Names => All.Keys;

    public static AbilityPlayBase? Find(string name) => All.GetValueOrDefault(name)?.Timeline;
}
