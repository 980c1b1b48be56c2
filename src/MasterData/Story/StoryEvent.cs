namespace Morvesk;

/// <summary>The events of a story step: the values of <see cref="SingleStageClient.event_type"/>.</summary>
public static class StoryEvent
{
    // A step has at most one of the first three, and it comes last.
    public const int
        Scene = 1, // detail: id of the scene
        Battle = 2,
        Clear = 3,
        March = 4, // detail: "from,to"
        PlacesAppear = 5, // detail: ids such as "1,2"
        PlacesCompleted = 6, // detail: ids such as "1,2"
        CutIn = 7, // detail: id of the card
        Ending = 10; // detail: id of the closing scene
}
