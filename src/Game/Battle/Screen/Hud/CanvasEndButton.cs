using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CanvasEndButton : BattlePart, ICanvasEndButton
{
    public CanvasEndButton(Node node) : base(node)
    {
        Stage.Put<ICanvasEndButton>(this);
        Stage.Put(this);
    }

    public void ViewTurnEnd(bool on, Actor side)
    {
    }

    public void ViewPushTurnEnd(bool on)
    {
    }

    public void ActiveRayTurnEndButton(bool active)
    {
    }

    public void ResetTurnEndLimit()
    {
    }

    public void UpdateTurnLimitFill(float left)
    {
    }

    public void UpdateTurnLimitShake(float left)
    {
    }

    public void Thunder()
    {
    }

    public Task ForceTurnEnd() => Task.CompletedTask;
}
