using System.Globalization;
using Morvesk.Content.Data.Collection;
using Morvesk.Content.Texts.Shop;
using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>Things to do, and what they bring. A mission keeps its number for good: players have it in their records.</summary>
static class Missions
{
    const int Once = 1, Sum = 2; // ways of counting

    public static Mission[] All { get; } =
    [
        Do(101, MissionKind.Daily, "Fight a battle.", Feat.Fight, 1, Amount.Copper(80)),
        Do(102, MissionKind.Daily, "Win 2 battles.", Feat.Win, 2, Amount.Copper(120)),
        Do(104, MissionKind.Daily, "Fight a ranked battle.", Feat.Fight.InRankedBattle, 1, Amount.Copper(100)),

        Do(200, MissionKind.Achievement, "Choose your name.", Feat.TakeName, 1, Amount.Tickets(1)),
        // Each opens the next, which counts from there. A further one comes last, or those behind it would get other numbers.
        .. Chain(201, Feat.Win, "Win {0} battle(s).", (1, [Amount.Tickets(1)]), (10, [Amount.Copper(300), Title("Village Hero")]), (50, [Amount.Tickets(5)]),
            (200, [Amount.Jade(100)]), (1000, [Amount.Jade(300), Title("Hegemon")])),
        .. Chain(211, Feat.Win.InRankedBattle, "Win {0} ranked battle(s).", (1, [Amount.Tickets(1)]), (10, [Amount.Copper(500), Title("Sword of the River")]),
            (50, [Amount.Jade(100)]), (300, [Amount.Jade(300)])),
        .. Chain(221, Feat.Defeat, "Beat {0} enemy units.", (50, [Amount.Copper(200)]), (500, [Amount.Tickets(3)]), (5000, [Amount.Jade(200)])),
        .. Chain(231, Feat.HurtLeader, "Take {0} health from leaders.", (100, [Amount.Copper(200)]), (1000, [Amount.Tickets(3), Title("Breaker of Gates")]),
            (10000, [Amount.Jade(200), Title("First Emperor's Headache")])),
        .. Chain(241, Feat.FormUp, "Use {0} formations.", (10, [Amount.Copper(200)]), (100, [Amount.Tickets(3), Title("Reader of Winds")]),
            (1000, [Amount.Jade(200), Title("Master of Formations")])),
        .. Chain(251, Feat.Shop, "Buy {0} things in the shop.", (5, [Amount.Copper(200)]), (50, [Amount.Tickets(5)])),
        .. Chain(261, Feat.MixTreasure, "Mix {0} treasure(s).", (1, [Amount.Merit(200)]), (20, [Amount.Merit(1000), Title("Hunter of Treasures")])),
        .. Chain(271, Feat.GoOnInStory, "Take {0} steps in stories.", (10, [Amount.Copper(300)]), (50, [Amount.Tickets(5)])),

        // Rewards along the way of the player's battle points.
        .. Road(301, MissionKind.TotalBattlePoints, (500, [Amount.Copper(200), Title("Keeper of the Drum")]), (1500, [Amount.Tickets(2)]),
            (3000, [Amount.Copper(500), Title("Friend of Horses")]), (6000, [Amount.Jade(50)]), (10000, [Amount.Tickets(5), Title("Guest at Hong Gate")]),
            (20000, [Amount.Jade(100)]), (40000, [Amount.Tickets(10), Title("Shield of the Old Man")]), (80000, [Amount.Jade(300), Title("Sleeping Dragon")])),

        // Those of a month begin anew with the next. Who fights five free battles a day gets as far as the fifth.
        .. Road(401, MissionKind.EventBattlePoints, (100, [Amount.Copper(100)]), (300, [Amount.Tickets(1)]), (600, [Amount.Copper(300)]), (1000, [Amount.Tickets(2)]),
            (1500, [Amount.Jade(20)]), (2200, [Amount.Jade(30)]), (3000, [Amount.Jade(50)]), (4000, [Amount.Jade(80)])),
    ];

    static IEnumerable<Mission> Chain(int first, Feat feat, string text, params (int Times, Amount[] Rewards)[] steps) =>
        steps.Select((step, index) =>
        {
            var mission = Do(first + index, MissionKind.Achievement, Task(text, step.Times, isFirst: index == 0), feat, step.Times, step.Rewards);
            mission.trigger_mission_id = index == 0 ? 0 : mission.ID - 1;
            return mission;
        });

    /// <param name="text">"(s)" stands where the plural has an s.</param>
    static string Task(string text, int times, bool isFirst) =>
        string.Format(CultureInfo.InvariantCulture, text.Replace("(s)", times == 1 ? "" : "s"), $"{times.Grouped()}{(isFirst ? "" : " more")}");

    static IEnumerable<Mission> Road(int first, MissionKind kind, params (int Points, Amount[] Rewards)[] steps) =>
        steps.Select((step, index) => Do(first + index, kind, $"Battle points: {step.Points.Grouped()}", Feat.EarnBattlePoints, step.Points, step.Rewards));

    static Amount Title(string name) => new(ItemKind.Title, Honours.IdOfTitle(name), 1);

    /// <param name="rewards">The list of missions shows the first one.</param>
    static Mission Do(int id, MissionKind kind, string text, Feat feat, int times, params Amount[] rewards) => new()
    {
        ID = id, mission_type = (int)kind, description = text, required_value = times,
        api = feat.Call, countup_type = feat.Counter.Length == 0 ? Once : Sum, countup_param = feat.Counter, win_flg = feat.MustWin ? 1 : 0, match_type = feat.Battles,
        reward_item_type = [.. rewards.Select(reward => reward.Type)],
        reward_item_id = [.. rewards.Select(reward => reward.Id)],
        reward_num = [.. rewards.Select(reward => reward.Number)],
    };
}
