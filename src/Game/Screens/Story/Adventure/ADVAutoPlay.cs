namespace Morvesk;

/// <summary>The little lamp on the button by which lines follow each other without a tap.</summary>
sealed class ADVAutoPlay : GameComponent
{
    readonly Image autoBtn, manualBtn;
    Tween? blinking;

    public ADVAutoPlay(Node place) : base(place)
    {
        manualBtn = place.Picture("page-dot", 22, 22);
        autoBtn = place.Picture("glow-lamp", 58, 58);
    }

    /// <summary>Shows what the player has chosen.</summary>
    public void ChangeView()
    {
        var isOn = LocalStore.GetAutoMessage();
        blinking?.Kill();
        (autoBtn.Enabled, manualBtn.Enabled) = (isOn, !isOn);
        autoBtn.SetAlpha(1);
        blinking = isOn ? autoBtn.Fade(0.5f, 1).Swing() : null;
    }
}
