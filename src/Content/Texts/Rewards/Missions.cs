using Morvesk.Content.Texts.Shop;
using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>Things to do, and what they bring. A mission keeps its number for good: players have it in their records.</summary>
static class Missions
{
    const int Daily = 1, Achievement = 2, BattlePoints = 3;
    const int Once = 1, Sum = 2; // ways of counting

    public static readonly Mission[] All =
    [
        Do(101, Daily, "Fight a battle.", Deed.Fight, 1, Amount.Copper(80)),
        Do(102, Daily, "Win 2 battles.", Deed.Win, 2, Amount.Copper(120)),
        Do(103, Daily, "Buy something in the shop.", Deed.Shop, 1, Amount.Merit(50)),

        // Each opens the next, which counts from there.
        .. Chain(201, Deed.Win, "Battles to win", (1, Amount.Tickets(1)), (10, Amount.Copper(300)), (50, Amount.Tickets(5)), (200, Amount.Jade(100)), (1000, Amount.Jade(300))),
        .. Chain(211, Deed.Win.InRankedBattle, "Ranked battles to win", (1, Amount.Tickets(1)), (10, Amount.Copper(500)), (50, Amount.Jade(100)), (300, Amount.Jade(300))),
        .. Chain(221, Deed.Defeat, "Enemy units to beat", (50, Amount.Copper(200)), (500, Amount.Tickets(3)), (5000, Amount.Jade(200))),
        .. Chain(231, Deed.HurtLeader, "Health to take from leaders", (100, Amount.Copper(200)), (1000, Amount.Tickets(3)), (10000, Amount.Jade(200))),
        .. Chain(241, Deed.FormUp, "Formations to use", (10, Amount.Copper(200)), (100, Amount.Tickets(3)), (1000, Amount.Jade(200))),
        .. Chain(251, Deed.Shop, "Purchases in the shop", (5, Amount.Copper(200)), (50, Amount.Tickets(5))),
        .. Chain(261, Deed.MixTreasure, "Treasures to mix", (1, Amount.Merit(200)), (20, Amount.Merit(1000))),
        .. Chain(271, Deed.GoOnInStory, "Steps to take in stories", (10, Amount.Copper(300)), (50, Amount.Tickets(5))),

        // Rewards along the way of the player's battle points.
        .. Road(301, (500, Amount.Copper(200)), (1500, Amount.Tickets(2)), (3000, Amount.Copper(500)), (6000, Amount.Jade(50)),
            (10000, Amount.Tickets(5)), (20000, Amount.Jade(100)), (40000, Amount.Tickets(10)), (80000, Amount.Jade(300))),
    ];

    static IEnumerable<Mission> Chain(int first, Deed deed, string text, params (int Times, Amount Reward)[] steps) =>
        steps.Select((step, index) =>
        {
            var mission = Do(first + index, Achievement, $"{text}: {step.Times.Grouped()}", deed, step.Times, step.Reward);
            mission.trigger_mission_id = index == 0 ? 0 : mission.ID - 1;
            return mission;
        });

    static IEnumerable<Mission> Road(int first, params (int Points, Amount Reward)[] steps) =>
        steps.Select((step, index) => Do(first + index, BattlePoints, $"Battle points: {step.Points.Grouped()}", Deed.EarnBattlePoints, step.Points, step.Reward));

    static Mission Do(int id, int type, string text, Deed deed, int times, Amount reward) => new()
    {
        ID = id, mission_type = type, description = text, required_value = times,
        api = deed.Call, countup_type = deed.Counter.Length == 0 ? Once : Sum, countup_param = deed.Counter, win_flg = deed.MustWin ? 1 : 0, match_type = deed.Battles,
        reward_item_type = [reward.Type], reward_item_id = [reward.Id], reward_num = [reward.Number],
    };
}
