using Morvesk.Content.Data.Computer;
using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>
/// A battle in which the player learns, on plain ground of 5 × 5 cells. The player begins. It cannot be lost: the opponent's leader does not fight,
/// its soldiers spare a leader in danger, and after the last turn the leader with more health wins.
/// </summary>
sealed record Lesson(int Number)
{
    const int Turns = 10, PlainGround = 111010, Medium = 4, RuleOffset = 200, IdsPerLesson = 10000;

    public required Side Player { get; init; }
    public required Side Opponent { get; init; }

    /// <summary>Cards in each opening hand.</summary>
    public int HandSize { get; init; } = 2;

    public int FormationsPerTurn { get; init; }

    /// <summary>The opponent's play style.</summary>
    public int PlayStyleId { get; init; } = Computer.PlayStyle.SparesLeader;

    public required Row[] Script { get; init; }

    public TutorialBattle Battle => new()
    {
        ID = Number, board = Medium, stageId = PlainGround, rule = Rule.ID, side = 1,
        p = new() { leader = Player.Leader, deck = Player.Deck, sub_x = GetColumns(Player), sub_y = GetRows(Player) },
        e = new() { leader = Opponent.Leader, deck = Opponent.Deck, sub_x = GetColumns(Opponent), sub_y = GetRows(Opponent), ai = PlayStyleId },
    };

    public GameRule Rule => new()
    {
        ID = RuleOffset + Number, turn = Turns,
        first = CreateTurns<GameRule_first>(Player), second = CreateTurns<GameRule_second>(Opponent), returns = new() { back = 1 },
    };

    public IEnumerable<TutorialOperation> Operations => Script.Select((row, index) => row.ToRecord(Number, GetId(index)));

    /// <summary>The texts of the rows, with the same ids.</summary>
    public IEnumerable<DialogTips> Tips => Script.Select((row, index) => row.ToTip(GetId(index))).Where(tip => tip.message.Length > 0);

    int GetId(int index) => Number * IdsPerLesson + index + 1;

    T[] CreateTurns<T>(Side side) where T : GameRule_turn, new() =>
    [
        new() { draw = HandSize },
        .. Enumerable.Range(0, Turns)
            .Select(turn => new T { draw = 1, pp = side.Points[Math.Min(turn, side.Points.Length - 1)], formation = FormationsPerTurn }),
    ];

    static int[] GetColumns(Side side) => [.. side.Cells.Select(cell => cell.X)];

    static int[] GetRows(Side side) => [.. side.Cells.Select(cell => cell.Y)];
}
