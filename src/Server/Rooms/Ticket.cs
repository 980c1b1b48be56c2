namespace Morvesk.Server;

/// <summary>What the game server promises to the relay about a player who looks for a battle.</summary>
/// <param name="Player">As his account has him, whatever his game says.</param>
/// <param name="Code">The number of the room for which he has asked; empty for any.</param>
sealed record Ticket(Face Player, BattleKind Kind, string Code)
{
    public string Uid => Player.Uid;
}
