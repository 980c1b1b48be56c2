namespace Morvesk;

/// <summary>What flies in an effect: small pictures and how they move. Lengths count where a cell is 119 wide.</summary>
public sealed record EffectParticle
{
    public string name = "";
    public string picture = ""; // of the kit, such as "fx-leaf"
    public Movement movement;
    public int count = 1;
    public int size; // its width
    public int spread; // of the place where they begin
    public int reach; // how far they go
    public int life; // hundredths of a second
    public int colour = 0xFFFFFF; // for pale pictures
    public bool shines;
}

/// <summary>The ways in which particles of effects move.</summary>
public enum Movement
{
    Rise,
    Fall,
    Burst,
    Ring, // it grows and fades
    Sweep, // across
    Fly, // from afar to here, where it sticks
    Stamp, // slapped on
    Cling, // for a while
}
