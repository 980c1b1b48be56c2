using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A complete battle in a form that can be stored and replayed, to check that it ends the same way.</summary>
public sealed class BattleCheckData
{
    public battle_init_data battleinit = new();
    public ReportOperation[] operations = [];
    public string hash = "";

    public BattleCheckData()
    {
    }

    public BattleCheckData(QaGameManager game)
    {
        battleinit = game.data.init;
        operations = game.GetAllOperations().ToReportOperations();
        hash = game.GameHash();
    }
}
