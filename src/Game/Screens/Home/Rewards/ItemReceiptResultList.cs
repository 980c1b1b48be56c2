using Mission = staticdata.Mission;

namespace Morvesk;

/// <summary>An item that the player has received.</summary>
public sealed record ItemReceiptResult(int itemType, int itemId, string itemText, int count);

/// <summary>The items that the player received last. If there were none, it tells them why. Each call replaces the previous result.</summary>
public sealed class ItemReceiptResultList(Stage stage)
{
    public IReadOnlyList<ItemReceiptResult> result { get; private set; } = [];

    received_items? Received => stage.DATA.received_items;

    public Task SetPresentResult() => SetResult("PRESENT_RECEIPT_LIMIT", "PRESENT_RECEIPT_ONE");

    /// <summary>Also removes the claimed missions from their list.</summary>
    public Task SetMissionResult()
    {
        stage.MissionDataList.SetReceived(stage.DATA.rewarded_mission_ids);
        return SetResult("MISSION_RECEIPT_LIMIT", "MISSION_RECEIPT_FAILURE");
    }

    /// <summary>The rewards of a story stage.</summary>
    public void SetStoryResult() => result = ToResults(stage.DATA.story_detail?.reward);

    /// <summary>The rewards of a mission.</summary>
    public void SetReward2Result(Mission mission) => result =
    [
        .. mission.reward_item_id.Zip(mission.reward_item_type, mission.reward_num).Select(reward => CreateResult(reward.Second, reward.First, reward.Third)),
    ];

    /// <summary>Whether some items had expired.</summary>
    public bool CheckDateLimit() => Received is { expire: 1 };

    /// <summary>Whether the player can't hold more of some items.</summary>
    public bool CheckPossLimit() => Received is { over_possess: 1 };

    async Task SetResult(string expiredNotice, string fullNotice)
    {
        result = ToResults(Received?.items);
        if (result.Count > 0)
            return;
        if (CheckPossLimit())
            await stage.Instance<DialogManager>().SetCommonAsync(fullNotice);
        else if (CheckDateLimit())
            await stage.Instance<DialogManager>().SetCommonAsync(expiredNotice);
    }

    ItemReceiptResult[] ToResults(item[]? items) => [.. (items ?? []).Select(item => CreateResult(item.item_type, item.item_id, item.item_num))];

    ItemReceiptResult CreateResult(int type, int id, int count) => new(type, id, stage.Data.Item.GetItemNameText(type, id), count);
}

public static class ReceivedItemsStageExtensions
{
    extension(Stage stage)
    {
        public ItemReceiptResultList ItemReceiptResultList => stage.GetOrAdd(static stage => new ItemReceiptResultList(stage));
    }
}
