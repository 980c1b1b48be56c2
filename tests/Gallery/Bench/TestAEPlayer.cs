using R3;

namespace Morvesk.Gallery;

/// <summary>Plays several animations together, and holds them at any time.</summary>
sealed class TestAEPlayer : Component
{
    readonly AEPlayer[] players;
    readonly Slider slider;

    public TestAEPlayer(Node page, params AEPlayer[] players) : base(page)
    {
        this.players = players;
        var footer = page.Bottom(92).Row();
        slider = footer.Slider(width: 360);
        slider.Value.Skip(1).Subscribe(OnSlider).DisposeWith(this);
        footer.DarkButton("Button_Play", "Play", "play", OnClick, width: 180);
        OnClick();
    }

    public void OnClick()
    {
        slider.Max = players[0].GetPlayTime();
        foreach (var player in players)
        {
            player.SetTime(0);
            player.Play();
        }
    }

    public void OnSlider(float time)
    {
        foreach (var player in players)
            player.SetTime(time);
    }
}
