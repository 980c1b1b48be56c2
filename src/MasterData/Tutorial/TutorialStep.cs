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
}
