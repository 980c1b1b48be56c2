namespace Morvesk.Server;

/// <summary>What the game server guarantees the relay about a player who wants a battle.</summary>
/// <param name="Player">Taken from their account, whatever their game sends.</param>
/// <param name="Code">The requested room number; empty for any room.</param>
sealed record Ticket(PublicProfile Player, BattleKind Kind, string Code)
{
    public string Uid => Player.Uid;
}
