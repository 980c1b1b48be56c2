namespace QaGameLib.BattleCore;

/// <summary>The changes since the last collection, and the battle as it stands now.</summary>
public sealed class QaBattleData(QaTimeline[] timeline, ManageData data)
{
    public QaTimeline[] timeline = timeline;
    public ManageData data = data;
}
