using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Moves cards from one zone to another.
sealed partial class CanvasCardUI
{
    const float drawWaitTime = 0.3f, centerWaitTime = 0.3f, useWaitTime = 0.35f, firstWaitTime = 0.2f, secondWaitTime = 0.15f, nextEffectTime = 0.15f;
    const float DeathCardSize = 1.5f, SecondsToRead = 0.8f;

    public async Task Add1st(UnitParams unit)
    {
        Take(unit, mine);
        await NextFrame;
    }

    public Task AddEnemy1st(UnitParams unit)
    {
        Take(unit, other);
        unit.SetCardBackFace(true);
        return Task.CompletedTask;
    }

    public async Task AddUnit(UnitParams unit, Actor side, int rarity)
    {
        SoundManager.PlaySE(SE.CardMove);
        unit.ViewCursor(false);
        var zones = GetZones(side);
        Take(unit, zones);
        unit.SetCardBackFace(true);
        if (zones.IsMine)
        {
            ShowLarge(unit.GetView().Node, zones);
            _ = Run(() => CheckCardBackFace(unit, false));
            await Seconds(drawWaitTime);
            ParticleUI.Play(UIParticle.DRAW_CARD_N + Math.Clamp(rarity, 1, 4) - 1, unit);
            await Seconds(centerWaitTime);
        }
        await UpdatePosition(side);
    }

    public async Task RemoveUnit(UnitParams unit, Actor side)
    {
        unit.ViewCursor(false);
        var zones = GetZones(side);
        if (zones.HandCards.Contains(unit))
        {
            await (zones.IsMine ? PlayOwnCard(unit) : PlayEnemyCard(unit));
            RemoveFromHand(unit, zones, zones.Field);
        }
        await UpdatePosition(side);
    }

    public async Task RemoveUnit_NoEffect(UnitParams unit, Actor side)
    {
        if (GetZones(side).HandCards.Contains(unit))
            RemoveFromHand(unit, GetZones(side), GetZones(side).Field);
        await UpdatePosition(side);
    }

    public async Task RemoveUnit_First(UnitParams unit, Actor side)
    {
        unit.ViewCursor(false);
        if (GetZones(side).HandCards.Remove(unit))
            unit.ViewCard(false);
        await UpdatePosition(side);
        unit.GetView().Node.SetParent(GetZones(side).Deck, keepWorldTransform: true);
    }

    public async Task ReturnUnit(UnitParams unit, Actor side)
    {
        SoundManager.PlaySE(SE.CardMove);
        unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        var zones = GetZones(side);
        var isNew = !zones.HandCards.Contains(unit);
        if (isNew)
            Take(unit, zones);
        if (zones.IsMine)
        {
            unit.ViewCard(true);
            _ = Run(() => CheckCardBackFace(unit, false));
            if (isNew)
            {
                ShowLarge(unit.GetView().Node, zones);
                await Seconds(0.45f);
            }
        }
        else
        {
            unit.SetCardBackFace(true);
            unit.ResetUseCard();
        }
        unit.ViewParams(true);
        await UpdatePosition(side);
        unit.ViewModel(false);
    }

    public async Task ReturnDeckUnit(UnitParams unit, Actor side)
    {
        SoundManager.PlaySE(SE.CardMove);
        unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        var zones = GetZones(side);
        var card = unit.GetView().Node;
        card.SetParent(zones.Hand, keepWorldTransform: true);
        card.Rotation = default;
        card.Position = zones.LargeLocalPosition;
        card.Active = true;
        unit.ViewCard(zones.IsMine);
        await Seconds(0.25f);
        _ = card.MoveWorld(zones.Deck.WorldPosition, 0.25f, Ease.OutCirc);
        _ = card.RotateTo(new(0, 180, 0), 0.4f, Ease.OutCirc);
        _ = card.ScaleTo(zones.Deck.Scale.X / zones.Hand.Scale.X, 0.25f, Ease.OutCirc);
        await CheckCardBackFace(unit, true);
        await Seconds(0.25f);
        card.SetParent(zones.Deck, keepWorldTransform: true);
        card.Active = false;
        unit.ViewModel(false);
    }

    public async Task ReturnDeckUnit(UnitParams unit, Actor side, float seconds)
    {
        await Seconds(seconds);
        unit.GetView().Node.Active = false;
        unit.GetView().Node.SetParent(GetZones(side).Deck, keepWorldTransform: true);
    }

    public async Task DestroyCard(UnitParams unit, Actor side)
    {
        await Destroy(unit, side, delay: 0.25f, burnSeconds: 0.35f);
        await UpdatePosition(side);
    }

    public Task DestroyCard_sp(UnitParams unit, Actor side) => Destroy(unit, side, delay: 0.6f, burnSeconds: 0);

    public async Task DeathCard(Actor side)
    {
        SoundManager.PlaySE(SE.CardMove);
        GameUI.MaskFade(0.5f, 0.85f);
        var zones = GetZones(side);
        var card = (zones.IsMine ? ownPile : otherPile).TakeDeathCard();
        card.SetParent(zones.Hand, keepWorldTransform: true);
        card.Rotation = new(0, 90, 0);
        ShowLarge(card, zones, zones.LargeScale * DeathCardSize);
        await Seconds(0.85f);
    }

