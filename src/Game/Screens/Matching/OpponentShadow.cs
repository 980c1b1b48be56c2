namespace Morvesk;

/// <summary>Whom the opponent leads is only known once the battle begins. Until then everybody is the same shadow on the cloth.</summary>
sealed class OpponentShadow : Component
{
    static readonly Color Shade = new(0.1f, 0.15f, 0.28f, 0.9f);

    /// <param name="floor">Where his feet are.</param>
    public OpponentShadow(Node floor, float size) : base(floor)
    {
        floor.Scale = new(-size, size, 1);
        var puppet = new Puppet(floor) { Tint = Shade, TakesInput = false };
        _ = new Breath(puppet);
        Run(() => puppet.Load("", "Wang Jian"));
    }
}
