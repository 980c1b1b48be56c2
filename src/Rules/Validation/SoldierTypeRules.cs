namespace QaGameLib.BattleCore;

/// <summary>Checks that every soldier type in the rules exists and can move.</summary>
static class SoldierTypeRules
{
    public static void Check(ValidationContext data)
    {
        foreach (var type in SoldierKind.UnitTypes.Append(SoldierKind.Leader).Append(SoldierKind.Treasure))
            if (data.Master.Soldier(type) == null)
                data.AddError($"SoldierType {type} is missing.");
        foreach (var type in data.SD.sd_SoldierType)
        {
            var isTreasure = SoldierKind.IsTreasure(type.ID);
            data.Expect(isTreasure || data.Master.MoveOffsets(type.ID).Length > 0, type, "cannot move: BattleRuleMove has no cells for it");
            data.Expect(type.indirect_attack != 1 || data.Master.ShotOffsets(type.ID).Length > 0, type,
                "cannot shoot: BattleRuleRangeAttack has no cells for it");
            data.Expect(!isTreasure || type is { joust: 0, word: 0 }, type, "is a treasure and must not be drawn into duels: joust and word must be 0");
        }
        foreach (var row in data.SD.sd_BattleRuleRangeAttack)
            data.Expect(row.posx.Length == row.posy.Length, row, "does not have as many columns (posx) as rows (posy)");
        foreach (var filter in data.SD.sd_SoldierFilter)
            foreach (var id in filter.sol)
                data.ExpectRow(data.Master.Soldier(id), filter, "SoldierType", id);
    }
}
