namespace Morvesk;

public sealed class DataMission(IStaticDataPool data)
{
    public Mission GetMissionInfo(int id) => data.SD.sd_Mission.Require(row => row.ID == id, id);
}

public sealed class DataLoginBonus(IStaticDataPool data)
{
    public LoginBonus? GetLoginBonus(int id) => Array.Find(data.SD.sd_LoginBonus, row => row.ID == id);
}
