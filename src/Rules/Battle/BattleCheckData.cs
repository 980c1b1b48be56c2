using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A whole battle in a form in which it can be stored: with it anybody can play it again, and see whether it ends alike.</summary>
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
