namespace Morvesk;

public sealed class DataFormation(IStaticDataPool data)
{
    public Formation[] GetFormation() => data.SD.sd_Formation;
    public Formation GetFormation(int id) => data.SD.sd_Formation.Require(row => row.ID == id, id);

    /// <summary>For developers: makes a formation the first one of every card, until the master data is loaded again.</summary>
    public void Debug_UpdateCardDataFormation(int id)
    {
        foreach (var card in data.SD.sd_Card)
            card.formation = [id, .. card.formation.Skip(1)];
    }
}

public sealed class DataFormationPosition(IStaticDataPool data)
{
    public FormationPos[] GetFormationPos() => data.SD.sd_FormationPos;
    public FormationPos[] GetFormationPos(int id) => Array.FindAll(data.SD.sd_FormationPos, row => row.ID == id);
}
