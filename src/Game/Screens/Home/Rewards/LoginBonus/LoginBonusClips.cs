using System.Numerics;

namespace Morvesk;

/// <summary>The animations of a login bonus. Some pause after 2.33 s, and continue when the player wants to see tomorrow's gift.</summary>
static class LoginBonusClips
{
    public const float TodayEndTime = 2.3333333f, TomorrowEndTime = 4.3333335f;

    /// <summary>The scale of tomorrow's gift beside today's.</summary>
    public const float PreviewScale = 0.58f;

    const float SwayAngle = 0.7f; // degrees

    /// <summary>Positions from the upper left corner of the stage.</summary>
    static readonly Vector2 Sheet = new(320, 848), Gift = new(484, 376), NextGift = new(484, 570);

    /// <summary>The sheet comes in and today's gift appears. Later, tomorrow's gift rises into its place.</summary>
    public static readonly AESettings Main = new()
    {
        playtime = 4.5f, width = 640, height = 1136,
        layerdetail =
        [
            new("sheet", 0, 0) { baseposition = Sheet, scale = AETrack.Uniform((0, 107), (0.1f, 100, Ease.InQuad)), alpha = AETrack.Of((0, 30), (0.07f, 100)) },
            new("gift", 0, 0)
            {
                baseposition = Gift, starttime = 0.45f,
                scale = AETrack.Uniform((0.45f, 30), (0.8f, 100, Ease.OutBack), (2.5f, 100), (2.8f, 40, Ease.InQuad), (3.8f, 100),
                    (4, 100), (4.1f, 109, Ease.OutSine), (4.3f, 100, Ease.InOutSine)),
                alpha = AETrack.Of((0.45f, 0), (0.6f, 100), (2.5f, 100), (2.8f, 0), (3.87f, 0), (3.93f, 100)),
            },
            new("next", 0, 0)
            {
                baseposition = NextGift, starttime = 1.3f,
                position = AETrack.Of([(2.8f, NextGift.X), (3.8f, Gift.X)], [(2.8f, NextGift.Y), (3.8f, Gift.Y, Ease.InOutSine)]),
                // It disappears at once when the other gift is below it in the same size, or its rays would shine through.
                scale = AETrack.Uniform((1.3f, 40), (1.6f, 100, Ease.OutBack), (2.8f, 100), (3.8f, 100 / PreviewScale, Ease.InOutSine)),
                alpha = AETrack.Of((1.3f, 0), (1.45f, 100), (3.95f, 100), (3.96f, 0)),
            },
        ],
        layerevent = [new("sheet", "wiggle", 0.1f, 0, 5), new("sheet", "wiggle", 0.26f, 0, 0)],
    };

    /// <summary>The seal drops onto its day, and lands as its sound begins.</summary>
    public static readonly AESettings Stamp = new()
    {
        playtime = 0.5f, width = 106, height = 134,
        layerdetail =
        [
            new("burst", 0, 0)
            {
                baseposition = new(53, 62), starttime = 0.1f,
                scale = AETrack.Uniform((0.1f, 80), (0.2f, 110), (0.34f, 120)), alpha = AETrack.Of((0.2f, 100), (0.34f, 0)),
            },
            new("seal", 0, 0)
            {
                baseposition = new(53, 62), alpha = AETrack.Of((0, 20), (0.08f, 100)),
                scale = AETrack.Uniform((0, 320), (0.1f, 120, Ease.InQuad), (0.2f, 120), (0.34f, 100, Ease.OutQuad)),
            },
        ],
    };

    public static readonly AESettings BalloonToday = CreateBalloon((2, 0), (2.25f, SwayAngle, Ease.InOutSine), (2.75f, -SwayAngle, Ease.InOutSine),
        (3.25f, SwayAngle, Ease.InOutSine), (3.75f, -SwayAngle, Ease.InOutSine), (4, 0, Ease.InOutSine));

