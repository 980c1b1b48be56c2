using Morvesk.Content.Data;
using Morvesk.Content.Story;
using Morvesk.Content.Story.Battles;
using Morvesk.Content.Story.Puzzles;
using QaGameAI;

namespace Morvesk.Gallery;

/// <summary>Start data of battles between the computer's decks, always the same for the same number.</summary>
public static class PracticeBattles
{
    static readonly MatchFactory MatchFactory = new(GameData.Build(), seed: 1);

    /// <summary>The leader and sub-leader, who come first in every deck.</summary>
    const int GeneralCount = 2;

    /// <param name="deckCards">What the player's deck consists of besides its generals, in turn; none for a usual deck.</param>
    public static battle_init_data Create(int number, params string[] deckCards)
    {
        var start = MatchFactory.CreateMatch(number).StartData;
        var deck = start.decks[0].deck;
        for (var i = GeneralCount; i < deck.Length && deckCards.Length > 0; i++)
            deck[i].id = Array.Find(MatchFactory.SD.sd_Card, row => row.name == deckCards[i % deckCards.Length])!.ID;
        // This device's player is a person, whoever moves the cards.
        start.decks[0].ai = 0;
        foreach (var side in start.decks)
            side.sleeve = 1;
        return start;
    }

    /// <summary>A battle of a story. The computer moves for both sides.</summary>
    public static battle_init_data CreateStorySelfPlay(int stage, bool playerBegins) =>
        StoryBook.Read(MatchFactory.SD).Battles.First(battle => battle.Stage == stage).SetUpForSelfPlay(MatchFactory.SD, playerBegins, seed: stage);

    /// <summary>A puzzle. The computer moves for both sides.</summary>
    public static battle_init_data CreatePuzzleSelfPlay(int number)
    {
        var start = PuzzleBook.Read(MatchFactory.SD).Find(number)!.SetUp(new() { playerid = "player" }, seed: number);
        (start.uid, start.battleId, start.decks[0].ai) = ("player", $"puzzle {number}", (short)MatchFactory.SD.sd_AIPattern[0].ID);
        return start;
    }
}
