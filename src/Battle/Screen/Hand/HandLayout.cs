using System.Numerics;

namespace Morvesk;

/// <summary>How the cards of a hand fan out, by their number. The opponent's fan is the same upside down.</summary>
static class HandLayout
{
    const float CenterY = 140;

    static readonly float[][] CARD_POSITION_X =
    [
        [],
        [-51],
        [-106, 4],
        [-145, -51, 43],
        [-163, -88, -14, 61],
        [-177, -114, -51, 12, 75],
        [-184.5f, -131, -77.5f, -24.5f, 29, 82.5f],
        [-192.5f, -145, -98, -51, -4, 43, 90.5f],
        [-200, -158.5f, -115.5f, -72.5f, -29.5f, 13.5f, 56.5f, 98],
        [-210, -171, -131, -91, -51, -11, 29, 69, 108],
    ];

    static readonly float[][] CARD_POSITION_Y =
    [
        [],
        [-10],
        [-11, -11],
        [-12.5f, -10, -12.5f],
        [-13, -10.5f, -10.5f, -13],
        [-13.75f, -10.25f, -10, -10.25f, -13.75f],
        [-14.5f, -10.75f, -10.25f, -10.25f, -10.75f, -14.5f],
        [-15, -13, -10.75f, -10, -10.75f, -13, -15],
        [-15.25f, -12.75f, -10.75f, -10.25f, -10.25f, -10.75f, -12.75f, -15.25f],
        [-16.75f, -14.5f, -12.5f, -10.75f, -10, -10.75f, -12.5f, -14.5f, -16.75f],
    ];

    static readonly float[][] CARD_ROTATION =
    [
        [],
        [0],
        [1.8f, -1.8f],
        [3, 0, -3],
        [3.6f, 1.2f, -1.2f, -3.6f],
        [4, 2, 0, -2, -4],
        [4.2f, 2.5f, 0.85f, -0.85f, -2.5f, -4.2f],
        [4.5f, 3, 1.5f, 0, -1.5f, -3, -4.5f],
        [4.5f, 3.2f, 1.9f, 0.65f, -0.65f, -1.9f, -3.2f, -4.5f],
        [4.6f, 3.45f, 2.3f, 1.15f, 0, -1.15f, -2.3f, -3.45f, -4.6f],
    ];

    /// <summary>The card's position, relative to the anchor of its hand.</summary>
    public static Vector2 Position(int index, int count, bool isMine) =>
        new(LookUp(CARD_POSITION_X, index, count), CenterY + (isMine ? 1 : -1) * LookUp(CARD_POSITION_Y, index, count));

    /// <summary>The card's rotation, in degrees to the left.</summary>
    public static float Angle(int index, int count, bool isMine) => (isMine ? 1 : -1) * LookUp(CARD_ROTATION, index, count);

    /// <summary>The rules allow nine cards. One more may arrive before another has left.</summary>
    static float LookUp(float[][] table, int index, int count)
    {
        var row = table[Math.Min(count, table.Length - 1)];
        return row[Math.Min(index, row.Length - 1)];
    }
}
