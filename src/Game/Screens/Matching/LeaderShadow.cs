namespace Morvesk;

/// <summary>A leader whom nobody knows yet: always the same shadow on the cloth, whoever it will be.</summary>
sealed class LeaderShadow : Component
{
    static readonly Color Indigo = new(0.1f, 0.15f, 0.28f, 0.9f), Brown = new(0.34f, 0.13f, 0.09f, 0.8f);

    /// <param name="floor">Where his feet are.</param>
    /// <param name="isOwn">Whether he will lead the player's deck; else he is the opponent.</param>
    public LeaderShadow(Node floor, float size, bool isOwn) : base(new("Shadow", floor) { Scale = new(isOwn ? size : -size, size, 1) })
    {
        var puppet = new Puppet(Node) { Tint = isOwn ? Brown : Indigo, TakesInput = false };
        _ = new Breath(puppet);
        Run(() => puppet.Load("", "Wang Jian"));
    }
}
