using staticdata;

namespace Morvesk;

/// <summary>A puzzle in the list: its difficulty in words and stars, its name, and a seal once it is solved.</summary>
sealed class TacticsEntry : Component
{
    static readonly string[] Levels = ["Easy", "Medium", "Hard"];

    public TacticsEntry(Node list, TsumeSyogi puzzle, bool isSolved, Func<Task> begin) : base(list.Box(304, 117, $"Button_Menu_{puzzle.ID}"))
    {
        var level = Math.Clamp(puzzle.difficulty, 1, Levels.Length);
        _ = new HitArea(Node);
        _ = new Button(Node) { PressedLook = new() { Scale = 0.97f } };
        Node.OnTap(begin);
        Node.Picture($"puzzle-{level}", 304, 117);
        Node.Label(Levels[level - 1], 22).At(Anchor.TopLeft, 24, -9).Outline = new(Colours.Ink with { A = 0.6f }, 1.6f);
        var name = Node.Inset(0, 40, 0, 0, "Name");
        _ = new Ground(name, Ground.Kind.Parchment);
        name.Label(puzzle.menu_title, 28).FitWidth(270);
        if (isSolved)
            Node.Box(60, 66, "Solved").At(Anchor.Top, 4, 8).Picture("seal-done", 60, 66);
    }
}
