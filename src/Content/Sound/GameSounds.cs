namespace Morvesk.Content.Sound;

/// <summary>Which cue sounds for the ids by which the game's data and code name music, effects and voices.</summary>
public static class GameSounds
{
    /// <summary>Music ids.</summary>
    public static IReadOnlyDictionary<int, int> Music { get; } = new Dictionary<int, int>
    {
        [10000] = 104, // title and menus
        [11000] = 102, // cards
        [11001] = 103, // shop
        [12000] = 140, [12001] = 141, [12002] = 142, [12003] = 143, [12004] = 144, [12005] = 145, // the leaders
        [12006] = 146,
        [12010] = 120, // quiet scenes of the story
        [12011] = 121, // tense ones
        [12012] = 116, // defeat
        [12013] = 115, // victory
        [12020] = 110, [12021] = 111, [12022] = 112, [12023] = 113, [12024] = 114, // battles of the story
    };

    /// <summary>Effect ids: 2000 to 2020 for the menus, 2021 to 2076 for battles, and the named ones from 20000.</summary>
    public static IReadOnlyDictionary<int, int> Effects { get; } = new Dictionary<int, int>
    {
        [2000] = 207, // turn a page, open a panel
        [2001] = 201, // accept
        [2002] = 203, // back
        [2003] = 205, // close
        [2004] = 200, // touch
        [2005] = 211, // notice
        [2006] = 206, // refuse
        [2007] = 208, // choose another
        [2008] = 224, // a new chapter
        [2009] = 225, // the way up is open
        [2010] = 226, // a count runs
        [2011] = 231, // card into the deck
        [2012] = 230, // card out of it
        [2013] = 235, // cards shuffled
        [2014] = 234, // card given up
        [2015] = 222, // coin
        [2016] = 223, // coins
        [2017] = 227, // battle won
        [2018] = 287, // the rarest card
        [2019] = 228, // battle lost
        [2020] = 221, // a count ends

        [2021] = 230, // a card moves
        [2022] = 240, // own turn
        [2023] = 250, // the front moves
        [2024] = 236, // points up
        [2025] = 237, // points down
        [2026] = 260, // light sword
        [2027] = 261, // heavy sword
        [2028] = 262, // spear
        [2029] = 264, // arrow leaves
        [2030] = 265, // arrow hits
        [2031] = 278, // unit falls
        [2032] = 266, // volley
        [2033] = 285, // card from a pack
        [2034] = 267, // siege stone
        [2035] = 251, // gallop
        [2036] = 250, // march
        [2037] = 255, // summon
        [2038] = 287, // summon of the mighty
        [2039] = 273, // fire
        [2040] = 274, // thunder
        [2041] = 275, // rain
        [2042] = 276, // wind
        [2043] = 254, // ambush
        [2044] = 263, // damage
        [2045] = 253, // formation
        [2046] = 277, // duel
        [2047] = 279, // leader falls
        [2048] = 241, // other side's turn
        [2049] = 242, // turn ends
        [2050] = 243, // hurry
        [2051] = 244, // time is up
        [2052] = 233, // card played
        [2053] = 268, // shield
        [2054] = 271, // attack up
        [2055] = 272, // attack down
        [2056] = 252, // formation ready
        [2057] = 280, // stamp
        [2058] = 281, // seal breaks
        [2059] = 282, // pack taken
        [2060] = 235, // the deck is empty
        [2061] = 283, // pack torn
        [2062] = 284, // pack shines
        [2063] = 270, // health up
        [2064] = 286, // rare card
        [2065] = 232, // card turned
        [2066] = 231, // card dealt
        [2067] = 234, // card burns
        [2068] = 250, // two troops face each other
        [2069] = 308, // cheer
        [2070] = 220, // one bead of a count
        [2071] = 209, // switch on
        [2072] = 210, // switch off
        [2073] = 204, // open
        [2074] = 212, // error
        [2075] = 202, // great decision
        [2076] = 224, // reward

        [20000] = 200, // touch
        [20001] = 201, // accept
        [20002] = 202, // towards a battle
        [20003] = 203, // cancel
        [20004] = 204, // panel comes in
        [20005] = 234, // card given up
        [20006] = 204, // menu or card opens
        [20007] = 230, // draw
        [20008] = 240, // turn
        [20009] = 236, // points
        [20010] = 233, // card used
        [20011] = 263, // damage
        [20012] = 278, // unit falls
        [20013] = 252, // formation ready
        [20014] = 253, // formation
        [20015] = 242, // turn ends
        [20016] = 227, // won
        [20017] = 228, // lost
        [20018] = 243, // last seconds
        [20019] = 274, // thunder
        [20020] = 260, // close fight
        [20021] = 263, // and its blow
        [20022] = 264, // shot
        [20023] = 265, // and its hit
    };

    /// <summary>The calls at the title, of which one is chosen at random.</summary>
    public static IReadOnlyList<int> TitleCalls { get; } = [300, 308, 306, 305, 302];

    /// <summary>The call for a line that a card speaks. The card's voice id serves as the take, so that each has a voice of its own.</summary>
    public static int CallOf(int line) => line switch
    {
        130 or 160 or 180 or 190 or 200 => 306, // orders and blows
        140 or 150 or 260 => 302, // before the fight
        170 or 230 => 308, // formation, victory
        210 or 240 => 307, // fallen, beaten
        220 or 270 => 303, // surprised
        280 => 304, // worried
        290 => 301, // thankful
        _ when line % 20 == 0 => 305,
        _ => 300,
    };
}
