using staticdata;

namespace Morvesk;

static class SoldierSigns
{
    /// <summary>The icon of a card's soldier type.</summary>
    public static string SoldierSign(this Card card) => Of(card.attribute);

    public static string Of(int type) => type switch
    {
        101 => "spear",
        201 => "infantry",
        301 => "cavalry",
        401 => "horse-archer",
        501 => "archer",
        601 => "siege",
        9999 => "treasure",
        _ => "leader",
    };
}
