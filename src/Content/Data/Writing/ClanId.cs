namespace Morvesk.Content.Data.Writing;

/// <summary>The clan of a card. The numbers are the clan ids of the data, and the painters choose colours by them.</summary>
public enum ClanId
{
    None = 0,
    Chu = 1,
    Han = 2,
    Qin = 3,
    Wei = 8,
}
