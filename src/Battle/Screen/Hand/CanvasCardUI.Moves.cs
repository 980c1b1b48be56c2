using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

// Moves cards from one place to another.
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
        SoundManager.PlaySE(SE.CardMoves);
        unit.ViewCursor(false);
        var place = SideOf(side);
        Take(unit, place);
        unit.SetCardBackFace(true);
        if (place.IsMine)
        {
            ShowLarge(unit.Look().Node, place);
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
        var place = SideOf(side);
        if (place.Cards.Contains(unit))
        {
            await (place.IsMine ? PlayOwnCard(unit) : PlayEnemyCard(unit));
            Leave(unit, place, place.Field);
        }
        await UpdatePosition(side);
    }

    public async Task RemoveUnit_NoEffect(UnitParams unit, Actor side)
    {
        if (SideOf(side).Cards.Contains(unit))
            Leave(unit, SideOf(side), SideOf(side).Field);
        await UpdatePosition(side);
    }

    public async Task RemoveUnit_First(UnitParams unit, Actor side)
    {
        unit.ViewCursor(false);
        if (SideOf(side).Cards.Remove(unit))
            unit.ViewCard(false);
        await UpdatePosition(side);
        unit.Look().Node.MoveTo(SideOf(side).Deck, keepPlace: true);
    }

    public async Task ReturnUnit(UnitParams unit, Actor side)
    {
        SoundManager.PlaySE(SE.CardMoves);
        unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        var place = SideOf(side);
        var isNew = !place.Cards.Contains(unit);
        if (isNew)
            Take(unit, place);
        if (place.IsMine)
        {
            unit.ViewCard(true);
            await CheckCardBackFace(unit, false);
            if (isNew)
            {
                ShowLarge(unit.Look().Node, place);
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
        SoundManager.PlaySE(SE.CardMoves);
        unit.ModelChangeColor(DefineColor.UNIT_POSS_ACTION);
        var place = SideOf(side);
        var card = unit.Look().Node;
        card.MoveTo(place.Hand, keepPlace: true);
        card.Rotation = default;
        card.Position = place.Center;
        card.Active = true;
        unit.ViewCard(place.IsMine);
        await Seconds(0.25f);
        _ = card.MoveWorld(place.Deck.WorldPosition, 0.25f, Ease.OutCirc);
        _ = card.Turn(new(0, 180, 0), 0.4f, Ease.OutCirc);
        _ = card.Grow(place.Deck.Scale.X / place.Hand.Scale.X, 0.25f, Ease.OutCirc);
        await CheckCardBackFace(unit, true);
        await Seconds(0.25f);
        card.MoveTo(place.Deck, keepPlace: true);
        card.Active = false;
        unit.ViewModel(false);
    }

    public async Task ReturnDeckUnit(UnitParams unit, Actor side, float seconds)
    {
        await Seconds(seconds);
        unit.Look().Node.Active = false;
        unit.Look().Node.MoveTo(SideOf(side).Deck, keepPlace: true);
    }

    public async Task DestroyCard(UnitParams unit, Actor side)
    {
        await Destroy(unit, side, beforeIt: 0.25f, burning: 0.35f);
        await UpdatePosition(side);
    }

    public Task DestroyCard_sp(UnitParams unit, Actor side) => Destroy(unit, side, beforeIt: 0.6f, burning: 0);

    public async Task DeathCard(Actor side)
    {
        SoundManager.PlaySE(SE.CardMoves);
        GameUI.MaskFade(0.5f, 0.85f);
        var place = SideOf(side);
        var card = (place.IsMine ? ownPile : otherPile).TakeDeathCard();
        card.MoveTo(place.Hand, keepPlace: true);
        card.Rotation = new(0, 90, 0);
        ShowLarge(card, place, place.Large * DeathCardSize);
        await Seconds(0.85f);
    }

    /// <summary>Turns a card from the player's hand over in the middle, where it bursts.</summary>
    async Task PlayOwnCard(UnitParams unit)
    {
        var card = unit.Look().Node;
        unit.Look().Face.Position = default;
        if (DraggingUnit.DropPoint(unit) is { } point)
            card.WorldPosition = new(point, 0);
        _ = card.Move(mine.Center, useWaitTime);
        _ = card.Grow(mine.Large, 0.2f, Ease.OutCirc);
        _ = Run(() => Spin(unit, 0.3f));
        await Seconds(useWaitTime + firstWaitTime);
        if (unit.GetCardData().rarity == 4)
        {
            CutsceneAnimator.SetCutin(CutsceneName.SummonEpic, 0, unit, right: true);
            _ = Run(() => CutsceneAnimator.PlayCutscene(CutsceneName.SummonEpic));
        }
        ParticleUI.Play(UIParticle.CARD_USE_COMMON, unit);
        SoundManager.PlaySE(SE.CardMoves);
        await Seconds(secondWaitTime);
        unit.ViewCard(false);
        await Seconds(nextEffectTime);
        ParticleUI.Play(UIParticle.CARD_USE_N + Math.Clamp(unit.GetCardData().rarity, 1, 4) - 1, unit);
    }

    async Task PlayEnemyCard(UnitParams unit)
    {
        var card = unit.Look().Node;
        card.Rotation = new(0, 180, 0);
        _ = card.Move(other.Center, 0.25f, Ease.OutCirc);
        _ = card.Grow(other.Large, 0.25f, Ease.OutCirc);
        _ = card.Turn(default, 0.4f, Ease.OutSine);
        _ = Run(() => CheckCardBackFace(unit, unit.Told.Hukuhei()));
        await Seconds(0.5f);
        if (unit.IsHidden)
            unit.ViewCard(false);
        else
            _ = Run(() => LeaveToRead(unit));
        SoundManager.PlaySE(SE.CardMoves);
        await Seconds(0.1f);
    }

    /// <summary>Keeps an opponent's card readable for a while, though the battle goes on.</summary>
    async Task LeaveToRead(UnitParams unit)
    {
        leftToRead.Add(unit);
        await Seconds(SecondsToRead);
        leftToRead.Remove(unit);
        // It may have returned to the hand meanwhile.
        if (!other.Cards.Contains(unit))
            unit.ViewCard(false);
    }

    /// <summary>One full turn, half of it with the back visible.</summary>
    async Task Spin(UnitParams unit, float seconds)
    {
        var card = unit.Look().Node;
        card.Rotation = default;
        await card.Tween(0, 360, seconds, turn =>
        {
            card.Rotation = new(0, turn, 0);
            if (unit.Look().Face.Active != turn is < 90 or > 270)
                unit.SetCardBackFace(turn is >= 90 and <= 270);
        }, Ease.OutSine);
        card.Rotation = default;
    }

    async Task Destroy(UnitParams unit, Actor side, float beforeIt, float burning)
    {
        SoundManager.PlaySE(SE.CardMoves);
        var place = SideOf(side);
        var card = unit.Look().Node;
        card.MoveTo(place.Hand, keepPlace: true);
        card.Active = true;
        ShowLarge(unit.Look().Node, place);
        if (place.IsMine)
            _ = Run(() => CheckCardBackFace(unit, false));
        await Seconds(beforeIt);
        SoundManager.PlaySE(SE.UnitFalls);
        ParticleUI.Play(UIParticle.DESTROY_CARD, unit);
        await Seconds(burning);
        Leave(unit, place, place.Trash);
        card.Active = false;
        await Seconds(0.25f);
    }

    static void ShowLarge(Node card, CardSide place, float? scale = null)
    {
        card.Move(place.Center, 0.25f, Ease.OutCirc);
        card.Turn(default, 0.4f, Ease.OutCirc);
        card.Grow(scale ?? place.Large, 0.25f, Ease.OutCirc);
    }

    void Take(UnitParams unit, CardSide place)
    {
        var card = unit.Look().Node;
        card.MoveTo(place.Hand, keepPlace: true);
        card.Active = true;
        LeaveOther(unit, place);
        if (!place.Cards.Contains(unit))
            place.Cards.Add(unit);
    }

    void Leave(UnitParams unit, CardSide place, Node next)
    {
        place.Cards.Remove(unit);
        LeaveOther(unit, place);
        unit.Look().Node.MoveTo(next, keepPlace: true);
    }

    /// <summary>Closes the gap in the other hand after a card has changed sides.</summary>
    void LeaveOther(UnitParams unit, CardSide place)
    {
        var hand = place.IsMine ? other : mine;
        if (hand.Cards.Remove(unit))
            LayOut(hand);
    }
}
