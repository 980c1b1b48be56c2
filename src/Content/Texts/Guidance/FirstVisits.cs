using staticdata;

namespace Morvesk.Content.Texts.Guidance;

/// <summary>Pages that open when the player comes to a place for the first time, and the texts beside the first card packs.</summary>
static class FirstVisits
{
    public static readonly DialogTips[] All =
    [
        Page(TipsPage.TIPS_HOME, "tip_home", "Your house",
            "Here your troops wait for you, missions and presents at their side. Do you want to fight? Tap Versus, and meet the computer or a friend."),
        Page(TipsPage.TIPS_MULTI, "tip_multiplayer", "Versus",
            "Player battles are for fun, ranked battles for your rank. Meet a friend in a room, or practise against the computer in a free battle."),
        Page(TipsPage.TIPS_DECK, "tip_cards", "Your cards",
            "Build a deck around a leader: 30 cards and a sub-leader. The game can also build one for you, and you can change what you like."),
        Page(TipsPage.TIPS_SHOP, "tip_shop", "The shop",
            "Copper comes from missions and buys card packs. Merit comes from cards that you sell and buys treasures. Jade buys nearly everything."),
        Page(TipsPage.TIPS_PURCHASE, "tip_jade-ring", "Before you buy jade",
            "It costs play money and never anything real. Still, younger players can spend only so much a month, so please tell us when you were born."),

        Page(TipsPage.REWARD_ID, "", "A present for you", "You have learned enough to lead. Ten pack tickets wait in your presents: make a name for yourself!"),
        Page(TipsPage.TenPacks, "", "", "Ten packs at once! You have ten tickets for them."),
        Page(TipsPage.HowToPay, "", "", "A ticket opens a pack. Use your ten tickets."),
    ];

    static DialogTips Page(int id, string picture, string title, string text) =>
        new() { ID = id, gra_id = picture, title = title, message = text };
}
