namespace QaGameLib.BattleCore;

/// <summary>The stage on which a battle is fought.</summary>
public sealed class QaStage(QaGameManager manager, int stageId)
{
    public QaGameManager manager { get; } = manager;

    public Stage sdata { get; } = manager.master.ROOT.sd_Stage.FirstOrDefault(row => row.ID == stageId)
        ?? throw new InvalidDataException($"The battle names stage {stageId}, which does not exist.");
}
