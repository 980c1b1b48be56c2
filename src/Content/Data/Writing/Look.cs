namespace Morvesk.Content.Data.Writing;

/// <summary>How the stage shows an effect. It also names abilities that have no name of their own.</summary>
public enum Look
{
    Strike,
    Volley,
    Thunder,
    Fire,
    Flood,
    Works,
    Push,
    Haste,
    Duel,
    Healing,
    Strength,
    Weakness,
    Hindrance,
    Order,
    Muster,
    Counsel,
    Recall,
    Supplies,
}
