namespace Morvesk.Server;

/// <summary>The data that a game gets about its own player.</summary>
static class PlayerSummary
{
    public static pc Of(Call call)
    {
        var (player, purse) = (call.Player, call.Player.Purse);
        var missions = new MissionBoard(call);
        return new pc
        {
            name = player.Name,
            ep = purse.GetBalance(ItemKind.Merit, 0, call.Now),
            cp = purse.Cp,
            mp = purse.Coins,
            exp = player.BattlePoints, // the start page shows exp, other screens show bp
            emblem = player.Emblem,
            title = player.Title,
            rank = player.Rank,
            bp = player.BattlePoints,
            rank_point = player.RankPoints,
            ranking = player.Places.InTier,
            master_rank_point = player.MasterPoints,
            master_rank_diff = player.Places.MasterGap,
            master_ranking = player.Places.AmongMasters,
            master_ranking_over = player.Places.IsUnlisted(call.Data.sd_RankTable.IsMaster(player)) ? 1 : 0,
            rank_promotion = new Ladder(player, call.Data.sd_RankTable).SeriesProgress,
            user_code = player.Uid,
            tutorial_id = player.TutorialId,
            tips_read = player.TipsRead,
            material = [.. purse.GetValidEp(call.Now)],
            month = call.Now.Month,
            last_deck_id = player.Decks.LastUsed,
            receivable_mission_count = missions.Open.Count(missions.IsClaimable),
        };
    }

    public static purchase_details GetPurchaseDetails(Call call)
    {
        var (purse, orders) = (call.Player.Purse, call.Player.Orders);
        return new purchase_details
        {
            hasCoins = purse.Coins,
            hasPaidCoins = purse.PaidCoins,
            hasFreeCoins = purse.FreeCoins,
            birthYearMonth = call.Player.BirthMonth,
            chargeMoneyThisMonth = orders.GetSpentInMonth(call.Now),
            chargeMoneyTotal = orders.Credited.Sum(order => order.Price),
            lastChargeDate = orders.Credited.LastOrDefault()?.Credited ?? 0,
        };
    }
}
