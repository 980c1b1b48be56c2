namespace Morvesk;

/// <summary>The numbers of <see cref="SingleStage.menu_type"/>.</summary>
public static class StoryStageKind
{
    public const int
        Scene = 1,
        Battle = 2,
        Heading = 3; // of a chapter: nothing to play
}
