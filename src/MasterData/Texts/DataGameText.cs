namespace Morvesk;

/// <summary>The battle texts. The id must exist in the master data.</summary>
public sealed class DataGameText(IStaticDataPool data)
{
    public TableTextGame GetText(string textID) => data.SD.sd_TableTextGame.Require(row => row.text_id == textID, textID);
    public TableTextGame GetText(int ID) => data.SD.sd_TableTextGame.Require(row => row.ID == ID, ID);
}
