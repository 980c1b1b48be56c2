using System.Text.Json.Serialization;

namespace RoomRx;

/// <summary>
/// News from a room service to the players of a room. All of them get the same news in the same order.
/// </summary>
/// <remarks>Sent in an array, because only there does the JSON include the type of each one.</remarks>
[JsonDerivedType(typeof(RoomEntered), "entered")]
[JsonDerivedType(typeof(RoomLeft), "left")]
[JsonDerivedType(typeof(RoomCalled), "call")]
[JsonDerivedType(typeof(RoomChanged), "room")]
[JsonDerivedType(typeof(MasterChanged), "master")]
[JsonDerivedType(typeof(PlayerJoined), "joined")]
[JsonDerivedType(typeof(PlayerLeft), "gone")]
[JsonDerivedType(typeof(PlayerDisconnected), "away")]
[JsonDerivedType(typeof(PlayerReconnected), "returned")]
[JsonDerivedType(typeof(PlayerChanged), "player")]
[JsonDerivedType(typeof(PlayerReplaced), "replaced")]
public abstract record RoomNews;

/// <summary>You are in a room now: you have opened or joined it, you have reconnected, or an opponent has been found for you.</summary>
/// <param name="Me">Your own number.</param>
/// <param name="Master">The number of the player who owns the room.</param>
/// <param name="Players">All of them, including you.</param>
public sealed record RoomEntered(string Name, int Me, int Master, RoomProperties Properties, RoomPlayer[] Players) : RoomNews;

/// <summary>You are no longer in the room: you have left, or the master has removed you.</summary>
public sealed record RoomLeft : RoomNews;

/// <summary>A player has sent a call.</summary>
/// <param name="Uid">The sender's user id, guaranteed by the relay even if the sender has left since.</param>
public sealed record RoomCalled(int Sender, string Uid, RoomCall Call) : RoomNews;

/// <param name="Changed">The entries that are new or different.</param>
public sealed record RoomChanged(RoomProperties Changed) : RoomNews;

public sealed record MasterChanged(int Number) : RoomNews;

/// <summary>Sent to the others; the new player gets <see cref="RoomEntered"/>.</summary>
public sealed record PlayerJoined(RoomPlayer Player) : RoomNews;

/// <summary>The player has left, or was disconnected for too long.</summary>
public sealed record PlayerLeft(int Number) : RoomNews;

/// <summary>The player is disconnected, and the place is kept.</summary>
public sealed record PlayerDisconnected(int Number) : RoomNews;

/// <summary>The player has reconnected. That player gets this too, after everything missed.</summary>
public sealed record PlayerReconnected(int Number) : RoomNews;

/// <param name="Changed">The entries that are new or different.</param>
public sealed record PlayerChanged(int Number, RoomProperties Changed) : RoomNews;

/// <summary>You have connected from elsewhere, and your place has moved there. This connection ends, and must not rejoin.</summary>
public sealed record PlayerReplaced : RoomNews;
