using Morvesk.Content.Data.Cards;
using Morvesk.Content.Data.Collection;
using Morvesk.Content.Data.Computer;
using Morvesk.Content.Data.Decks;
using Morvesk.Content.Data.Lessons;
using Morvesk.Content.Data.War;
using Morvesk.Content.Data.Writing;
using Morvesk.Content.Story;
using Morvesk.Content.Story.Puzzles;
using Morvesk.Content.Texts;

namespace Morvesk.Content.Data;

/// <summary>All master data of the game. Each part may read and extend what earlier parts have filled.</summary>
public static class GameData
{
    static readonly Action<DATAPOOL>[] Parts =
    [
        CardBook.Fill, SoldierTypes.Fill, AbilityLookupTables.Fill, Terrain.Fill, WeatherTypes.Fill, Battlefields.Fill, TurnRules.Fill,
        Clans.Fill, Rarities.Fill, PuppetModels.Fill, Speeches.Fill, Honours.Fill, Filters.Fill,
        PlayStyle.Fill, Opponents.Fill, Starters.Fill, ShopDecks.Fill, StoryBook.Fill, PuzzleBook.Fill, ScreenData.Fill, TutorialSteps.Fill, LessonBook.Fill,
    ];

    public static DATAPOOL Build()
    {
        var pool = new DATAPOOL();
        foreach (var fill in Parts)
            fill(pool);
        return pool;
    }
}
