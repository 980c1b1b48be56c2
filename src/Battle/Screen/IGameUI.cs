using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>All that lies over the board.</summary>
public interface IGameUI
{
    /// <summary>Whether the menu may be opened.</summary>
    bool IsMenuEnable { get; set; }

    /// <summary>Slides a group in or out.</summary>
    Task ViewUI(bool isview, VIEW_UI part);

    /// <summary>Says who begins.</summary>
    void SetSenkou(Actor side);

    void ReleaseSenkou();

    /// <summary>The shade that lies over the hand while the opponent plays.</summary>
    void SubText(bool on);

    void MaskReset();

    /// <summary>The numbers at the feet of all units.</summary>
    void ViewUnitStatus(bool on);

    void HideCards();

    /// <summary>Fades the panel of the chosen unit for the time of a show.</summary>
    void FadeUnitPanel(bool show);
}

public enum VIEW_UI
{
    DECK,
    UI,
    FACE,
    ALL,
}
