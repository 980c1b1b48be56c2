using staticdata;
using static Morvesk.TutorialStep;

namespace Morvesk.Content.Data.Lessons;

/// <summary>The way of a new player.</summary>
static class Steps
{
    static readonly int[] Way =
    [
        INIT_DOWNLOAD, BATTLE_1ST_STEP, GACHA, GACHA_FINISH, BATTLE_2ND_STEP, BATTLE_3RD_STEP, INPUT_NAME, PUSH, DOWNLOAD_STEP, TUTORIAL_FINISH,
    ];

    public static void Fill(DATAPOOL pool) =>
        pool.sd_TutorialProgress = [.. Way.Zip(Way.Skip(1), static (step, next) => new TutorialProgress { ID = step, next = next })];
}
