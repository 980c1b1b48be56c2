using System.Numerics;

namespace Morvesk;

/// <summary>The curtain that falls before one stack of screens and rises before the next. Tips hang on it.</summary>
sealed class ChangeMask : Cover
{
    const float RiseTime = 0.5f;

    readonly Image curtain;
    readonly LoadingTips tips;
    Tween? rise;

    public ChangeMask(Node parent) : base(parent, "SceneMask", DrawingOrder.ChangeMask)
    {
        // It hangs beside the mask, since it still rises when the player may go on.
        var place = new Node("Curtain", parent) { Size = WindowArea.LargestCanvas };
        _ = new Canvas(place) { Order = DrawingOrder.ChangeMask - 1 };
        curtain = new(place) { TakesInput = false };
        curtain.Load("", "curtain");
        place.Hide();
        tips = new(Node);
    }

    /// <summary>Ends when the new screen may be loaded behind it.</summary>
    public async Task Fall(string next, string last)
    {
        tips.Follow(next);
        // Into a battle the curtain of the tips screen goes on.
        if (next == SceneName.SceneGame)
            return;

        tips.Hide();
        var isBlack = next == SceneName.SceneBoot || (next == SceneName.SceneTitle && last == SceneName.SceneBoot);
        // The same screen again changes without a show.
        var isSeen = isBlack || next != last;
        Raise(isSeen ? 1 : 0);
        rise?.Kill();
        curtain.Node.Active = isSeen;
        (curtain.Tint, curtain.Node.Position) = (isBlack ? Color.Black : Color.White, Vector2.Zero);
        if (isSeen && !isBlack)
            await tips.Show();
    }

    /// <summary>Shows the new screen, and lets the player go on. The dark only fades.</summary>
    public override void FadeOut()
    {
        base.FadeOut();
        Run(Rise);
    }

    async Task Rise()
    {
        rise?.Kill();
        rise = curtain.Tint == Color.Black
            ? curtain.Fade(0, RiseTime)
            : curtain.Node.MoveY(WindowArea.LargestCanvas.Y, RiseTime, Ease.InOutSine);
        if (await rise)
            curtain.Node.Hide();
    }
}
