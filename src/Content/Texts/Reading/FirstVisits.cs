using staticdata;

namespace Morvesk.Content.Texts.Reading;

/// <summary>Pages that open when the player comes to a place for the first time, and what is said beside the first card packs.</summary>
static class FirstVisits
{
    public static readonly DialogTips[] All =
    [
        Page(1010000, "visit_home", "Your house",
            "Here your troops wait for you. Solo leads to stories and puzzles, Versus to battles. Missions and presents are at the side."),
        Page(1030000, "visit_versus", "Versus",
            "Player battles are for fun, ranked battles for your rank. Meet a friend in a room, or practise against the computer in a free battle."),
        Page(1040000, "visit_cards", "Your cards",
            "Build a deck around a leader: 30 cards and a sub-leader. The game can also build one for you, and you change what you like."),
        Page(1050000, "visit_shop", "The shop",
            "Copper comes from missions and buys card packs. Merit comes from cards that you sell and buys treasures. Jade buys nearly everything."),
        Page(1054200, "visit_jade", "Before you buy jade",
            "It costs play money and never anything real. Still, younger players can spend only so much a month, so please tell us when you were born."),

        Page(1800, "", "A present for you", "You have learned enough to lead. Take this, and make a name for yourself!"),
        Page(302, "", "", "Ten packs at once! They are free."),
        Page(303, "", "", "Choose how to pay."),
    ];

    static DialogTips Page(int id, string picture, string title, string text) =>
        new() { ID = id, gra_id = picture, title = title, message = text };
}
