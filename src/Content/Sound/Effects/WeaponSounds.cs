using Morvesk.Content.Sound.Instruments;

namespace Morvesk.Content.Sound.Effects;

/// <summary>Blades, shafts and stones, and what they hit.</summary>
public static class WeaponSounds
{
    public static void SwordLight(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.12f, 900, 4200, 0.9f, 1.5f, 0.75f, -0.2f);
        sketch.Clang(0.1f, 1900, 0.35f, 0.28f);
        sketch.Knock(0.1f, 3200, 0.03f, 1.2f);
    }

    public static void SwordHeavy(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.2f, 350, 2400, 1.3f, 1.3f, 0.8f, -0.3f);
        sketch.Clang(0.17f, 1050, 0.7f, 0.3f);
        sketch.Clang(0.18f, 1480, 0.5f, 0.2f, 0.2f);
        sketch.Knock(0.17f, 190, 0.16f, 3.2f);
        sketch.Knock(0.17f, 2400, 0.05f, 1.6f);
    }

    public static void Spear(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.13f, 1400, 3000, 1, 2.5f, 0.85f);
        sketch.Knock(0.12f, 420, 0.09f, 2.4f, 1.5f);
        sketch.Knock(0.12f, 1300, 0.05f, 1);
        sketch.Ring(0.12f, 0.1f, new Partial(610, 0.13f, 0.2f), new Partial(930, 0.09f, 0.15f));
    }

    public static void Damage(SoundSketch sketch)
    {
        sketch.Knock(0, 150, 0.15f, 3.4f);
        sketch.Knock(0, 700, 0.07f, 1.6f);
        sketch.Patter(0.01f, 0.08f, 10, 1200, 3500, 0.015f, 0.8f);
    }

    public static void ArrowShot(SoundSketch sketch)
    {
        // The string snaps back, the shaft leaves.
        sketch.Ring(0, -0.2f,
            new Partial(150, 0.16f, 0.7f) { SemitoneDrop = 5, DropTime = 0.05f },
            new Partial(310, 0.1f, 0.3f) { SemitoneDrop = 4, DropTime = 0.04f });
        sketch.Knock(0, 1900, 0.025f, 1.3f);
        sketch.Whoosh(0.015f, 0.32f, 4200, 1500, 0.6f, 3, 0.15f, 0.2f);
    }

    public static void ArrowHit(SoundSketch sketch)
    {
        sketch.Whoosh(0, 0.07f, 2200, 3200, 0.6f, 3, 0.9f);
        sketch.Knock(0.065f, 480, 0.07f, 2.2f, 1.5f);
        // The shaft goes on trembling.
        sketch.Ring(0.07f, 0,
            new Partial(92, 0.28f, 0.35f) { SemitoneDrop = 3, DropTime = 0.1f },
            new Partial(235, 0.2f, 0.25f) { SemitoneDrop = 2, DropTime = 0.1f });
    }

    public static void Volley(SoundSketch sketch)
    {
        for (var arrow = 0; arrow < 12; arrow++)
        {
            var at = sketch.Dice.Next() * 0.22f;
            sketch.Knock(at, sketch.Dice.Between(1500, 2300), 0.025f, 0.7f, 1, sketch.Dice.Jitter(0.8f));
            sketch.Whoosh(at + 0.02f, sketch.Dice.Between(0.35f, 0.5f), sketch.Dice.Between(3500, 5000), sketch.Dice.Between(1100, 1600), 0.4f, 3, 0.4f, sketch.Dice.Jitter(0.8f));
            sketch.Knock(at + 0.55f, sketch.Dice.Between(350, 700), 0.07f, 1.2f, 1.5f, sketch.Dice.Jitter(0.8f));
        }
    }

    public static void SiegeStone(SoundSketch sketch)
    {
        sketch.ReverbTime = 1.3f;
        sketch.Whoosh(0, 0.5f, 900, 220, 1.4f, 1.5f, 0.7f, -0.3f);
        sketch.Knock(0.48f, 75, 0.6f, 9, 0.8f);
        sketch.Knock(0.48f, 320, 0.25f, 3);
        sketch.Patter(0.5f, 0.7f, 50, 250, 1800, 0.04f, 1.3f);
    }

    public static void Shield(SoundSketch sketch)
    {
        sketch.Knock(0, 330, 0.1f, 2.4f, 1.2f);
        sketch.Clang(0, 620, 0.4f, 0.3f);
        sketch.Knock(0, 1800, 0.03f, 1);
    }
}