    /// <summary>Turns a card from the player's hand over in the middle, where it bursts.</summary>
    async Task PlayOwnCard(UnitParams unit)
    {
        var card = unit.GetView().Node;
        unit.GetView().Face.Position = default;
        if (DraggingUnit.FindRecentDropPoint(unit) is { } point)
            card.WorldPosition = new(point, 0);
        _ = card.Move(mine.LargeLocalPosition, useWaitTime);
        _ = card.ScaleTo(mine.LargeScale, 0.2f, Ease.OutCirc);
        _ = Run(() => Spin(unit, 0.3f));
        await Seconds(useWaitTime + firstWaitTime);
        if (unit.GetCardData().rarity == 4)
        {
            CutsceneAnimator.SetCutin(CutsceneName.SummonEpic, 0, unit, facesRight: true);
            _ = Run(() => CutsceneAnimator.PlayCutscene(CutsceneName.SummonEpic));
        }
        ParticleUI.Play(UIParticle.CARD_USE_COMMON, unit);
        SoundManager.PlaySE(SE.CardMove);
        await Seconds(secondWaitTime);
        unit.ViewCard(false);
        await Seconds(nextEffectTime);
        ParticleUI.Play(UIParticle.CARD_USE_N + Math.Clamp(unit.GetCardData().rarity, 1, 4) - 1, unit);
    }

    async Task PlayEnemyCard(UnitParams unit)
    {
        var card = unit.GetView().Node;
        card.Rotation = new(0, 180, 0);
        _ = card.Move(other.LargeLocalPosition, 0.25f, Ease.OutCirc);
        _ = card.ScaleTo(other.LargeScale, 0.25f, Ease.OutCirc);
        _ = card.RotateTo(default, 0.4f, Ease.OutSine);
        _ = Run(() => CheckCardBackFace(unit, unit.ShownRecord.Hukuhei()));
        await Seconds(0.5f);
        if (unit.IsHiddenEnemy)
            unit.ViewCard(false);
        else
            _ = Run(() => HideAfterReading(unit));
        SoundManager.PlaySE(SE.CardMove);
        await Seconds(0.1f);
    }

    /// <summary>Keeps an opponent's card readable for a while, though the battle goes on.</summary>
    async Task HideAfterReading(UnitParams unit)
    {
        cardsBeingRead.Add(unit);
        await Seconds(SecondsToRead);
        cardsBeingRead.Remove(unit);
        // It may have returned to the hand meanwhile.
        if (!other.HandCards.Contains(unit))
            unit.ViewCard(false);
    }

    /// <summary>One full turn, half of it with the back visible.</summary>
    async Task Spin(UnitParams unit, float seconds)
    {
        var card = unit.GetView().Node;
        card.Rotation = default;
        await card.Tween(0, 360, seconds, turn =>
        {
            card.Rotation = new(0, turn, 0);
            if (unit.GetView().Face.Active != turn is < 90 or > 270)
                unit.SetCardBackFace(turn is >= 90 and <= 270);
        }, Ease.OutSine);
        card.Rotation = default;
    }

    async Task Destroy(UnitParams unit, Actor side, float delay, float burnSeconds)
    {
        SoundManager.PlaySE(SE.CardMove);
        var zones = GetZones(side);
        var card = unit.GetView().Node;
        card.SetParent(zones.Hand, keepWorldTransform: true);
        card.Active = true;
        ShowLarge(unit.GetView().Node, zones);
        if (zones.IsMine)
            _ = Run(() => CheckCardBackFace(unit, false));
        await Seconds(delay);
        SoundManager.PlaySE(SE.UnitDeath);
        ParticleUI.Play(UIParticle.DESTROY_CARD, unit);
        await Seconds(burnSeconds);
        RemoveFromHand(unit, zones, zones.Trash);
        card.Active = false;
        await Seconds(0.25f);
    }

    static void ShowLarge(Node card, CardZones zones, float? scale = null)
    {
        card.Move(zones.LargeLocalPosition, 0.25f, Ease.OutCirc);
        card.RotateTo(default, 0.4f, Ease.OutCirc);
        card.ScaleTo(scale ?? zones.LargeScale, 0.25f, Ease.OutCirc);
    }

    void Take(UnitParams unit, CardZones zones)
    {
        var card = unit.GetView().Node;
        card.SetParent(zones.Hand, keepWorldTransform: true);
        card.Active = true;
        RemoveFromOtherHand(unit, zones);
        if (!zones.HandCards.Contains(unit))
            zones.HandCards.Add(unit);
    }

    void RemoveFromHand(UnitParams unit, CardZones zones, Node parent)
    {
        zones.HandCards.Remove(unit);
        RemoveFromOtherHand(unit, zones);
        unit.GetView().Node.SetParent(parent, keepWorldTransform: true);
    }

    /// <summary>Closes the gap in the other hand after a card has changed sides.</summary>
    void RemoveFromOtherHand(UnitParams unit, CardZones zones)
    {
        var hand = zones.IsMine ? other : mine;
        if (hand.HandCards.Remove(unit))
            LayOut(hand);
    }
}
