namespace Morvesk;

/// <summary>The player's progress in a stage: the values of <see cref="user_play_data.status"/>.</summary>
public static class StoryState
{
    public const int
        New = 1,
        Begun = 2,
        Cleared = 3;
}