    public static readonly AESettings BalloonTomorrow = CreateBalloon((2, 0), (2.3333f, SwayAngle, Ease.InOutSine), (2.6667f, 0, Ease.InOutSine),
        (3.3333f, -SwayAngle, Ease.InOutSine), (4, 0, Ease.InOutSine));

    /// <summary>The lamp flickers, and the valance sways.</summary>
    public static readonly AESettings LampAndValance = new()
    {
        playtime = 4.5f, width = 640, height = 1136,
        layerdetail =
        [
            new("lamp", 0, 0)
            {
                baseposition = new(300, 360),
                alpha = AETrack.Of((0, 20), (0.12f, 90), (0.3f, 55), (0.5f, 75), (1.2f, 50, Ease.InOutSine), (2.3f, 70, Ease.InOutSine),
                    (3.2f, 48, Ease.InOutSine), (4.3f, 66, Ease.InOutSine)),
            },
            new("valance", 0, 0)
            {
                baseposition = new(320, 0),
                scale = AETrack.Of([(0, 100)],
                [
                    (0, 96), (0.25f, 106, Ease.OutSine), (0.6f, 98, Ease.InOutSine), (1, 102, Ease.InOutSine), (1.5f, 100, Ease.InOutSine),
                    (2.6f, 103, Ease.InOutSine), (3.2f, 99, Ease.InOutSine), (4, 100, Ease.InOutSine),
                ]),
            },
        ],
    };

    /// <summary>Endless rays behind a gift.</summary>
    public static readonly AESettings Rays = new()
    {
        playtime = 12, width = 0, height = 0,
        layerdetail =
        [
            new("rays", 0, 0)
            {
                rotation = AETrack.Of((0, 0), (12, 360)),
                alpha = AETrack.Of((0, 70), (3, 100, Ease.InOutSine), (6, 70, Ease.InOutSine), (9, 100, Ease.InOutSine), (12, 70, Ease.InOutSine)),
            },
        ],
    };

    /// <summary>Endless sparks around a gift.</summary>
    public static readonly AESettings Sparks = new()
    {
        playtime = 2.4f, width = 0, height = 0,
        layerdetail =
        [
            CreateTwinkle("spark1", new(-96, -70), 0), CreateTwinkle("spark2", new(104, -52), 0.5f),
            CreateTwinkle("spark3", new(106, 26), 1.1f), CreateTwinkle("spark4", new(-108, 14), 1.6f),
        ],
    };

    /// <summary>The full sheet leaves to the left, and the new one comes in from the right.</summary>
    public static readonly AESettings ChangeSheets = new()
    {
        playtime = 4.5f, width = 0, height = 0,
        layerdetail =
        [
            new("today", 0, 0) { position = AETrack.Of([(2.4f, 0), (2.95f, -900, Ease.InQuad)], [(0, 0)]) },
            new("tomorrow", 0, 0) { starttime = 2.7f, position = AETrack.Of([(2.7f, 900), (3.4f, 0, Ease.OutCubic)], [(0, 0)]) },
        ],
    };

    static AESettings CreateBalloon(params Keyframe[] sway) => new()
    {
        playtime = 6, width = 640, height = 1136,
        layerdetail =
        [
            new("balloon", 384, 116)
            {
                baseposition = new(282, 276), baseanchorposition = new(42, 116),
                scale = AETrack.Uniform((0, 0), (0.25f, 100, Ease.OutBack)), rotation = AETrack.Of(sway),
            },
        ],
    };

    static AELayerDetail CreateTwinkle(string name, Vector2 position, float start) => new(name, 0, 0)
    {
        baseposition = position, starttime = start,
        scale = AETrack.Uniform((start, 0), (start + 0.25f, 100, Ease.OutQuad), (start + 0.7f, 0, Ease.InQuad)), rotation = AETrack.Of((start, 0), (start + 0.7f, 90)),
    };
}
