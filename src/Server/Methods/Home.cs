namespace Morvesk.Server;

static class Home
{
    /// <summary>What the game loads once after the login. It forgets all of it on the title screen.</summary>
    public static Answer Collection(Call call)
    {
        Battles.Settle(call);
        return new Answer
        {
            [nameof(DATAPOOL.version)] = new version { data_version = call.DataVersion, lang = "en" },
            [nameof(DATAPOOL.user_cards)] = call.Player.Cards.Owned,
            [nameof(DATAPOOL.practice_list)] = Opponents.Open(call),
        }.WithBelongings(call);
    }

    public static Answer Index(Call call)
    {
        call.Player.Places = Places.Count(call, call.Player);
        return new Answer
        {
            [nameof(DATAPOOL.login_bonus)] = Array.Empty<login_bonus>(),
            [nameof(DATAPOOL.user_present_count)] = call.Player.Presents.Valid(call.Time).Length,
        }.WithPlayer(call);
    }

    public static Answer Received(Call call) => new() { [nameof(DATAPOOL.received_item_list)] = call.Player.Received };
}
