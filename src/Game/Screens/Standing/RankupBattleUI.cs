namespace Morvesk;

/// <summary>A promotion series: the current rank, and a slot for each battle.</summary>
public sealed class RankupBattleUI : GameComponent
{
    const int SlotCount = 5;

    const float SlotScale = 1.35f, SlotScaleWithText = 1.15f;

    const int Won = 1, Lost = 2;

    readonly Text achieveConditions;
    readonly Image rankMark;
    readonly PartsRankUp[] slots;
    readonly Node row;
    readonly float rowWidth;

    /// <summary>The slot to be marked by <see cref="SetNextRank"/>.</summary>
    int nextIndex;

    /// <param name="parent">Must be dark, and about 540 × 120.</param>
    public RankupBattleUI(Node parent) : base(parent)
    {
        rankMark = parent.Picture(92, 92).At(Anchor.Left);
        var battles = parent.Inset(108, 0, 0, 0);
        achieveConditions = battles.Label("", 21).At(Anchor.Top);
        rowWidth = (parent.Size.X - 108) / SlotScale;
        row = battles.Row(gap: 0);
        row.Scale = new(SlotScale, SlotScale, 1);
        slots = [.. Enumerable.Range(0, SlotCount).Select(_ => new PartsRankUp(row))];
    }

    /// <summary>Completes when the rank's icon is loaded.</summary>
    /// <param name="isActiveAchieve">Whether to show the number of wins needed.</param>
    public async Task SetRank(int rankID, bool isActiveAchieve)
    {
        if (RPCPc.GetRankTable(RPCPc.GetRankTable(rankID)?.nextrank ?? 0) is { } next)
        {
            achieveConditions.Value = GetGameText("RESULT_UPRANK", next.promotion_num, next.promotion_won_count);
            achieveConditions.Enabled = isActiveAchieve;
        }
        if (isActiveAchieve)
            (row.Scale, row.Position) = (new(SlotScaleWithText, SlotScaleWithText, 1), new(0, -12));
        await SetRankMark(rankID);
    }

    public Task SetRankMark(int rankID) => rankMark.SetRankIconAsync(rankID);

    /// <summary>Before a battle: marks the next battle of the series.</summary>
    public void SetData(promotion promotion) => UpdateSlots(promotion, Array.IndexOf(promotion.condition, 0));

    /// <summary>After a battle: its slot stays marked until <see cref="ShowLastResult"/>.</summary>
    public void SetDataResult(promotion promotion)
    {
        var last = CountPlayed(promotion) - 1;
        UpdateSlots(promotion, last);
        nextIndex = promotion.result == 0 ? last + 1 : -1;
    }

    public Node GetLastPlayedSlot(promotion promotion) => slots[CountPlayed(promotion) - 1].Node;

    /// <summary>Shows the result of the last battle.</summary>
    public void ShowLastResult(promotion promotion) => slots[CountPlayed(promotion) - 1].SetStatus(ToStatus(promotion.condition[CountPlayed(promotion) - 1]));

    /// <summary>Marks the next battle, if there is one.</summary>
    public void SetNextRank()
    {
        if (nextIndex >= 0 && nextIndex < slots.Length)
            slots[nextIndex].SetStatus(PartsRankUp.Next);
    }

    /// <summary>After a lost series: clears the slots for a new one.</summary>
    public void ResetData(promotion promotion) =>
        UpdateSlots(new() { clear_num = promotion.clear_num, condition = new int[promotion.clear_num] }, markedIndex: 0);

    static int CountPlayed(promotion promotion) => Math.Max(1, promotion.condition.Count(result => result != 0));

    static int ToStatus(int result) => result switch { Won => PartsRankUp.Won, Lost => PartsRankUp.Lost, _ => PartsRankUp.NotPlayed };

    void UpdateSlots(promotion promotion, int markedIndex)
    {
        var total = Math.Min(promotion.clear_num, slots.Length);
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].Node.Active = i < total;
            slots[i].LimitWidth(rowWidth / Math.Max(1, total));
            slots[i].SetText(i + 1);
            slots[i].SetStatus(i == markedIndex ? PartsRankUp.Next : ToStatus(promotion.condition.ElementAtOrDefault(i)));
        }
    }
}
