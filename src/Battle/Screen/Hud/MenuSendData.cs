using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The card described in the list of skills and states.</summary>
public sealed class MenuSendData
{
    /// <summary>0 outside battles.</summary>
    public int cardid { get; set; }

    public QaAbility[] ability { get; set; } = [];

    /// <summary>None outside battles.</summary>
    public QaState[]? state { get; set; }

    /// <summary>The terrain below the unit, unless it is plain ground.</summary>
    public BoardObject? ground { get; set; }

    public QaFormation[] formation { get; set; } = [];

    /// <summary>SceneDeckChange outside battles, whichever screen opens the list.</summary>
    public string sceneid { get; set; } = "";
}
