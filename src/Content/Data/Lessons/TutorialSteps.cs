using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>The order of the tutorial's steps.</summary>
static class TutorialSteps
{
    public static void Fill(DATAPOOL pool) =>
        pool.sd_TutorialProgress = [.. TutorialStep.All.Zip(TutorialStep.All.Skip(1), static (step, next) => new TutorialProgress { ID = step, next = next })];
}
