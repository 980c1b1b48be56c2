namespace Morvesk.Server;

static class Missions
{
    public static Answer List(Call call) => new()
    {
        [nameof(DATAPOOL.mission)] = CreateOverview(new MissionBoard(call), call, opened: []),
        [nameof(DATAPOOL.advanced_missions)] = Array.Empty<advanced_missions>(), // only sent after battles
    };

    /// <summary>Pays rewards for completed missions, and says why if any are left.</summary>
    public static Answer Claim(Call call, MissionReceipt param)
    {
        var board = new MissionBoard(call);
        var openBefore = board.Open.ToHashSet();
        var result = new received_items
        {
            expire = call.Data.sd_Mission.Any(mission => param.mission_ids.Contains(mission.ID) && board.IsClaimTooLate(mission)) ? 1 : 0,
        };
        List<item> taken = [];
        List<int> claimed = [];
        foreach (var mission in openBefore.Where(mission => param.mission_ids.Contains(mission.ID) && board.IsClaimable(mission)))
        {
            var rewards = Items.Of(mission.reward_item_type, mission.reward_item_id, mission.reward_num);
            if (!rewards.All(item => call.CanReceive(item.item_type, item.item_id, item.item_num)))
            {
                result.over_possess = 1;
                continue;
            }

            foreach (var item in rewards)
                call.Reward(item, RewardSource.Mission);
            board.MarkAsClaimed(mission);
            taken.AddRange(rewards);
            claimed.Add(mission.ID);
        }
        result.items = Items.Merge(taken);

        return new Answer
        {
            [nameof(DATAPOOL.received_items)] = result,
            [nameof(DATAPOOL.rewarded_mission_ids)] = claimed,
            [nameof(DATAPOOL.mission)] = CreateOverview(board, call, board.Open.Except(openBefore)),
        }.WithPlayer(call).WithDecksAndItems(call).WithChangedCards(call);
    }

    static mission CreateOverview(MissionBoard board, Call call, IEnumerable<Mission> opened)
    {
        var tabs = board.Open.ToLookup(MissionBoard.GetKind);
        return new mission
        {
            total_bp_value = call.Player.BattlePoints,
            event_bp_value = call.Player.MonthlyPoints,
            receivable_cyclic_num = tabs[MissionKind.Daily].Count(board.IsClaimable),
            receivable_achievement_num = tabs[MissionKind.Achievement].Count(board.IsClaimable),
            receivable_total_bp_num = tabs[MissionKind.TotalBattlePoints].Count(board.IsClaimable),
            receivable_event_bp_num = tabs[MissionKind.MonthlyBattlePoints].Count(board.IsClaimable),
            cyclic = [.. tabs[MissionKind.Daily].Select(board.GetDetail)],
            achievements = [.. tabs[MissionKind.Achievement].Select(board.GetDetail)],
            total_bp = [.. tabs[MissionKind.TotalBattlePoints].Select(board.GetDetail)],
            event_bp = [.. tabs[MissionKind.MonthlyBattlePoints].Select(board.GetDetail)],
            opened_missions = [.. opened.Select(board.GetDetail)],
        };
    }
}
