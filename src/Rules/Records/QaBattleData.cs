namespace QaGameLib.BattleCore;

/// <summary>The changes since the last call, and the current state of the battle.</summary>
public sealed class QaBattleData(QaTimeline[] timeline, ManageData data)
{
    public QaTimeline[] timeline = timeline;
    public ManageData data = data;
}
