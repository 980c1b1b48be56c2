using System.Numerics;

namespace Morvesk;

/// <summary>Where the figures of a troop stand that looks to the right, from the middle of the canvas.</summary>
static class Ranks
{
    /// <summary>Its feet, and its size: 1 is 400 units high.</summary>
    public readonly record struct Place(Vector2 Foot, float Size)
    {
        /// <summary>Who stands before the lamp is a dark shape.</summary>
        public float Shade { get; init; }

        public bool IsGeneral { get; init; }
    }

    /// <summary>Where the first of a rank stands, and how large and how dark all of them are.</summary>
    readonly record struct Rank(float X, float Y, float Size, float Shade = 0);

    public static readonly Place General = new(new(-122, -322), 0.78f) { IsGeneral = true };

    /// <summary>Of two who fight alone.</summary>
    public static readonly Place Duellist = new(new(-158, -346), 0.94f) { IsGeneral = true };

    static readonly Rank Behind = new(-160, -186, 0.42f), Far = new(-132, -96, 0.35f), Near = new(-196, -436, 0.5f, 0.62f);

    /// <summary>How many stand in a rank, and how wide each of them is. In the order in which soldiers live longest.</summary>
    static readonly Dictionary<int, (int[] Counts, float Width)> Kinds = new()
    {
        [1] = ([3, 3, 3], 66),
        [2] = ([4, 4], 58),
        [3] = ([3, 3], 92),
        [4] = ([2, 1], 110),
        [5] = ([4, 3], 58),
        [6] = ([2, 1], 120),
    };

    /// <param name="kind">The kind of troop, from 1 to 6.</param>
    /// <param name="soldier">From 0 on.</param>
    public static Place Of(int kind, int soldier)
    {
        var (counts, width) = Kinds.GetValueOrDefault(kind, Kinds[1]);
        Rank[] ranks = counts.Length == 3 ? [Behind, Far, Near] : [Behind, Near];
        var row = 0;
        while (row < counts.Length - 1 && soldier >= counts[row])
            soldier -= counts[row++];
        var rank = ranks[row];
        return new(new(rank.X - soldier * width * rank.Size / Behind.Size, rank.Y + soldier * 4), rank.Size) { Shade = rank.Shade };
    }
}
