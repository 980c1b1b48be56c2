using System.Numerics;

namespace Morvesk;

/// <summary>The positions of a troop's figures, for the side that faces right, from the middle of the canvas.</summary>
static class Ranks
{
    /// <summary>Position of the feet, and size: 1 is 400 units high.</summary>
    public readonly record struct Placement(Vector2 Position, float Size)
    {
        /// <summary>Darkness of the figure: those in front of the lamp are dark shapes.</summary>
        public float Darkness { get; init; }

        public bool IsGeneral { get; init; }
    }

    /// <summary>Position of a rank's first soldier, and size and darkness of all of them.</summary>
    readonly record struct Rank(float X, float Y, float Size, float Darkness = 0);

    public static readonly Placement General = new(new(-122, -322), 0.78f) { IsGeneral = true };

    /// <summary>The position of a general in a duel.</summary>
    public static readonly Placement Duellist = new(new(-158, -346), 0.94f) { IsGeneral = true };

    static readonly Rank Behind = new(-160, -186, 0.42f), Far = new(-132, -96, 0.35f), Near = new(-196, -436, 0.5f, 0.62f);

    /// <summary>Soldiers in each rank, and the width of one. Those in later ranks fall first.</summary>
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
    /// <param name="soldier">Index from 0.</param>
    public static Placement GetPlacement(int kind, int soldier)
    {
        var (counts, width) = Kinds.GetValueOrDefault(kind, Kinds[1]);
        Rank[] ranks = counts.Length == 3 ? [Behind, Far, Near] : [Behind, Near];
        var row = 0;
        while (row < counts.Length - 1 && soldier >= counts[row])
            soldier -= counts[row++];
        var rank = ranks[row];
        return new(new(rank.X - soldier * width * rank.Size / Behind.Size, rank.Y + soldier * 4), rank.Size) { Darkness = rank.Darkness };
    }
}
