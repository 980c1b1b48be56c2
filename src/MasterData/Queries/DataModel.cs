namespace Morvesk;

/// <summary>The figures of the units.</summary>
public sealed class DataModel(IStaticDataPool data)
{
    public List<Model> GetModelList() => [.. data.SD.sd_Model];
    public Model GetModelList(int id) => data.SD.sd_Model.Require(row => row.ID == id, id);
}
