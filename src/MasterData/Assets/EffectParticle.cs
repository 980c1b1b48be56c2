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
    public bool tumbles; // at any angle, and turning
}

/// <summary>The ways in which particles of effects move.</summary>
public enum Movement
{
    Rise, // shoots up
    Fall,
    Burst,
    Ring, // grows and fades
    Sweep, // across
    Arrive, // from afar, to stick there
    Leave, // flies to the points of the unit's side
    Stamp, // is slapped on
    Cling, // stays for a while
    Turn, // turns over like a card, and stays
}
