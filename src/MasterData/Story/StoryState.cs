namespace Morvesk;

/// <summary>How far a player is in a stage: the numbers of <see cref="user_play_data.status"/>.</summary>
public static class StoryState
{
    public const int
        New = 1,
        Begun = 2,
        Cleared = 3;
}
