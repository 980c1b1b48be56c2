using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The interface around the board.</summary>
public interface IGameUI
{
    /// <summary>Whether the menu may be opened.</summary>
    bool IsMenuEnable { get; set; }

    /// <summary>Slides a group in or out.</summary>
    Task ViewUI(bool isview, VIEW_UI part);

    /// <summary>Shows which side begins.</summary>
    void SetSenkou(Actor side);

    void ReleaseSenkou();

    /// <summary>Shades the hand while the opponent plays.</summary>
    void SetHandDimmed(bool on);

    void MaskReset();

    /// <summary>Shows the numbers at the feet of all units.</summary>
    void ViewUnitStatus(bool on);

    void HideCards();

    /// <summary>Hides the selected unit's panel while a show runs. A closed one stays closed.</summary>
    void SetUnitPanelVisible(bool show);
}

public enum VIEW_UI
{
    DECK,
    UI,
    FACE,
    ALL,
}
