namespace Morvesk;

/// <summary>What the common dialog shows and does, by notice id.</summary>
public sealed class DataDialogCommon(IStaticDataPool data)
{
    public DialogCommon[] GetDialogCommons() => data.SD.sd_DialogCommon;
    public DialogCommon? GetDialogCommon(string noticeid) => Array.Find(data.SD.sd_DialogCommon, row => row.noticeid == noticeid);
}
