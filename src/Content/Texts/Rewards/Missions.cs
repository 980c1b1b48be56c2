using System.Globalization;
using Morvesk.Content.Data.Collection;
using Morvesk.Content.Texts.Shop;
using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>Missions and their rewards. Never change a mission's number: player accounts refer to it.</summary>
static class Missions
{
    const int Once = 1, Sum = 2; // ways of counting

    public static Mission[] All { get; } =
    [
        Do(101, MissionKind.Daily, "Fight a battle.", MissionAction.Fight, 1, Amount.Copper(80)),
        Do(102, MissionKind.Daily, "Win 2 battles.", MissionAction.Win, 2, Amount.Copper(120)),
        Do(104, MissionKind.Daily, "Fight a ranked battle.", MissionAction.Fight.InRankedBattlesOnly, 1, Amount.Copper(100)),

        Do(200, MissionKind.Achievement, "Choose your name.", MissionAction.ChooseName, 1, Amount.PackTickets(1)),
        // Each opens the next, which counts from there.
        .. Chain(MissionAction.Win, "Win {0} battle after the lessons.", "Win {0} battles.",
            (201, 1, [Amount.PackTickets(1)]),
            (202, 10, [Title("Village Hero"), Amount.Copper(300)]),
            (203, 50, [Amount.PackTickets(5)]),
            (204, 200, [Amount.Jade(100)]),
            (205, 1000, [Title("Hegemon"), Amount.Jade(300)])),
        .. Chain(MissionAction.Win.InRankedBattlesOnly, "Win {0} ranked battle(s).",
            (211, 1, [Amount.PackTickets(1)]),
            (212, 10, [Title("Sword of the River"), Amount.Copper(500)]),
            (213, 50, [Amount.Jade(100)]),
            (214, 300, [Amount.Jade(300)])),
        .. Chain(MissionAction.DefeatUnit, "Beat {0} enemy units.",
            (221, 50, [Amount.Copper(200)]),
            (222, 500, [Amount.PackTickets(3)]),
            (223, 5000, [Amount.Jade(200)])),
        .. Chain(MissionAction.HurtLeader, "Take {0} health from leaders.",
            (231, 100, [Amount.Copper(200)]),
            (232, 1000, [Title("Breaker of Gates"), Amount.PackTickets(3)]),
            (233, 10000, [Title("First Emperor's Headache"), Amount.Jade(200)])),
        .. Chain(MissionAction.UseFormation, "Use {0} formations.",
            (241, 10, [Amount.Copper(200)]),
            (242, 100, [Title("Reader of Winds"), Amount.PackTickets(3)]),
            (243, 1000, [Title("Master of Formations"), Amount.Jade(200)])),
        .. Chain(MissionAction.BuyItem, "Make {0} purchases: packs, treasures or goods.",
            (251, 5, [Amount.Copper(200)]),
            (252, 50, [Amount.PackTickets(5)])),
        .. Chain(MissionAction.MixTreasure, "Mix a treasure.", "Mix treasures {0} times.",
            (261, 1, [Amount.Merit(200)]),
            (262, 20, [Title("Hunter of Treasures"), Amount.Merit(1000)])),
        // The stories have a limited number of steps, so both count from the beginning.
        .. Chain(MissionAction.ContinueStory, "Get {0} steps into the stories.", (271, 10, [Amount.Copper(300)])),
        .. Chain(MissionAction.ContinueStory, "Get {0} steps into the stories.", (272, 50, [Amount.PackTickets(5)])),

        // Rewards as the player's battle points grow.
        .. Milestones(MissionKind.TotalBattlePoints,
            (301, 500, [Title("Keeper of the Drum"), Amount.Copper(200)]),
            (302, 1500, [Amount.PackTickets(2)]),
            (303, 3000, [Title("Friend of Horses"), Amount.Copper(500)]),
            (304, 6000, [Amount.Jade(50)]),
            (305, 10000, [Title("Guest at Hong Gate"), Amount.PackTickets(5)]),
            (306, 20000, [Amount.Jade(100)]),
            (307, 40000, [Title("Shield of the Old Man"), Amount.PackTickets(10)]),
            (308, 80000, [Title("Sleeping Dragon"), Amount.Jade(300)])),

        // The monthly ones start anew each month. Five free battles a day get a player as far as the fifth.
        .. Milestones(MissionKind.MonthlyBattlePoints,
            (401, 100, [Amount.Copper(100)]),
            (402, 300, [Amount.PackTickets(1)]),
            (403, 600, [Amount.Copper(300)]),
            (404, 1000, [Amount.PackTickets(2)]),
            (405, 1500, [Amount.Jade(20)]),
            (406, 2200, [Amount.Jade(30)]),
            (407, 3000, [Amount.Jade(50)]),
            (408, 4000, [Amount.Jade(80)])),
    ];

    static IEnumerable<Mission> Chain(MissionAction action, string text, params (int Id, int Times, Amount[] Rewards)[] steps) =>
        Chain(action, text, text, steps);

    static IEnumerable<Mission> Chain(MissionAction action, string first, string others, params (int Id, int Times, Amount[] Rewards)[] steps) =>
        steps.Select((step, index) =>
        {
            var mission = Do(step.Id, MissionKind.Achievement, FormatTask(index == 0 ? first : others, step.Times, isFirst: index == 0), action, step.Times, step.Rewards);
            mission.trigger_mission_id = index == 0 ? 0 : steps[index - 1].Id;
            return mission;
        });

    /// <param name="text">"(s)" stands where the plural has an s.</param>
    static string FormatTask(string text, int times, bool isFirst) =>
        string.Format(CultureInfo.InvariantCulture, text.Replace("(s)", times == 1 ? "" : "s"), $"{times.FormatAmount()}{(isFirst ? "" : " more")}");

    static IEnumerable<Mission> Milestones(MissionKind kind, params (int Id, int Points, Amount[] Rewards)[] steps) =>
        steps.Select(step => Do(step.Id, kind, $"Battle points: {step.Points.FormatAmount()}", MissionAction.EarnBattlePoints, step.Points, step.Rewards));

    static Amount Title(string name) => new(ItemKind.Title, Honours.GetTitleId(name), 1);

    /// <param name="rewards">The list of missions shows the first one.</param>
    static Mission Do(int id, MissionKind kind, string text, MissionAction action, int times, params Amount[] rewards) => new()
    {
        ID = id, mission_type = (int)kind, description = text, required_value = times,
        api = action.Request, countup_type = action.Counter.Length == 0 ? Once : Sum, countup_param = action.Counter, win_flg = action.MustWin ? 1 : 0, match_type = action.BattleKindIds, general_id = action.LeaderIds,
        reward_item_type = [.. rewards.Select(reward => reward.Type)],
        reward_item_id = [.. rewards.Select(reward => reward.Id)],
        reward_num = [.. rewards.Select(reward => reward.Number)],
    };
}
