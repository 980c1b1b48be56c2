namespace QaGameLib.BattleCore;

/// <summary>Checks the rows that the game looks up by a fixed id.</summary>
static class RequiredRows
{
    const int FireRows = 10, LoadingTip = 10001, DefaultLeader = 100321, DefaultStage = 11010;

    // Used instead of all other stages if the player prefers simple graphics.
    static readonly int[] PlainStages = [111010, 111020];

    public static void Check(ValidationContext data)
    {
        var pool = data.SD;
        Expect(pool.sd_BoardObject.Any(row => row is { ID: 0, move: 1, player: 2, ride: 1, effect: 0 }),
            "BoardObject 0 is the plain ground: it must exist with move 1, player 2, ride 1 and effect 0");
        Expect(pool.sd_AbilityTarget.Any(row => row is { ID: -1, target: 0 }),
            "AbilityTarget -1 is the weather's: it must exist with target 0, which selects every card");
        Expect(pool.sd_AbilityPos.Any(row => row is { ID: QaUnitParam.StepAsidePattern, pos.Length: > 0 }),
            $"AbilityPos {QaUnitParam.StepAsidePattern} is missing: it lists the cells that a card is pushed to after an ambush");
        for (var turns = 1; turns <= FireRows; turns++)
            Expect(data.Master.FireDamageRow(turns) != null, $"FireTable {turns} is missing: fires need rows 1 to {FireRows}");
        foreach (var type in new[] { 1, 2 })
            Expect(pool.sd_Se.Any(sound => sound.type == type), $"Se needs a sound of type {type}");
        Expect(pool.sd_Tips.Any(tip => tip.ID == LoadingTip), $"Tips {LoadingTip} is missing");
        Expect(pool.sd_TableTextTop.Length > 0, "TableTextTop is empty: without it no text in the game is found");
        Expect(data.Master.Card(DefaultLeader) != null, $"Card {DefaultLeader} is missing: players without a deck see it");
        Expect(pool.sd_Stage.Any(stage => stage is { ID: DefaultStage, cpu_stage: 1, room_stage: 1, gra_id: not 0, asset_name: not "" }),
            $"Stage {DefaultStage} must exist with cpu_stage 1, room_stage 1, a gra_id and an asset_name");
        foreach (var id in PlainStages)
            Expect(pool.sd_Stage.Any(stage => stage.ID == id), $"Stage {id} is missing: it is one of the plain stages");

        void Expect(bool condition, string message)
        {
            if (!condition)
                data.AddError($"{message}.");
        }
    }
}
