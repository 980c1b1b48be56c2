using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Of which card the list of skills and states is to tell.</summary>
public sealed class MenuSendData
{
    /// <summary>0 outside battles.</summary>
    public int cardid { get; set; }

    public QaAbility[] ability { get; set; } = [];

    /// <summary>None outside battles.</summary>
    public QaState[]? state { get; set; }

    /// <summary>What the unit stands on, where that is more than plain ground.</summary>
    public BoardObject? ground { get; set; }

    public QaFormation[] formation { get; set; } = [];

    /// <summary>SceneDeckChange outside battles, whichever screen asks.</summary>
    public string sceneid { get; set; } = "";
}
