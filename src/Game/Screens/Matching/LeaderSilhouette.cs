namespace Morvesk;

/// <summary>Stands in for a leader not known yet: always the same silhouette, whoever it turns out to be.</summary>
sealed class LeaderSilhouette : Component
{
    static readonly Color Indigo = new(0.1f, 0.15f, 0.28f, 0.9f), Brown = new(0.34f, 0.13f, 0.09f, 0.8f);

    /// <param name="floor">The position of the feet.</param>
    /// <param name="isOwn">Whether it stands for the player's leader, not the opponent's.</param>
    public LeaderSilhouette(Node floor, float scale, bool isOwn) : base(new("Shadow", floor) { Scale = new(isOwn ? scale : -scale, scale, 1) })
    {
        var puppet = new Puppet(Node) { Tint = isOwn ? Brown : Indigo, TakesInput = false };
        _ = new Breath(puppet);
        Run(() => puppet.Load("", "Wang Jian"));
    }
}
