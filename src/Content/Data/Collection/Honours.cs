using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Items;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>Sleeves, emblems, titles and ranks, which other players see.</summary>
static class Honours
{
    // A placeholder for titles not yet won.
    const int LockedTitle = 99999;

    /// <summary>Never change a title's number: player accounts refer to it. A new one takes the next free number, wherever you add it.</summary>
    static readonly (int Id, string Name)[] Titles =
    [
        (1, "Recruit of the Lamp"), (2, "Village Hero"), (3, "Breaker of Gates"), (4, "Sword of the River"), (5, "Reader of Winds"),
        (6, "Friend of Horses"), (7, "Shield of the Old Man"), (8, "Guest at Hong Gate"), (9, "Keeper of the Drum"), (10, "Master of Formations"),
        (11, "Hunter of Treasures"), (12, "Hegemon"), (13, "First Emperor's Headache"), (14, "Sleeping Dragon"),
    ];

    static readonly string[] Tiers = ["Soldier", "Captain", "Colonel", "General", "Marshal"];

    /// <exception cref="ArgumentException">There is no such title.</exception>
    public static int GetTitleId(string name) =>
        Array.Find(Titles, title => title.Name == name) is { Id: > 0 } title ? title.Id : throw new ArgumentException($"There is no title {name}.", nameof(name));

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_ItemSleeve = [.. Sleeve.All.Select(sleeve => new ItemSleeve { ID = sleeve.Id, name = sleeve.Name, gra_id = $"sleeve-{sleeve.Id}", version = 1 })];
        pool.sd_ItemEmblem = [.. Insignia.Emblems.Select(emblem =>
            new ItemEmblem { ID = emblem.Id, name = emblem.Name, name_eng = emblem.Name, gra_id = $"emblem-{emblem.Id}", version = 1 })];
        pool.sd_ItemTitle = [.. Titles.Append((LockedTitle, "Earn it in missions")).Select(Title)];
        pool.sd_RankTable = [.. CreateRanks()];
    }

    static ItemTitle Title((int Id, string Name) title) => new()
    {
        ID = title.Id, name = title.Name, name_eng = title.Name, gra_id = $"title-{title.Id}", icon = $"title-{title.Id}", version = 1,
    };

    // Three ranks in each tier, and one more above them all. A promotion series leads into each tier; it is listed with the rank to be reached.
    static IEnumerable<RankTable> CreateRanks()
    {
        const int steps = 3, width = 100;
        var top = Tiers.Length * steps + 1;
        for (var id = 1; id <= top; id++)
        {
            var (tier, step, isTop) = ((id - 1) / steps, (id - 1) % steps + 1, id == top);
            var name = isTop ? "Master of War" : $"{Tiers[tier]} {new string('I', steps + 1 - step)}";
            var hasPromotionSeries = step == 1 && id > 1;
            yield return new()
            {
                ID = id, rank = tier + 1, sub_rank = isTop ? 0 : step, master = isTop ? 1 : 0, display = 1,
                name = name, name_eng = name, gra_id = $"rank-{id}", rank_gra = $"rank-{id}", version = 1,
                previousrank = Math.Max(1, id - 1), nextrank = Math.Min(top, id + 1),
                // Players enter a rank with about this many points; 0 where a series leads to it.
                point = hasPromotionSeries ? 0 : (id - 1) * width + width / 4, point_min = (id - 1) * width, point_max = id * width,
                promotion_num = hasPromotionSeries ? 3 : 0, promotion_won_count = hasPromotionSeries ? 2 : 0,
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
