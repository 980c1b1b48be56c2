namespace Morvesk.Server;

/// <summary>The news. The texts are in the folder News, named after their ids.</summary>
static class News
{
    const int Update = 1, Event = 8, Other = 10; // each has its own tab
    const int MaxPictures = 8; // shown above the list

    /// <summary>Give new articles a date, such as <c>new(2027, 1, 31)</c>. Those that came with the game need none.</summary>
    static readonly (int Id, DateTime Day, int Category, string CategoryName, string Title)[] items =
    [
        (1, default, Update, "Update", "The curtain rises"),
        (2, default, Event, "Event", "Swap decks with friends"),
        (3, default, Other, "Notice", "Where your progress is kept"),
    ];

    public static Answer List(Call call) => new() { [nameof(DATAPOOL.information)] = All(call) };

    public static Answer Detail(Call call, InfoParam param)
    {
        var news = All(call);
        var item = Array.Find(news.list, item => item.info_id == param.info_id) ?? throw new Refusal(ErrorCode.Request);
        news.detail = new information_detail
        {
            info_category_id = item.info_category_id,
            info_category_name = item.info_category_name,
            info_image_url = GetPictureUrl(call, item.info_id),
            info_title = item.info_title,
            info_id = item.info_id,
            info_body = WebPages.Read($"News/{item.info_id}.html")!,
            start = item.start,
        };
        return new Answer { [nameof(DATAPOOL.information)] = news };
    }

    /// <summary>For a player who has just joined, every article is new.</summary>
    static information All(Call call)
    {
        var latestFirst = items.OrderByDescending(item => item.Day);
        return new()
        {
            list = [.. latestFirst.Select(item => new information_list
            {
                info_category_id = item.Category, info_category_name = item.CategoryName, info_title = item.Title, info_id = item.Id,
                start = (int)Math.Max(new DateTimeOffset(item.Day, TimeSpan.Zero).ToUnixTimeSeconds(), call.Player.Joined),
            })],
            banner = [.. latestFirst.Take(MaxPictures).Select(item => new information_banner { info_id = item.Id, info_image_url = GetPictureUrl(call, item.Id) })],
        };
    }

    static string GetPictureUrl(Call call, int id) => $"{call.ServerAddress}news/{id}.png";
}
