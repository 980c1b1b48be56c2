using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>The states that units bear, and the filters by which cards speak of states, soldiers and cells.</summary>
static class States
{
    // A state ends with its time, when its bearer leaves the board, or by an effect against its nature.
    const int LeavesBoard = -1;

    // Where a card goes that ran into an ambush and lived.
    const int PushedFromAmbush = 116;

    /// <summary>They act by themselves, and must be seen at it. Shield and Ambush have shows of their own.</summary>
    static readonly State[] AtWork =
    [
        Words.Recovery, Words.Drain, Words.Fury, Words.TwinStrike, Words.Volley, Words.Charge, Words.Paralysis, Words.Stone, Words.Held, Words.ArrowWard,
    ];

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_AbilityContents = [.. Words.AllStates.Concat(Words.AllGrounds.Select(ground => ground.Explanation)).Select(state => new AbilityContents
        {
            ID = state.Number, name = state.Name, contents = state.Meaning, count = 1, out_time = [.. EndsOf(state)],
            priority = state.Nature == Nature.Ailment ? 2 : 1, visible = state.IsShown ? 1 : 0,
            asset = AtWork.Contains(state) ? state.Look.Asset() : "",
            icon = $"state-{state.Number}", state_text = state.IsShown ? $"state-text-{state.Number}" : "",
        })];
        pool.sd_StateFilter = [.. Words.AllMarks.Select(marks => new StateFilter
        {
            ID = marks.Number, st = [.. marks.States.Select(state => state.Number)],
        })];
        pool.sd_SoldierFilter = [.. new[] { 0, Troops.Others }.SelectMany(others => Words.AllTroops.Select(troops => new SoldierFilter
        {
            ID = others + troops.Number, sol = [.. troops.Types.Select(type => (int)type)],
        }))];
        pool.sd_AbilityPos =
        [
            .. Words.AllShapes.Select(shape => Pattern(shape.Number, shape.Cells)),
            Pattern(PushedFromAmbush, [(0, 1), (-1, 0), (1, 0), (-1, 1), (1, 1), (0, -1)]),
        ];
    }

    static IEnumerable<int> EndsOf(State state)
    {
        if (!state.StaysOffTheBoard)
            yield return LeavesBoard;
        if (state.Nature != Nature.Neutral)
            yield return (int)state.Nature;
    }

    static AbilityPos Pattern(int id, (int X, int Y)[] cells) =>
        new() { ID = id, pos = [.. cells.Select(cell => new AbilityPos_pos { x = cell.X, y = cell.Y })] };
}
