namespace Morvesk;

/// <summary>Cue sheets and cues of music, effects and voices.</summary>
public sealed class DataSound(IStaticDataPool data)
{
    const int Menu = 1, Battle = 2;

    public Bgm? GetBgmData(int id) => Array.Find(data.SD.sd_Bgm, row => row.ID == id);
    public Se? GetSeData(int id) => Array.Find(data.SD.sd_Se, row => row.ID == id);
    public Voice? GetVoiceData(int id) => Array.Find(data.SD.sd_Voice, row => row.ID == id);

    public string GetMenuSeSheetName() => data.SD.sd_Se.Require(row => row.type == Menu, "the menus").cuesheet;
    public string GetBattleSeSheetName() => data.SD.sd_Se.Require(row => row.type == Battle, "battles").cuesheet;

    public static string GetVoiceSheetAsset(string cueSheet) => $"{cueSheet}_cues";
    public static string GetVoiceCueName(string characterId, string soundId) => $"ID{characterId}_Voice{soundId}";
}
