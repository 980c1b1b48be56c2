namespace Morvesk;

/// <summary>The texts and actions of the common dialog, by notice id.</summary>
public sealed class DataDialogCommon(IStaticDataPool data)
{
    public DialogCommon[] GetDialogCommons() => data.SD.sd_DialogCommon;
    public DialogCommon? GetDialogCommon(string noticeid) => Array.Find(data.SD.sd_DialogCommon, row => row.noticeid == noticeid);
}
