namespace Morvesk;

/// <summary>Where a new player stands on his way to the home screen. What follows what is in <see cref="staticdata.TutorialProgress"/>.</summary>
public static class TutorialStep
{
    public const int
        INIT_DOWNLOAD = 0,
        BATTLE_1ST_STEP = 100,
        GACHA = 300, // ends when packs are bought, and by nothing else
        GACHA_FINISH = 301,
        BATTLE_2ND_STEP = 320,
        BATTLE_3RD_STEP = 330,
        INPUT_NAME = 400,
        PUSH = 401,
        DOWNLOAD_STEP = 402,
        TUTORIAL_FINISH = 403;

    /// <summary>In the order in which they are gone.</summary>
    public static readonly int[] All =
    [
        INIT_DOWNLOAD, BATTLE_1ST_STEP, GACHA, GACHA_FINISH, BATTLE_2ND_STEP, BATTLE_3RD_STEP, INPUT_NAME, PUSH, DOWNLOAD_STEP, TUTORIAL_FINISH,
    ];

    /// <exception cref="FormatException">There is no such step.</exception>
    public static int Read(string text) => int.TryParse(text, out var step) && All.Contains(step)
        ? step
        : throw new FormatException($"{text} is no step of the tutorial, only {string.Join(", ", All)}.");
}
