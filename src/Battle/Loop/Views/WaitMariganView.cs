namespace Morvesk;

sealed class WaitMariganView : BattlePart, IWaitMariganView
{
    /// <summary>Seconds before the notice appears. Most opponents are ready by then.</summary>
    const float Patience = 0.5f;

    readonly Node waitCanvas;
    bool viewFlag;

    public WaitMariganView(Node node) : base(node)
    {
        Stage.Put<IWaitMariganView>(this);
        Stage.Put(this);
        waitCanvas = new Node("WaitMarigan", node) { Active = false, Position = new(0, 40) };
        waitCanvas.Place(520, 92, "Words").Board().Label(Game("WAIT_OPPONENT")).Within(440);
        _ = new WaitingSign(waitCanvas);
    }

    public void UpdateWaitMarigan(bool flag)
    {
        viewFlag = flag;
        if (flag)
            _ = Run(ShowIfItLasts);
        else
            waitCanvas.Active = false;
    }

    async Task ShowIfItLasts()
    {
        await Seconds(Patience);
        waitCanvas.Active = viewFlag;
    }
}
