using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn.</summary>
sealed class CanvasEndButton : BattlePart, ICanvasEndButton
{
    readonly PushButton button;

    public CanvasEndButton(Node node) : base(node)
    {
        Stage.Put<ICanvasEndButton>(this);
        Stage.Put(this);
        button = node.GoldButton("Button_TurnEnd", "End turn", width: 168);
        button.Node.Position = new(232, -314);
        button.Node.Active = false;
    }

    public void ViewTurnEnd(bool on, Actor side) => button.Node.Active = on && side == BattleData.myActor;

    public void ViewPushTurnEnd(bool on)
    {
    }

    public void ActiveRayTurnEndButton(bool active) => button.Interactable = active;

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

    public async Task ForceTurnEnd() => await Seconds(0.68f);
}
