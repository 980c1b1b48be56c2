using Morvesk.Content.Data.Computer;
using staticdata;

namespace Morvesk.Content.Data.Lessons;

/// <summary>
/// A battle in which the player learns, on plain ground of 5 × 5 cells. The player begins. It cannot be lost: the opponent's leader does not fight,
/// its soldiers spare a leader in danger, and after the last turn the leader with more health wins.
/// </summary>
sealed record Lesson(int Number)
{
    const int Turns = 10, PlainGround = 111010, Medium = 4, FirstRule = 200, IdsEach = 10000;

    public required Side Own { get; init; }
    public required Side Other { get; init; }

    /// <summary>Cards in each opening hand.</summary>
    public int Hand { get; init; } = 2;

    /// <summary>Formations that a side may use per turn.</summary>
    public int Formations { get; init; }

    /// <summary>The opponent's temper.</summary>
    public int Temper { get; init; } = Computer.Temper.Harmless;

    public required Row[] Script { get; init; }

    public TutorialBattle Battle => new()
    {
        ID = Number, board = Medium, stageId = PlainGround, rule = Rule.ID, side = 1,
        p = new() { leader = Own.Leader, deck = Own.Deck, sub_x = Columns(Own), sub_y = Rows(Own) },
        e = new() { leader = Other.Leader, deck = Other.Deck, sub_x = Columns(Other), sub_y = Rows(Other), ai = Temper },
    };

    public GameRule Rule => new()
    {
        ID = FirstRule + Number, turn = Turns, first = TurnsOf<GameRule_first>(Own), second = TurnsOf<GameRule_second>(Other), returns = new() { back = 1 },
    };

    public IEnumerable<TutorialOperation> Operations => Script.Select((row, place) => row.ToRecord(Number, IdOf(place)));

    /// <summary>The texts of the rows, with the same ids.</summary>
    public IEnumerable<DialogTips> Tips => Script.Select((row, place) => row.ToTip(IdOf(place))).Where(tip => tip.message.Length > 0);

    int IdOf(int place) => Number * IdsEach + place + 1;

    T[] TurnsOf<T>(Side side) where T : GameRule_turn, new() =>
    [
        new() { draw = Hand },
        .. Enumerable.Range(0, Turns).Select(turn => new T { draw = 1, pp = side.Points[Math.Min(turn, side.Points.Length - 1)], formation = Formations }),
    ];

    static int[] Columns(Side side) => [.. side.At.Select(cell => cell.X)];

    static int[] Rows(Side side) => [.. side.At.Select(cell => cell.Y)];
}
