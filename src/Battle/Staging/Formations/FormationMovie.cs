using System.Numerics;

namespace Morvesk;

/// <summary>
/// The march into a formation: its members come from below, each to its own cell. Both sides have the same figures; above each is a
/// place for its sign.
/// </summary>
public sealed class FormationMovie : IMovieData
{
    const float StartDistance = 420, MemberDelay = 0.09f, Length = 2.6f;

    static readonly string[] Figures = ["boss", "mob_0", "mob_1", "mob_2"];

    readonly string cutscene;

    FormationMovie(string cutscene) => this.cutscene = cutscene;

    /// <summary>Seconds until the first member arrives; the others follow.</summary>
    internal const float MarchSeconds = 0.72f;

    /// <param name="name">The cut-scene's name in the formation's data.</param>
    public static FormationMovie? Find(string name) => name.StartsWith("formation-") ? new(name) : null;

    public IMovie Open(Node node)
    {
        var cells = new FormationCells(node.Stage.SD, cutscene);
        var march = new Motion(cutscene, Length);
        var (positions, signs) = (new Dictionary<string, Vector2>(), new Dictionary<string, string>());
        // Distant figures first, since later ones are drawn over them.
        foreach (var i in Enumerable.Range(0, cells.Count).OrderByDescending(i => cells.GetMemberPosition(i).Y))
        {
            var (goal, startTime) = (cells.GetMemberPosition(i), i * MemberDelay);
            foreach (var side in new[] { "player", "enemy" })
            {
                var figure = $"chara_{side}_{Figures[i]}";
                positions[figure] = goal - new Vector2(0, StartDistance);
                march.MoveX(figure, (startTime, goal.X * 0.5f), (startTime + MarchSeconds, goal.X, Ease.OutSine))
                    .MoveY(figure, (startTime, goal.Y - StartDistance), (startTime + MarchSeconds, goal.Y, Ease.OutSine));
            }
            signs[$"dummy_j{i}"] = $"chara_player_{Figures[i]}";
        }
        var movie = new Movie(march, positions, signs);
        return (movie with { PictureScale = 0.6f, Events = [(movie.TotalFrames, "stop"), (movie.TotalFrames, "finish")] }).Open(node);
    }

    internal static float GetArrivalTime(int member) => MarchSeconds + member * MemberDelay;
}
