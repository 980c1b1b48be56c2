using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CanvasCardUI : BattlePart, ICanvasCardUI
{
    public CanvasCardUI(Node node) : base(node)
    {
        Stage.Put<ICanvasCardUI>(this);
        Stage.Put(this);
    }

    public float UnitSetWaitTime => default;

    public Task AddUnit(UnitParams unit, Actor side, int rarity) => Task.CompletedTask;

    public Task Add1st(UnitParams unit) => Task.CompletedTask;

    public Task AddEnemy1st(UnitParams unit) => Task.CompletedTask;

    public Task RemoveUnit(UnitParams unit, Actor side, bool summon) => Task.CompletedTask;

    public Task RemoveUnit_First(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task RemoveUnit_NoEffect(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task ReturnUnit(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task ReturnDeckUnit(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task ReturnDeckUnit(UnitParams unit, Actor side, float seconds) => Task.CompletedTask;

    public Task DestroyCard(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task DestroyCard_sp(UnitParams unit, Actor side) => Task.CompletedTask;

    public Task DeathCard(Actor side) => Task.CompletedTask;

    public Task UpdatePosition(Actor side) => Task.CompletedTask;

    public Task SelectPosition(Actor side, UnitParams unit) => Task.CompletedTask;

    public Task CheckCardBackFace(UnitParams unit, bool back) => Task.CompletedTask;

    public void ChangeParent(params UnitParams[] units)
    {
    }

    public void SetField(UnitParams unit, Actor side)
    {
    }

    public void UpdateDeck(Actor side, IReadOnlyList<UnitParams> units)
    {
    }

    public void DeckDrawScale(bool player)
    {
    }

    public void TurnChange(Actor side)
    {
    }

    public void ResetCardScale(Actor side)
    {
    }

    public void ResetHandScale()
    {
    }
}
