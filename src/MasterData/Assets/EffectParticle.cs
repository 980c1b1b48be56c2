namespace Morvesk;

/// <summary>The particles of an effect: a small picture and its movement. Lengths assume a cell 119 wide.</summary>
public sealed record EffectParticle
{
    public string name = "";
    public string picture = ""; // picture from the kit, such as "fx-leaf"
    public ParticleMovement movement;
    public int count = 1;
    public int size; // width of the picture
    public int spread; // width of the area where they start
    public int reach; // distance they travel
    public int life; // hundredths of a second
    public int colour = 0xFFFFFF; // tint for pale pictures
    public bool tumbles; // starts at a random angle and spins
}

/// <summary>The ways in which particles of effects move.</summary>
public enum ParticleMovement
{
    Rise, // shoots up
    Fall,
    Burst,
    Ring, // grows and fades
    Sweep, // crosses the unit
    Arrive, // flies in and sticks
    FlyToPoints, // flies off to the points gauge of the unit's side
    Stamp, // shrinks into place
    Cling, // stays for a while
    Flip, // turns over like a card, and stays
}
