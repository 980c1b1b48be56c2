using Lib;

namespace Morvesk;

public sealed class ProtectionCard : BaseParam
{
    public int card_id;
    public int card_type = 1;
    public int protection;
    public string key1 = ""; // always empty
}

public sealed class DestroyCard : BaseParam
{
    public int card_id;
    public int card_type = 1;
    public int card_num;
    public int month;
}

/// <summary>Copies of one card, in a request for several.</summary>
public sealed class DestroyCards
{
    public int card_id;
    public int card_num;
}

public sealed class DestroyCardsParam : BaseParam
{
    public int month;
    public DestroyCards[] cards = [];
}

public sealed class DestroySurplusCardsParam : BaseParam
{
    public int month;
}

public sealed class MixCardParam : BaseParam
{
    public int base_card_id; // the treasure to upgrade
    public DestroyCards[] cards = [];
}

public sealed class CreateCard : BaseParam
{
    public int card_id;
    public int card_type = 1;
    public int card_num;
}
