namespace Morvesk;

/// <summary>Clicks when it is pressed, and again and again while it is held.</summary>
public sealed class CustomButtonRepeatEvent(Node node) : ElementEvents(node), IPressHandler, ITouchEnterHandler
{
    const double Delay = 0.5, Interval = 0.1;

    double nextTime;
    bool isPressed;

    public void OnPress(Pointer pointer)
    {
        if (!IsInteractable)
            return;
        nextTime = Stage.Clock.Now + Delay;
        isPressed = true;
        Click();
    }

    public void OnPressEnd(Pointer pointer) => isPressed = false;

    public void OnTouchEnter(Pointer pointer) { }

    public void OnTouchExit(Pointer pointer) => isPressed = false;

    protected override void OnUpdate()
    {
        isPressed &= IsInteractable;
        if (!isPressed || Stage.Clock.Now <= nextTime)
            return;
        nextTime += Interval;
        Click();
    }
}
