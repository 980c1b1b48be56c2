namespace Morvesk;

/// <summary>The values of <see cref="SingleStage.menu_type"/>.</summary>
public static class StoryStageKind
{
    public const int
        Scene = 1,
        Battle = 2,
        Heading = 3; // chapter heading: nothing to play
}
