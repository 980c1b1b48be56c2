namespace Morvesk.Server;

static class Presents
{
    public static Answer List(Call call) => new()
    {
        [nameof(DATAPOOL.user_present)] = Truncate(call.Player.Presents.GetValid(call.Time)),
        [nameof(DATAPOOL.user_present_history)] = call.Player.Presents.Taken,
    };

    /// <summary>Adds a present, for testing the present box.</summary>
    public static Answer AddTest(Call call)
    {
        call.Player.Presents.Add("Test", ItemKind.Copper, ItemKind.Copper, 1, call.Time);
        return new Answer().WithPlayer(call);
    }

    /// <summary>Takes as many presents as possible, and says why if any are left.</summary>
    public static Answer Take(Call call, PresentReceipt param)
    {
        var box = call.Player.Presents;
        var result = new received_items();
        var taken = new List<item>();
        foreach (var present in box.Waiting.Where(present => param.present_ids.Contains(present.present_id)).ToList())
        {
            if (present.IsExpired(call.Time))
            {
                result.expire = 1;
            }
            else if (!call.CanReceive(present.item_type, present.item_id, present.item_num))
            {
                result.over_possess = 1;
            }
            else
            {
                var item = new item { item_type = present.item_type, item_id = present.item_id, item_num = present.item_num };
                call.Reward(item, RewardSource.Present);
                box.MarkAsTaken(present, call.Time);
                taken.Add(item);
            }
        }
        result.items = Items.Merge(taken);

        var answer = List(call).WithPlayer(call).WithDecksAndItems(call).WithChangedCards(call);
        answer[nameof(DATAPOOL.received_items)] = result;
        answer[nameof(DATAPOOL.user_present_count)] = box.GetValid(call.Time).Length;
        return answer;
    }

    /// <summary>The screen has a maximum length. If more presents are waiting, the first entry says so.</summary>
    static user_present[] Truncate(user_present[] waiting) => waiting.Length <= PresentBox.MaxHistoryLength
        ? waiting
        : [new user_present { item_type = ItemKind.MorePresentsNote }, .. waiting.Take(PresentBox.MaxHistoryLength - 1)];
}
