namespace Morvesk.Content.Data.Writing;

/// <summary>The banner under which a card fights. The numbers are the clan ids of the data, and the painters know their colours.</summary>
public enum Realm
{
    None = 0,
    Chu = 1,
    Han = 2,
    Qin = 3,
    Wei = 8,
}
