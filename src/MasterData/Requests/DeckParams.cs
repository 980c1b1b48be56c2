using Lib;

namespace Morvesk;

// key1 is always empty.

public sealed class DeckUpdate : BaseParam
{
    public int deck_id; // 0 = a new one
    public string deck_name = "";
    public int general_card_id;
    public int[] adjutant_general_card_ids = [];
    public int[] deck_card_ids = [];
    public int sleeve;
    public string key1 = "";
}

public sealed class DeckNameUpdate : BaseParam
{
    public int deck_id;
    public string deck_name = "";
    public string key1 = "";
}

public sealed class DeckSleeveUpdate : BaseParam
{
    public int deck_id;
    public int sleeve;
    public string key1 = "";
}

public sealed class DeckDelete : BaseParam
{
    public int deck_id;
    public string key1 = "";
}

public sealed class DeckCode : BaseParam
{
    public string deck_code = "";
    public string key1 = "";
}

public sealed class AutoDeck : BaseParam
{
    public int general_card_id;
    public string key1 = "";
}

public sealed class OutputDeckCode : BaseParam
{
    public int deck_id;
}
