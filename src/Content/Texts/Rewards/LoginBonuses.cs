using Morvesk.Content.Texts.Shop;
using staticdata;

namespace Morvesk.Content.Texts.Rewards;

/// <summary>Presents for coming back, one a day.</summary>
static class LoginBonuses
{
    const int Newcomer = 1, Everybody = 2;

    /// <summary>The card that also appears on the home page when there is no deck.</summary>
    const int GreeterCard = 100321;

    public static readonly LoginBonus[] All =
    [
        Sheet(1, Newcomer, "Welcome", "ground-welcome", "Here is something\nto begin with!", "Come back tomorrow.\nThere is more!",
            Amount.Copper(300), Amount.PackTickets(1), Amount.Copper(300), Amount.PackTickets(1), Amount.Jade(30), Amount.Merit(300), Amount.PackTickets(5)),
        Sheet(2, Everybody, "Roll call", "ground-roll-call", "Good to see you!\nThis is for you.", "And this waits\nfor you tomorrow.",
            Amount.Copper(50), Amount.Copper(50), Amount.Merit(50), Amount.Copper(80), Amount.PackTickets(1),
            Amount.Copper(50), Amount.Copper(50), Amount.Merit(50), Amount.Copper(80), Amount.Jade(20)),
    ];

    static LoginBonus Sheet(int id, int type, string title, string background, string today, string tomorrow, params Amount[] days)
    {
        // Days are counted from 1, so the first entry is never given.
        Amount[] rewards = [days[0], .. days];
        return new()
        {
            ID = id, type = type, title = title, text = [today, tomorrow], text_eng = [today, tomorrow], bg_id = background, card_id = GreeterCard, version = 1,
            voice = [VoiceLine.Greeting, VoiceLine.Greeting],
            item_type = [.. rewards.Select(reward => reward.Type)],
            item_id = [.. rewards.Select(reward => reward.Id)],
            item_num = [.. rewards.Select(reward => reward.Number)],
        };
    }
}
