namespace Morvesk;

sealed class WaitMariganView : BattlePart, IWaitMariganView
{
    /// <summary>Seconds before the notice appears. Most opponents are ready by then.</summary>
    const float ShowDelay = 0.5f;

    readonly Node waitCanvas;
    bool viewFlag;

    public WaitMariganView(Node node) : base(node)
    {
        Stage.Register<IWaitMariganView>(this);
        Stage.Register(this);
        waitCanvas = new Node("WaitMarigan", node) { Active = false, Position = new(0, 40) };
        waitCanvas.Box(520, 92, "Words").Board().Label(GetGameText("WAIT_OPPONENT")).FitWidth(440);
        _ = new LoadingIndicator(waitCanvas);
    }

    public void UpdateWaitMarigan(bool flag)
    {
        viewFlag = flag;
        if (flag)
            _ = Run(ShowAfterDelay);
        else
            waitCanvas.Active = false;
    }

    async Task ShowAfterDelay()
    {
        await Seconds(ShowDelay);
        waitCanvas.Active = viewFlag;
    }
}
