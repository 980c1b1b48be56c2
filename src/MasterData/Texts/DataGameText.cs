namespace Morvesk;

/// <summary>The rows of the battle texts. Only ids that the master data holds may be asked for.</summary>
public sealed class DataGameText(IStaticDataPool data)
{
    public TableTextGame GetText(string textID) => data.SD.sd_TableTextGame.Require(row => row.text_id == textID, textID);
    public TableTextGame GetText(int ID) => data.SD.sd_TableTextGame.Require(row => row.ID == ID, ID);
}
