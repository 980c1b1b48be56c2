namespace Morvesk;

/// <summary>The steps of a new player on the way to the home screen. <see cref="staticdata.TutorialProgress"/> defines their order.</summary>
public static class TutorialStep
{
    public const int
        INIT_DOWNLOAD = 0,
        BATTLE_1ST_STEP = 100,
        GACHA = 300, // ends only when packs are bought
        GACHA_FINISH = 301,
        BATTLE_2ND_STEP = 320,
        BATTLE_3RD_STEP = 330,
        INPUT_NAME = 400,
        PUSH = 401,
        DOWNLOAD_STEP = 402,
        TUTORIAL_FINISH = 403;

    /// <summary>In the order in which players go through them.</summary>
    public static readonly int[] All =
    [
        INIT_DOWNLOAD, BATTLE_1ST_STEP, GACHA, GACHA_FINISH, BATTLE_2ND_STEP, BATTLE_3RD_STEP, INPUT_NAME, PUSH, DOWNLOAD_STEP, TUTORIAL_FINISH,
    ];

    /// <exception cref="FormatException">There is no such step.</exception>
    public static int Parse(string text) => int.TryParse(text, out var step) && All.Contains(step)
        ? step
        : throw new FormatException($"{text} is not a step of the tutorial; these are: {string.Join(", ", All)}.");
}
