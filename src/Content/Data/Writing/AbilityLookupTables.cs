using staticdata;

namespace Morvesk.Content.Data.Writing;

/// <summary>Creates the records of all words for states, soldiers and cells. A new word needs no change here.</summary>
static class AbilityLookupTables
{
    // The cells to which a card steps aside after it has run into an ambush.
    const int PushedFromAmbush = 116;

    public static void Fill(DATAPOOL pool)
    {
        pool.sd_AbilityContents = [.. Words.AllStates.Concat(Words.AllGrounds.Select(ground => ground.Explanation)).Select(state => state.ToRecord())];
        pool.sd_StateFilter = [.. Words.AllStateGroups.Select(group => new StateFilter
        {
            ID = group.Number, st = [.. group.States.Select(state => state.Number)],
        })];
        pool.sd_SoldierFilter = [.. new[] { 0, Troops.ExcludeSelfOffset }.SelectMany(offset => Words.AllTroops.Select(troops => new SoldierFilter
        {
            ID = offset + troops.Number, sol = [.. troops.Types.Select(type => (int)type)],
        }))];
        pool.sd_AbilityPos =
        [
            .. Words.AllShapes.Select(shape => CreatePattern(shape.Number, shape.Cells)),
            CreatePattern(PushedFromAmbush, [(0, 1), (-1, 0), (1, 0), (-1, 1), (1, 1), (0, -1)]),
        ];
    }

    static AbilityPos CreatePattern(int id, (int X, int Y)[] cells) =>
        new() { ID = id, pos = [.. cells.Select(cell => new AbilityPos_pos { x = cell.X, y = cell.Y })] };
}
