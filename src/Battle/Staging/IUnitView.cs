using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>The appearance of a card or unit, whatever its zone. Its data and abilities are in <see cref="UnitParams"/>.</summary>
public interface IUnitView
{
    /// <summary>Shows the figure on the board, with its marks, signs and numbers.</summary>
    void ViewModel(bool show);

    /// <summary>Shows the card, including its back.</summary>
    void ViewCard(bool show);

    void SetCardBackFace(bool back);

    /// <summary>Marks the card for exchange.</summary>
    void SetCardChange(bool on);

    /// <summary>Places the numbers as on cards in the hand, or as elsewhere.</summary>
    void ViewParams(bool hand);

    /// <param name="show">Whether to light the edge: this card can be played now.</param>
    /// <param name="isDimmed">Whether to shade the card: others can be played now, but not this one.</param>
    void ViewCursor(bool show, bool isDimmed = false);

    /// <summary>Updates the card for its new zone: numbers and signs are shown only on the board.</summary>
    void SetUnitStatus(UNIT_STATUS status);

    /// <summary>Unfolds the figure in place, for a unit called by an ability rather than a card.</summary>
    void Unfold();

    /// <summary>Turns the figure back into a card.</summary>
    Task Fold();

    /// <summary>Shows the record's cost, health and attack, coloured if they differ from the card's.</summary>
    void UpdateParam(QaUnitParam record);

    void ModelChangeColor(Vector4 colour);

    /// <param name="taunt">Whether it must be attacked first.</param>
    /// <param name="range">Whether the attack is a shot.</param>
    void HitMarkActive(bool taunt, bool range);

    void ClearHitMark();

    /// <summary>Shows icons for the states in the snapshot, or hides them.</summary>
    void StateActive(bool on, UnitValue value);

    /// <summary>Briefly shows the name of a state.</summary>
    void ViewStateText(AbilityContents state);

    /// <summary>Attaches an effect to the unit, once for each id.</summary>
    void AddStateEffect(int id, string effect, bool on);

    void DestroyStateEffect(int id);

    /// <summary>Makes the health number jump.</summary>
    void DamageScale();

    /// <summary>Shows the unit's card in the middle of the board; the player's are on the left.</summary>
    Task ShowCardInMiddle();
}
