using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>What players show of themselves: sleeves, emblems, titles and ranks.</summary>
static class Honours
{
    // The title that stands for one not yet won.
    const int LockedTitle = 99999;

    static readonly string[] Sleeves =
    [
        "Lacquer", "Clouds", "Waves", "Plum Blossom", "Bronze", "Crane", "Tiger", "Dragon", "Phoenix", "Bamboo", "Night Market", "Lantern",
    ];

    static readonly string[] Titles =
    [
        "Recruit of the Lamp", "Village Hero", "Breaker of Gates", "Sword of the River", "Reader of Winds", "Friend of Horses",
        "Shield of the Old Man", "Guest at Hong Gate", "Keeper of the Drum", "Master of Formations", "Hunter of Treasures", "Hegemon",
        "First Emperor's Headache", "Sleeping Dragon",
    ];

    static readonly string[] Tiers = ["Soldier", "Captain", "Colonel", "General", "Marshal"];

    /// <exception cref="ArgumentException">There is no such title.</exception>
    public static int IdOfTitle(string name) =>
        Array.IndexOf(Titles, name) is >= 0 and var index ? index + 1 : throw new ArgumentException($"There is no title {name}.", nameof(name));

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_ItemSleeve = [.. Sleeves.Select((name, index) => Sleeve(index + 1, name))];
        pool.sd_ItemEmblem = [.. Art.Items.Insignia.Emblems.Select((emblem, index) => Emblem(index + 1, emblem.Name))];
        pool.sd_ItemTitle = [.. Titles.Select((name, index) => Title(index + 1, name)), Title(LockedTitle, "Not yet earned")];
        pool.sd_RankTable = [.. Ranks()];
    }

    static ItemSleeve Sleeve(int id, string name) => new() { ID = id, name = name, gra_id = $"sleeve-{id}", version = 1 };

    static ItemEmblem Emblem(int id, string name) => new() { ID = id, name = name, name_eng = name, gra_id = $"emblem-{id}", version = 1 };

    static ItemTitle Title(int id, string name) =>
        new() { ID = id, name = name, name_eng = name, gra_id = $"title-{id}", icon = $"title-{id}", version = 1 };

    // Three steps in each tier, and one more rank above them all. A series of battles leads into each tier; it stands with the rank to be reached.
    static IEnumerable<RankTable> Ranks()
    {
        const int steps = 3, width = 100;
        var top = Tiers.Length * steps + 1;
        for (var id = 1; id <= top; id++)
        {
            var (tier, step, isTop) = ((id - 1) / steps, (id - 1) % steps + 1, id == top);
            var name = isTop ? "Master of War" : $"{Tiers[tier]} {new string('I', steps + 1 - step)}";
            var hasSeries = step == 1 && id > 1;
            yield return new()
            {
                ID = id, rank = tier + 1, sub_rank = isTop ? 0 : step, master = isTop ? 1 : 0, display = 1,
                name = name, name_eng = name, gra_id = $"rank-{id}", rank_gra = $"rank-{id}", version = 1,
                previousrank = Math.Max(1, id - 1), nextrank = Math.Min(top, id + 1),
                // With 0 the count of points ends when the series has led here.
                point = hasSeries ? 0 : (id - 1) * width + width / 4, point_min = (id - 1) * width, point_max = id * width,
                promotion_num = hasSeries ? 3 : 0, promotion_won_count = hasSeries ? 2 : 0,
                winning_point = 20, losing_point = 5 + 2 * tier, winning_streak_bonus = 5,
                winning_point_npc = 10, losing_point_npc = 5,
                battle_point_win = 30, battle_point_lost = 10,
                battle_point_win_npc = 20, battle_point_lost_npc = 5,
                com_battle_point_win = 20, com_battle_point_lost = 5,
                free_battle_point_win = 20, free_battle_point_lost = 5,
                free_battle_point_win_npc = 10, free_battle_point_lost_npc = 3,
                scenario_battle_point_win = 20, scenario_battle_point_lost = 5,
            };
        }
    }
}
