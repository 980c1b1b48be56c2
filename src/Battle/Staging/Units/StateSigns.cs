using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>The icons of a unit's states beside its head. They fade in and out one after another, in step for all units.</summary>
sealed class StateSigns : GameComponent
{
    /// <summary>Seconds in which an icon fades out, or back in.</summary>
    const float FadeSeconds = 1;

    const float Size = 38, RiseHeight = 55;

    readonly Image icon, text;
    Sequence? rising;
    string[] icons = [];
    string shown = "";

    public StateSigns(Node parent) : base(new Node("States", parent))
    {
        icon = Node.Picture(Size, Size);
        icon.Node.Position = new(45, 48);
        text = Node.Picture(150, 40);
        Clear();
    }

    public void Show(IEnumerable<AbilityContents> states)
    {
        icons = [.. states.Where(state => state.visible == 1 && state.icon.Length > 0).Select(state => state.icon).Distinct()];
        icon.Node.Active = icons.Length > 0;
        if (icons.Length == 0)
            icon.Tint = Color.Clear; // invisible until it has its next picture
    }

    public void Clear()
    {
        Show([]);
        text.Node.Active = false;
    }

    public void ShowText(AbilityContents state)
    {
        rising?.Kill(); // stops the name of another state
        text.Show(state.AssetBundleStateIcon(), state.state_text);
        text.Node.Active = true;
        (text.Tint, text.Node.Position) = (Color.White, new(0, 52));
        rising = Node.Sequence().Then(text.Node.MoveY(52 + RiseHeight, 0.5f)).Then(text.Fade(0, 0.4f, Ease.InQuad)).Call(() => text.Node.Active = false);
    }

    protected override void OnUpdate()
    {
        if (icons.Length == 0)
            return;
        var time = Stage.Clock.Now / FadeSeconds;
        var phase = (long)time;
        var fraction = (float)(time - phase);
        // Change the icon while it is invisible.
        var next = icons[(int)((phase + 1) / 2 % icons.Length)];
        icon.Tint = Color.White with { A = 1 - Ease.InCubic.At(phase % 2 == 0 ? fraction : 1 - fraction) };
        if (next == shown)
            return;
        shown = next;
        icon.Show("state-icon@v1", next);
    }
}
