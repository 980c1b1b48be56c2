namespace QaGameAI;

/// <summary>Call a formation that is complete.</summary>
public sealed class tryFormation(FormationCoordinate form, Valuemap valuemap) : genOPer
{
    public int weight { get; private set; }
    public bool disabled => false;

    public void calcurateWeight(cellmap board) => weight = valuemap[cellattr.USE_FORMATION];

    public OpBase getOPer() => new OpFormation(form.uid, form.fid, form.id);

    public override string ToString() => $"[ FORMATION, {weight} ]";
}
