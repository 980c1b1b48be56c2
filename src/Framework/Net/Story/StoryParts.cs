namespace Morvesk;

public static class StoryParts
{
    /// <summary>How a story goes on.</summary>
    public enum StoryProg { reset, next, retry }

    /// <summary>The argument of the story's screen.</summary>
    /// <param name="leaderid">Card id.</param>
    /// <param name="storyid">The stage that has just been fought; 0 for none.</param>
    public sealed record STORYPARAMS(int leaderid, StoryProg prog, int storyid);
}
