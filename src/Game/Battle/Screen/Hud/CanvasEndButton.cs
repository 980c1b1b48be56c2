using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The button that ends a turn, and whose turn it is.</summary>
sealed class CanvasEndButton : BattlePart, ICanvasEndButton
{
    readonly TurnBoard board;
    readonly PushButton button;
    readonly Node rtturnendcircle;

    public CanvasEndButton(Node node) : base(node)
    {
        Stage.Put<ICanvasEndButton>(this);
        Stage.Put(this);
        board = new(GameUI.uiSp);
        var place = GameUI.uiTE.Place(156, 92, "TurnEnd");
        place.Position = new(232, -314);
        rtturnendcircle = place.BreathingGlow(192, 128);
        rtturnendcircle.Active = false;
        button = place.GoldButton("Button_TurnEnd", "End turn", width: 156);
        button.Node.Active = false;
    }

    public void ViewTurnEnd(bool on, Actor side)
    {
        if (on)
            board.SetTurn(side);
        if (side != BattleData.myActor)
            return;
        button.Node.Active = on;
        ViewPushTurnEnd(false);
    }

    public void ViewPushTurnEnd(bool on) => rtturnendcircle.Active = on && button.Node.Active;

    public void ActiveRayTurnEndButton(bool active) => button.Interactable = active;

    public void ResetTurnEndLimit() => board.HideTime();

    public void UpdateTurnLimitFill(float left) => board.SetTime(left / GameManager.TURN_TIME_SEC);

    public void UpdateTurnLimitShake(float left)
    {
    }

    public void Thunder()
    {
    }

    public async Task ForceTurnEnd() => await Seconds(0.68f);
}
