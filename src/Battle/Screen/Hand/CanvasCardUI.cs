using System.Numerics;
using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>Both hands, and the zones of all other cards.</summary>
sealed partial class CanvasCardUI : BattlePart, ICanvasCardUI
{
    const float LayoutSeconds = 0.25f, LiftSeconds = 0.102f, TouchedOffset = 30;

    /// <summary>A selected card stands upright in front of its neighbours, as large as it can be without covering the points.</summary>
    const float LiftHeight = 15, LiftScale = 1.18f;

    /// <summary>The leftmost position at which a selected card's numbers are not cut off.</summary>
    const float LeftEdge = -198;

    readonly CardZones mine, other;
    readonly DeckPile ownPile, otherPile;
    readonly HashSet<UnitParams> cardsBeingRead = [];
    readonly Image turnEffect_Player, turnEffect_Enemy;

    public CanvasCardUI(Node node) : base(node)
    {
        Stage.Register<ICanvasCardUI>(this);
        Stage.Register(this);
        turnEffect_Player = CreateGlow(Layers.Background, -500, Color.Hex(0xFFC070));
        turnEffect_Enemy = CreateGlow(Layers.Background, 560, Color.Hex(0x9CC4FF));
        other = new(GameUI.uiDeckT, isMine: false);
        mine = new(GameUI.uiDeckB, isMine: true);
        ownPile = new(mine.Deck);
        otherPile = new(other.Deck);
    }

    public float UnitSetWaitTime => 0.2f;

    public IReadOnlyList<UnitParams> MyHand => mine.HandCards;

    public async Task UpdatePosition(Actor side)
    {
        if (GetZones(side).HandCards.Count == 0)
            return;
        LayOut(GetZones(side));
        await Seconds(LayoutSeconds);
    }

    public void ResetCardScale(Actor side) => LayOut(GetZones(side));

    public async Task SelectPosition(Actor side, UnitParams unit)
    {
        if (GetZones(side).HandCards.Count == 0)
            return;
        LayOut(GetZones(side), unit);
        await Seconds(LayoutSeconds);
    }

    /// <summary>Lifts a card out of the fan, or puts it back.</summary>
    public void UpdateCardScale(UnitParams unit, bool select)
    {
        if (!mine.HandCards.Contains(unit))
            return;
        var (card, face) = (unit.GetView().Node, unit.GetView().Face);
        face.Move(select ? new(MathF.Max(0, LeftEdge - card.Position.X), LiftHeight) : Vector2.Zero, LiftSeconds);
        face.ScaleTo(select ? LiftScale : 1, LiftSeconds);
        face.RotateTo(new(0, 0, select ? -card.Angle : 0), LiftSeconds);
        if (select)
            card.MoveToFront();
        else
            Sort(mine);
    }

    public void ResetHandScale()
    {
        foreach (var card in mine.HandCards)
            UpdateCardScale(card, false);
    }

    public async Task CheckCardBackFace(UnitParams unit, bool back)
    {
        for (var frames = 30; frames > 0; frames--)
        {
            if (unit.GetView().Node.Rotation.Y is var turn && (back ? turn > 90 : turn < 90))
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
            var zones = GetZones(unit.Owner);
            switch (unit.GetUnitStatus())
            {
                case UNIT_STATUS.HAND:
                    PutInHand(unit, zones);
                    break;
                case UNIT_STATUS.DECK:
                    PutOnDeck(unit, zones);
                    break;
                case UNIT_STATUS.FIELD:
                    MoveAndHide(unit, zones, zones.Field);
                    break;
                case UNIT_STATUS.DESTROY:
                    MoveAndHide(unit, zones, zones.Trash);
                    break;
            }
        }
        LayOut(mine);
        LayOut(other);
    }

    public void SetField(UnitParams unit, Actor side) => unit.GetView().Node.SetParent(GetZones(side).Field, keepWorldTransform: true);

    public void UpdateDeck(Actor side, IReadOnlyList<UnitParams> units)
    {
        foreach (var unit in units)
            PutOnDeck(unit, GetZones(side));
    }

    public void DeckDrawScale(bool player)
    {
        var side = player ? BattleData.myActor : BattleData.enemyActor;
        (player ? ownPile : otherPile).Show(GameManager.GetDeckNum(side), GameManager.GetTotalCardNum(side));
    }

    /// <summary>Sets the card back of a deck.</summary>
    public void DeckImage(bool player, ItemSleeve sleeve) => (player ? ownPile : otherPile).SetSleeve(sleeve);

    public void TurnChange(Actor side) =>
        (turnEffect_Player.Node.Active, turnEffect_Enemy.Node.Active) = (side == BattleData.myActor, side != BattleData.myActor);

    public void TurnEffectDisable() => turnEffect_Player.Node.Active = turnEffect_Enemy.Node.Active = false;

    CardZones GetZones(Actor side) => side == BattleData.myActor ? mine : other;

    void PutInHand(UnitParams unit, CardZones zones)
    {
        if (zones.HandCards.Contains(unit) && unit.GetView().Node is { Active: true } card && card.Parent == zones.Hand)
            return;
        Take(unit, zones);
        unit.SetCardBackFace(!zones.IsMine);
        unit.ViewParams(true);
    }

    void MoveAndHide(UnitParams unit, CardZones zones, Node parent)
    {
        if (unit.GetView().Node.Parent != parent)
            RemoveFromHand(unit, zones, parent);
        if (!cardsBeingRead.Contains(unit))
            unit.ViewCard(false);
    }

    /// <summary>Puts a card on the deck, face down.</summary>
    void PutOnDeck(UnitParams unit, CardZones zones)
    {
        var card = unit.GetView().Node;
        if (card.Parent != zones.Deck)
            RemoveFromHand(unit, zones, zones.Deck);
        unit.SetCardBackFace(true);
        (card.Position, card.Rotation, card.Scale) = (Vector2.Zero, new(0, zones.IsMine ? 180 : 0, 0), Vector3.One);
        card.Active = false;
    }

    /// <param name="touched">The card that the opponent is touching.</param>
    static void LayOut(CardZones zones, UnitParams? touched = null)
    {
        for (var i = 0; i < zones.HandCards.Count; i++)
        {
            var card = zones.HandCards[i].GetView().Node;
            var position = HandLayout.Position(i, zones.HandCards.Count, zones.IsMine);
            if (zones.HandCards[i] == touched)
                position.Y -= TouchedOffset;
            card.Move(position, LayoutSeconds, Ease.OutCirc);
            card.RotateTo(new(0, 0, HandLayout.Angle(i, zones.HandCards.Count, zones.IsMine)), LayoutSeconds, Ease.OutCirc);
            card.ScaleTo(1, LayoutSeconds, Ease.OutCirc);
        }
    }

    /// <summary>Lets each card cover a part of the one before it.</summary>
    static void Sort(CardZones zones)
    {
        foreach (var card in zones.HandCards)
            card.GetView().Node.MoveToFront();
    }

    /// <summary>Light behind the hand of the side whose turn it is. On the background layer, which rarely changes, it costs nothing per frame.</summary>
    static Image CreateGlow(Node parent, float y, Color colour)
    {
        var glow = parent.Picture("glow-lamp", 900, 300);
        (glow.Node.Position, glow.Blend, glow.Tint, glow.Node.Active) = (new(0, y), Blend.Additive, colour with { A = 0.4f }, false);
        return glow;
    }
}
