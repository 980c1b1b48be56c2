namespace Morvesk;

/// <summary>Clicks when it is pressed, and again and again while it is held.</summary>
public sealed class CustomButtonRepeatEvent(Node node) : ElementEvents(node), IPress, IEnter
{
    const double Delay = 0.5, Pace = 0.1;

    double nexttime;
    bool ispress;

    public void OnPress(Pointer pointer)
    {
        if (!IsInteractable)
            return;
        nexttime = Stage.Clock.Now + Delay;
        ispress = true;
        Click();
    }

    public void OnRelease(Pointer pointer) => ispress = false;

    public void OnEnter(Pointer pointer) { }

    public void OnExit(Pointer pointer) => ispress = false;

    protected override void OnUpdate()
    {
        ispress &= IsInteractable;
        if (!ispress || Stage.Clock.Now <= nexttime)
            return;
        nexttime += Pace;
        Click();
    }
}
