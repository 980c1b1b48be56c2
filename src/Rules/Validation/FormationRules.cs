namespace QaGameLib.BattleCore;

/// <summary>Checks everything about formations except their effects.</summary>
static class FormationRules
{
    const int MaxMembers = 4;

    public static void Check(ValidationContext data)
    {
        foreach (var formation in data.SD.sd_Formation)
        {
            data.ExpectRow(data.SD.sd_AbilityList.FirstOrDefault(row => row.ID == formation.detail_id), formation, "AbilityList", formation.detail_id);
            data.ExpectRow(data.Master.Target(formation.target_id), formation, "AbilityTarget", formation.target_id);
            foreach (var id in formation.effects)
                data.ExpectRow(data.Master.Effect(id), formation, "AbilityEffect", id);
            RecordChain.CheckLastLinkNamesItself(data, RecordChain.Of(data, formation), link => link.ID, link => link.next);
            data.Expect(!TargetRule.IsChosenUnit(data.Master.Target(formation.target_id)?.target ?? 0), formation,
                "lets the player choose units, but nobody is asked to when a formation is called");
        }
        foreach (var formation in data.SD.sd_Card.SelectMany(card => card.formation).Distinct().Select(data.Master.Formation).OfType<Formation>())
        {
            var shapes = data.SD.sd_FormationPos.Where(shape => shape.fposID == formation.fposID).ToArray();
            data.Expect(shapes.Length == 1, formation, $"needs one shape in FormationPos, but its group {formation.fposID} has {shapes.Length}");
            foreach (var shape in shapes)
                data.Expect(shape.pos.Length is >= 1 and <= MaxMembers, shape, $"has {shape.pos.Length} members; 1 to {MaxMembers} are possible");
        }
    }
}
