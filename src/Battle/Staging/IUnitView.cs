using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>How one card or unit looks, in whatever zone it is. What it is and can do stands in <see cref="UnitParams"/>.</summary>
public interface IUnitView
{
    /// <summary>The figure on the board, with its marks, signs and numbers.</summary>
    void ViewModel(bool show);

    /// <summary>The card; its back goes with it.</summary>
    void ViewCard(bool show);

    void SetCardBackFace(bool back);

    /// <summary>The mark of a card that is to be exchanged.</summary>
    void SetCardChange(bool on);

    /// <summary>The numbers as they stand on a card in the hand, or as elsewhere.</summary>
    void ViewParams(bool hand);

    /// <param name="show">The edge that says: this can be played now.</param>
    /// <param name="isLeftOut">The shade that says: you could play cards now, but not this one.</param>
    void ViewCursor(bool show, bool isLeftOut = false);

    /// <summary>The card has come into another zone: numbers and signs come and go with the board.</summary>
    void SetUnitStatus(UNIT_STATUS status);

    /// <summary>The figure has come by an ability, without a card: it unfolds where it stands.</summary>
    void Unfold();

    /// <summary>The figure becomes a card again, and turns over.</summary>
    Task Fold();

    /// <summary>Shows cost, health and attack of this record, coloured against what is printed.</summary>
    void UpdateParam(QaUnitParam record);

    void ModelChangeColor(Vector4 colour);

    /// <param name="taunt">It must be attacked first.</param>
    /// <param name="range">By a shot.</param>
    void HitMarkActive(bool taunt, bool range);

    void ClearHitMark();

    /// <summary>Shows the signs of the states that the snapshot carries, or none.</summary>
    void StateActive(bool on, UnitValue value);

    /// <summary>The word of a state, for a moment.</summary>
    void ViewStateText(AbilityContents state);

    /// <summary>Hangs an effect on the unit, once for each id.</summary>
    void AddStateEffect(int id, string effect, bool on);

    void DestroyStateEffect(int id);

    /// <summary>The number of its health jumps.</summary>
    void DamageScale();

    /// <summary>Shows its card in the middle of the board, those of the player on the left.</summary>
    Task ShowCard();
}
