using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Both hands, and the places of all other cards.</summary>
sealed partial class CanvasCardUI : BattlePart, ICanvasCardUI
{
    const float RelaySeconds = 0.25f, LiftSeconds = 0.102f, HeldDown = 30;

    /// <summary>A selected card stands upright in front of its neighbours, as large as it can be without covering the points.</summary>
    const float Lift = 15, Larger = 1.18f;

    /// <summary>The leftmost position at which a selected card's numbers are not cut off.</summary>
    const float LeftEdge = -198;

    readonly CardSide mine, other;
    readonly DeckPile ownPile, otherPile;
    readonly HashSet<UnitParams> leftToRead = [];
    readonly Image turnEffect_Player, turnEffect_Enemy;

    public CanvasCardUI(Node node) : base(node)
    {
        Stage.Put<ICanvasCardUI>(this);
        Stage.Put(this);
        turnEffect_Player = Light(Layers.Ground, -500, Color.Hex(0xFFC070));
        turnEffect_Enemy = Light(Layers.Ground, 560, Color.Hex(0x9CC4FF));
        other = new(GameUI.uiDeckT, isMine: false);
        mine = new(GameUI.uiDeckB, isMine: true);
        ownPile = new(mine.Deck);
        otherPile = new(other.Deck);
    }

    public float UnitSetWaitTime => 0.2f;

    public IReadOnlyList<UnitParams> GoUnitsB => mine.Cards;

    public async Task UpdatePosition(Actor side)
    {
        if (SideOf(side).Cards.Count == 0)
            return;
        LayOut(SideOf(side));
        await Seconds(RelaySeconds);
    }

    public void ResetCardScale(Actor side) => LayOut(SideOf(side));

    public async Task SelectPosition(Actor side, UnitParams unit)
    {
        if (SideOf(side).Cards.Count == 0)
            return;
        LayOut(SideOf(side), unit);
        await Seconds(RelaySeconds);
    }

    /// <summary>Lifts a card out of the fan, or puts it back.</summary>
    public void UpdateCardScale(UnitParams unit, bool select)
    {
        if (!mine.Cards.Contains(unit))
            return;
        var (card, face) = (unit.Look().Node, unit.Look().Face);
        face.Move(select ? new(MathF.Max(0, LeftEdge - card.Position.X), Lift) : Vector2.Zero, LiftSeconds);
        face.Grow(select ? Larger : 1, LiftSeconds);
        face.Turn(new(0, 0, select ? -card.Angle : 0), LiftSeconds);
        if (select)
            card.MoveToFront();
        else
            Sort(mine);
    }

    public void ResetHandScale()
    {
        foreach (var card in mine.Cards)
            UpdateCardScale(card, false);
    }

    public async Task CheckCardBackFace(UnitParams unit, bool back)
    {
        for (var frames = 30; frames > 0; frames--)
        {
            if (unit.Look().Node.Rotation.Y is var turn && (back ? turn > 90 : turn < 90))
            {
                unit.SetCardBackFace(back);
                return;
            }
            await NextFrame;
        }
    }

    public void ChangeParent(params UnitParams[] units)
    {
        foreach (var unit in units)
        {
            var side = SideOf(unit.Owner);
            switch (unit.GetUnitStatus())
            {
                case UNIT_STATUS.HAND:
                    Hold(unit, side);
                    break;
                case UNIT_STATUS.DECK:
                    Pile(unit, side);
                    break;
                case UNIT_STATUS.FIELD:
                    PutAway(unit, side, side.Field);
                    break;
                case UNIT_STATUS.DESTROY:
                    PutAway(unit, side, side.Trash);
                    break;
            }
        }
        LayOut(mine);
        LayOut(other);
    }

    public void SetField(UnitParams unit, Actor side) => unit.Look().Node.MoveTo(SideOf(side).Field, keepPlace: true);

    public void UpdateDeck(Actor side, IReadOnlyList<UnitParams> units)
    {
        foreach (var unit in units)
            Pile(unit, SideOf(side));
    }

    public void DeckDrawScale(bool player)
    {
        var side = player ? BattleData.myActor : BattleData.enemyActor;
        (player ? ownPile : otherPile).Show(GameManager.GetDeckNum(side), GameManager.GetCardNum(side));
    }

    /// <summary>Sets the card back of a deck.</summary>
    public void DeckImage(bool player, ItemSleeve sleeve) => (player ? ownPile : otherPile).SetSleeve(sleeve);

    public void TurnChange(Actor side) =>
        (turnEffect_Player.Node.Active, turnEffect_Enemy.Node.Active) = (side == BattleData.myActor, side != BattleData.myActor);

    public void TurnEffectDisable() => turnEffect_Player.Node.Active = turnEffect_Enemy.Node.Active = false;

    CardSide SideOf(Actor side) => side == BattleData.myActor ? mine : other;

    void Hold(UnitParams unit, CardSide side)
    {
        if (side.Cards.Contains(unit) && unit.Look().Node is { Active: true } card && card.Parent == side.Hand)
            return;
        Take(unit, side);
        unit.SetCardBackFace(!side.IsMine);
        unit.ViewParams(true);
    }

    void PutAway(UnitParams unit, CardSide side, Node place)
    {
        if (unit.Look().Node.Parent != place)
            Leave(unit, side, place);
        if (!leftToRead.Contains(unit))
            unit.ViewCard(false);
    }

    /// <summary>Puts a card on the deck, face down.</summary>
    void Pile(UnitParams unit, CardSide side)
    {
        var card = unit.Look().Node;
        if (card.Parent != side.Deck)
            Leave(unit, side, side.Deck);
        unit.SetCardBackFace(true);
        (card.Position, card.Rotation, card.Scale) = (Vector2.Zero, new(0, side.IsMine ? 180 : 0, 0), Vector3.One);
        card.Active = false;
    }

    /// <param name="held">The card that the opponent is touching.</param>
    static void LayOut(CardSide side, UnitParams? held = null)
    {
        for (var i = 0; i < side.Cards.Count; i++)
        {
            var card = side.Cards[i].Look().Node;
            var place = HandLayout.Position(i, side.Cards.Count, side.IsMine);
            if (side.Cards[i] == held)
                place.Y -= HeldDown;
            card.Move(place, RelaySeconds, Ease.OutCirc);
            card.Turn(new(0, 0, HandLayout.Angle(i, side.Cards.Count, side.IsMine)), RelaySeconds, Ease.OutCirc);
            card.Grow(1, RelaySeconds, Ease.OutCirc);
        }
    }

    /// <summary>Lets each card cover a part of the one before it.</summary>
    static void Sort(CardSide side)
    {
        foreach (var card in side.Cards)
            card.Look().Node.MoveToFront();
    }

    /// <summary>Light behind the hand of the side whose turn it is. On the ground layer, which rarely changes, it costs nothing per frame.</summary>
    static Image Light(Node ground, float height, Color colour)
    {
        var glow = ground.Picture("glow-lamp", 900, 300);
        (glow.Node.Position, glow.Blend, glow.Tint, glow.Node.Active) = (new(0, height), Blend.Additive, colour with { A = 0.4f }, false);
        return glow;
    }
}
