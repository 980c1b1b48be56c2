namespace Morvesk;

/// <summary>A unit that is on the board when the battle begins.</summary>
public struct first_unit
{
    public short buid;
    public int pos_x, pos_y;
}
