namespace Morvesk;

/// <summary>The small lamp on the auto-play button.</summary>
sealed class ADVAutoPlay : GameComponent
{
    readonly Image autoBtn, manualBtn;
    Tween? blinking;

    public ADVAutoPlay(Node parent) : base(parent)
    {
        manualBtn = parent.Picture("page-dot", 22, 22);
        autoBtn = parent.Picture("glow-lamp", 58, 58);
    }

    /// <summary>Shows whether auto-play is on.</summary>
    public void ChangeView()
    {
        var isOn = LocalStore.GetAutoMessage();
        blinking?.Kill();
        (autoBtn.Enabled, manualBtn.Enabled) = (isOn, !isOn);
        autoBtn.SetAlpha(1);
        blinking = isOn ? autoBtn.Fade(0.5f, 1).PingPong() : null;
    }
}
