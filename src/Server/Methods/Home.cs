namespace Morvesk.Server;

static class Home
{
    /// <summary>What the game loads once after the login. It forgets all of it on the title screen.</summary>
    public static Answer Collection(Call call) => new Answer
    {
        [nameof(DATAPOOL.version)] = new version { data_version = call.DataVersion, lang = "en" },
        [nameof(DATAPOOL.user_cards)] = call.Player.Cards.Owned,
        [nameof(DATAPOOL.practice_list)] = Opponents(call),
    }.WithBelongings(call);

    public static Answer Index(Call call) => new Answer
    {
        [nameof(DATAPOOL.login_bonus)] = Array.Empty<login_bonus>(),
        [nameof(DATAPOOL.user_present_count)] = call.Player.Presents.Valid(call.Time).Length,
    }.WithPlayer(call);

    public static Answer Received(Call call) => new() { [nameof(DATAPOOL.received_item_list)] = call.Player.Received };

    /// <summary>Those that are there from the start.</summary>
    static practice_list[] Opponents(Call call) =>
    [
        .. from opponent in call.Data.sd_EnemyDeck
           where opponent.type == 1 && opponent.open_num == 0
           select new practice_list { general_card_id = opponent.general_card_id, enemy_deck_id = opponent.ID },
    ];
}
