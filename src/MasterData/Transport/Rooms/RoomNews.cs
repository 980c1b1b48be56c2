using System.Text.Json.Serialization;

namespace RoomRx;

/// <summary>
/// What a room service tells the players of a room. All of them hear the same news in the same order.
/// </summary>
/// <remarks>On the wire they stand in an array: only there JSON says of which kind each one is.</remarks>
[JsonDerivedType(typeof(RoomEntered), "entered")]
[JsonDerivedType(typeof(RoomLeft), "left")]
[JsonDerivedType(typeof(RoomCalled), "call")]
[JsonDerivedType(typeof(RoomChanged), "room")]
[JsonDerivedType(typeof(MasterChanged), "master")]
[JsonDerivedType(typeof(PlayerJoined), "joined")]
[JsonDerivedType(typeof(PlayerGone), "gone")]
[JsonDerivedType(typeof(PlayerAway), "away")]
[JsonDerivedType(typeof(PlayerReturned), "returned")]
[JsonDerivedType(typeof(PlayerChanged), "player")]
[JsonDerivedType(typeof(PlayerReplaced), "replaced")]
public abstract record RoomNews;

/// <summary>You are in a room now: you have opened or joined it, your line is back, or somebody has been found for you.</summary>
/// <param name="Me">Your own number.</param>
/// <param name="Master">The number of the player to whom the room belongs.</param>
/// <param name="Players">All of them, you too.</param>
public sealed record RoomEntered(string Name, int Me, int Master, RoomTable Properties, RoomPlayer[] Players) : RoomNews;

/// <summary>You are in the room no longer: you have left, or the master has sent you out.</summary>
public sealed record RoomLeft : RoomNews;

/// <summary>Somebody calls.</summary>
/// <param name="Uid">Whose call it is. The relay vouches for it, also when the sender has left since.</param>
public sealed record RoomCalled(int Sender, string Uid, RoomCall Call) : RoomNews;

/// <param name="Changed">The entries that are new or different.</param>
public sealed record RoomChanged(RoomTable Changed) : RoomNews;

public sealed record MasterChanged(int Number) : RoomNews;

/// <summary>The others hear it; the new player hears <see cref="RoomEntered"/>.</summary>
public sealed record PlayerJoined(RoomPlayer Player) : RoomNews;

/// <summary>He has left, or his place was kept long enough.</summary>
public sealed record PlayerGone(int Number) : RoomNews;

/// <summary>His line is cut, and his place is kept.</summary>
public sealed record PlayerAway(int Number) : RoomNews;

/// <summary>He is back. He hears it too, after all that he has missed.</summary>
public sealed record PlayerReturned(int Number) : RoomNews;

/// <param name="Changed">The entries that are new or different.</param>
public sealed record PlayerChanged(int Number, RoomTable Changed) : RoomNews;

/// <summary>You have opened another line elsewhere, which has your place now. This one ends, and you must not come back by it.</summary>
public sealed record PlayerReplaced : RoomNews;
