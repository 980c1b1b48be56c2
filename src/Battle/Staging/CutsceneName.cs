namespace Morvesk;

/// <summary>Names of the cut-scenes that every battle uses. Stages and formations name others.</summary>
public static class CutsceneName
{
    public const string TurnChange = nameof(TurnChange);
    public const string TurnOrder = "ORDER";
    public const string Opening = "OPENING_UI";
    public const string FormationCall = "Formation_Cutscene_Before";
    public const string SummonEpic = "SUMMON_EPIC";
}
