namespace Morvesk.Content.Data.Writing;

/// <summary>What a card is on the board. The numbers are the soldier types of the rules.</summary>
public enum Troop
{
    Leader = 1,
    Spears = 101,
    Infantry = 201,
    Cavalry = 301,
    HorseArchers = 401,
    Archers = 501,
    Engine = 601,
    Treasure = 9999,
}
