using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>All lessons, and their conversion to records, which are added to those of the other parts.</summary>
static class LessonBook
{
    static readonly Lesson[] All = [NightRoad.Lesson, ShutGate.Lesson, Sishui.Lesson];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_TutorialBattle = [.. All.Select(lesson => lesson.Battle)];
        pool.sd_TutorialOperation = [.. All.SelectMany(lesson => lesson.Operations)];
        pool.sd_GameRule = [.. pool.sd_GameRule, .. All.Select(lesson => lesson.Rule)];
        pool.sd_DialogTips = [.. pool.sd_DialogTips, .. All.SelectMany(lesson => lesson.Tips)];
    }
}
