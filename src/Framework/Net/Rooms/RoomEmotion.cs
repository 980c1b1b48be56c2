namespace RoomRx;

/// <summary>A line that a leader says.</summary>
/// <param name="type">The leader's side, as an Actor; both players number the sides alike.</param>
/// <param name="name">Replaces {0} in the line.</param>
/// <param name="isFromOpponent">Whether another player's device has sent it.</param>
public readonly record struct RoomEmotion(int leaderID, string emoteTextId, int type, int voiceID, string name, bool isFromOpponent = false);
