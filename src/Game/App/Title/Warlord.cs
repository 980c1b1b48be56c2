namespace Morvesk;

/// <summary>One of the two who fence on the title screen.</summary>
sealed class Warlord : Component
{
    /// <summary>Where they stand, measured from the middle of the canvas.</summary>
    const float Distance = 146, Floor = -460;

    const float FigureScale = 0.94f, EntryDistance = 420;

    readonly int side;
    readonly Breath breath;
    readonly Routine<bool> loading;

    /// <param name="side">−1 for the left one, who faces right, and 1 for the other.</param>
    public Warlord(Node stage, string hero, int side)
        : base(new(hero, stage) { Position = new(side * Distance, Floor), Scale = new(-side * FigureScale, FigureScale, 1) })
    {
        this.side = side;
        var puppet = new Puppet(Node) { HasShadow = true, TakesInput = false };
        breath = new(puppet) { Stance = "Skill" };
        // The screen doesn't wait for the figure, which may appear later.
        loading = Run(() => puppet.Load("", hero));
    }

    public Routine Enter() => Run(async () =>
    {
        Node.Position = new(side * (Distance + EntryDistance), Floor);
        await loading;
        breath.Stance = "Charge";
        await Node.MoveX(side * Distance, 0.7f, Ease.OutCubic);
        breath.Stance = "Skill";
    });

    public async Task Strike(Warlord other)
    {
        breath.Stance = "Charge";
        await Seconds(0.35f);
        (breath.Stance, other.breath.Stance) = ("Combat", "Damage");
        await Seconds(0.7f);
        breath.Stance = other.breath.Stance = "Skill";
    }
}
