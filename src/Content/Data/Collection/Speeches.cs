using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.Collection;

/// <summary>The lines that cards speak. Leaders and some heroes have their own, all others share those of their kind.</summary>
static class Speeches
{
    const int Silent = 1;

    static readonly Dictionary<int, Speech> ByTroop = new()
    {
        [SoldierKind.Spears] = new("They ran onto our points.", "The line is broken...", "Close ranks!", "Stand still, it will not take long.",
            "Mind the tip."),
        [SoldierKind.Infantry] = new("The field is ours!", "Tell my village...", "Places!", "You and me, here and now.", "With pleasure."),
        [SoldierKind.Cavalry] = new("Too slow, all of you.", "My horse... is it well?", "Mount up!", "Look me in the eye, if you can keep up.",
            "Catch me first."),
        [SoldierKind.MountedArchers] = new("We won while leaving.", "No more arrows.", "Circle them!", "From here I cannot miss.",
            "You want me to hold still?"),
        [SoldierKind.Archers] = new("Count the feathers.", "The string has snapped.", "Draw!", "At fifty paces or at five?", "One arrow will do."),
        [SoldierKind.SiegeEngine] = new("Load again, just to be sure.", "The rope! The rope!", "Wheels in line!", "Step in front of this, please.",
            "It is not made for that."),
    };

    public static int GetId(CardDraft card) => card.OwnSpeech != null ? card.Id : card.Troop == SoldierKind.Treasure ? Silent : card.Troop;

    public static void Fill(DATAPOOL pool) => pool.sd_CardMessage =
    [
        new() { ID = Silent },
        .. ByTroop.Select(pair => ToRecord((int)pair.Key, "", pair.Value)),
        .. CardBook.All.Where(card => card.OwnSpeech != null).Select(card => ToRecord(card.Id, card.Name, card.OwnSpeech!)),
    ];

    static CardMessage ToRecord(int id, string name, Speech speech) => new()
    {
        ID = id, name = name, Message_Win = speech.Victory, Message_Lose = speech.Defeat, Message_Formation = speech.Formation,
        Message_duel = speech.Challenge, Message_duelOther = speech.Reply, Message_duelWin = speech.DuelVictory,
        Message_Logical = speech.Challenge, Message_LogicalWin = speech.DuelVictory, Message_rankup = speech.RankUp, Message_rankdown = speech.RankDown,
    };
}
