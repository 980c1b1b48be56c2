namespace Morvesk;

/// <summary>What can happen in a step of a story: the numbers of <see cref="SingleStageClient.event_type"/>.</summary>
public static class StoryEvent
{
    // At most one of the first three is in a step, and behind the others.
    public const int
        Scene = 1, // its id
        Battle = 2,
        Clear = 3,
        March = 4, // "from,to"
        PlacesAppear = 5, // "1,2"
        PlacesCleared = 6, // "1,2"
        CutIn = 7, // of a card
        Ending = 10; // the id of its scene
}
