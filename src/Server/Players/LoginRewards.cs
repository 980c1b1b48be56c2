namespace Morvesk.Server;

/// <summary>
/// The login bonus. Players get one stamp for each day on which they play, so a missed day costs nothing. The newcomers' sheet comes first, then the
/// regular one, over and over.
/// </summary>
static class LoginRewards
{
    const int Newcomer = 1; // type of a LoginBonus

    /// <summary>Gives today's login bonus, if the player has not had it yet.</summary>
    public static login_bonus[] GiveBonus(Call call)
    {
        var player = call.Player;
        // A new guest has a friend waiting. They can have the bonus when they are back home.
        if (call.IsVisitingFriend && !player.TipsRead.Contains(TipsPage.TIPS_HOME))
            return [];
        // A last visit in the future means that the clock was ahead then.
        if (player.LastVisit == call.Day || FindDay(call, player.Visits) is not var (sheet, day))
            return [];

        (player.LastVisit, player.Visits) = (call.Day, player.Visits + 1);
        var present = GetItem(sheet, day);
        call.Reward(present, RewardSource.LoginBonus);
        return
        [
            new()
            {
                id = sheet.ID, count = day, item_type = present.item_type, item_id = present.item_id, item_num = present.item_num,
                next = FindDay(call, player.Visits) is var (nextSheet, nextDay) ? CreateNextBonus(nextSheet, nextDay) : null,
            },
        ];
    }

    /// <param name="visits">The number of days with a bonus so far.</param>
    /// <returns>The sheet for the next visit, and the day on it, counted from 1.</returns>
    static (LoginBonus Sheet, int Day)? FindDay(Call call, int visits)
    {
        var sheets = call.Data.sd_LoginBonus.Where(sheet => call.IsNowBetween(sheet.begin, sheet.end)).ToLookup(sheet => sheet.type == Newcomer);
        var (newcomerDays, regularDays) = (sheets[true].Sum(CountDays), sheets[false].Sum(CountDays));
        if (visits >= newcomerDays && regularDays > 0)
            visits = newcomerDays + (visits - newcomerDays) % regularDays;
        foreach (var sheet in sheets[true].Concat(sheets[false]))
        {
            if (visits < CountDays(sheet))
                return (sheet, visits + 1);
            visits -= CountDays(sheet);
        }
        return null;
    }

    /// <summary>The first entry of a sheet is unused.</summary>
    static int CountDays(LoginBonus sheet) => Math.Max(0, sheet.item_id.Length - 1);

    static item GetItem(LoginBonus sheet, int day) => new() { item_type = sheet.item_type[day], item_id = sheet.item_id[day], item_num = sheet.item_num[day] };

    static next_login_bonus CreateNextBonus(LoginBonus sheet, int day) => new()
    {
        id = sheet.ID, count = day, item_type = sheet.item_type[day], item_id = sheet.item_id[day], item_num = sheet.item_num[day],
    };
}
