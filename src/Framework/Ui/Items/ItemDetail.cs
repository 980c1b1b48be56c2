using staticdata;

namespace Morvesk;

/// <summary>Something that the shop sells, as it was when the shop was asked.</summary>
public sealed record ItemDetail
{
    public int item_id { get; init; }

    /// <summary>The goods' own picture. Without one <see cref="detail_image"/> shows what the buyer gets.</summary>
    public string item_image { get; init; } = "";

    public string image_bundle { get; init; } = "";
    public string detail_image { get; init; } = "";
    public string detail_image_bundle { get; init; } = "";
    public string item_name { get; init; } = "";
    public string exp_text { get; init; } = "";
    public string item_detail_text { get; init; } = "";
    public bool isnew { get; init; }
    public int buy_count { get; init; }

    /// <summary>0 for no limit.</summary>
    public int buy_maxcount { get; init; }

    /// <summary>0 when the player cannot buy it now.</summary>
    public int buy_possible { get; init; }

    /// <summary>Everything that the buyer gets.</summary>
    public IReadOnlyList<ItemContent> content { get; init; } = [];

    /// <summary>Its prices, one for each way to pay.</summary>
    public IReadOnlyList<ItemCost> cost { get; init; } = [];

    public ShopItem? shopitem { get; init; }
}

/// <summary>One of the things that goods give.</summary>
public sealed record ItemContent(int content_type, int content_id, string content_text, string content_image);

/// <summary>A price.</summary>
public sealed record ItemCost(int item_type, int cost_id, int cost_num);
