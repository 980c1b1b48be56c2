namespace Morvesk.Server;

static class Home
{
    /// <summary>Data that the game loads after each login, and discards on the title screen. A battle that is still running is given up.</summary>
    public static Answer LoadAfterLogin(Call call)
    {
        Battles.GiveUpIfRunning(call);
        return new Answer
        {
            [nameof(DATAPOOL.version)] = new version { data_version = call.DataVersion, lang = "en" },
            [nameof(DATAPOOL.user_cards)] = call.Player.Cards.Owned.Where(owned => call.Data.FindCard(owned.card_id) is not null), // others were removed from the game
            [nameof(DATAPOOL.practice_list)] = Opponents.GetUnlocked(call),
        }.WithDecksAndItems(call);
    }

    public static Answer Index(Call call, HomeIndexParam param)
    {
        var bonus = param.login_bonus_flag == 1 ? LoginRewards.GiveBonus(call) : [];
        call.Player.Places = LeaderboardPlaces.Compute(call, call.Player);
        Battles.RecordIfOver(call);
        var answer = new Answer
        {
            [nameof(DATAPOOL.login_bonus)] = bonus,
            [nameof(DATAPOOL.last_battle)] = call.Player.Battle switch
            {
                { Outcome: null } => "",
                { Kind: BattleKind.ROOM_MATCHI } => LastBattle.Friendly,
                { Outcome: var outcome } => outcome.Ending,
            },
            [nameof(DATAPOOL.user_present_count)] = call.Player.Presents.GetValid(call.Time).Length,
        }.WithPlayer(call);
        return bonus is [] ? answer : answer.WithDecksAndItems(call).WithChangedCards(call);
    }

    public static Answer GetRewardHistory(Call call) => new() { [nameof(DATAPOOL.received_item_list)] = call.Player.Received };
}
