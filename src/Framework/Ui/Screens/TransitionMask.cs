using System.Numerics;

namespace Morvesk;

/// <summary>The curtain that falls before one stack of screens and rises before the next. Tips hang on it.</summary>
sealed class TransitionMask : Cover
{
    const float FallTime = 0.3f, RiseTime = 0.5f;

    readonly Image curtain;
    readonly LoadingTips tips;
    Routine? rise;
    Tween? move;
    bool isLoading;

    public TransitionMask(Node parent) : base(parent, "SceneMask", DrawingOrder.TransitionMask)
    {
        // The curtain is not part of the mask, since it still rises when the player may go on.
        var curtainNode = new Node("Curtain", parent) { Size = WindowArea.MaxCanvasSize };
        _ = new Canvas(curtainNode) { Order = DrawingOrder.TransitionMask - 1 };
        curtain = new(curtainNode) { TakesInput = false };
        curtain.Load("", "curtain");
        curtainNode.Hide();
        tips = new(Node);
    }

    /// <summary>Covers the old screen, and ends when the new one may be loaded behind the curtain.</summary>
    public async Task LowerCurtain(string next, string last)
    {
        tips.UpdateEnabled(next);
        // On the way into a battle, the curtain of the tips screen stays.
        if (next == SceneName.SceneGame)
            return;

        tips.Hide();
        var isBlack = next == SceneName.SceneBoot || (next == SceneName.SceneTitle && last == SceneName.SceneBoot);
        // A change to the same screen needs no curtain.
        var needsCurtain = isBlack || next != last;
        Show(needsCurtain ? 1 : 0);
        Stop();
        isLoading = next == SceneName.SceneLoading;
        var wasOpen = !curtain.Node.Active;
        curtain.Node.Active = needsCurtain;
        (curtain.Tint, curtain.Node.Position) = (isBlack ? Color.Black : Color.White, Vector2.Zero);
        if (wasOpen)
            AnimateFall();
        if (needsCurtain && !isBlack)
            await tips.Show();
    }

    /// <summary>Shows the new screen, and lets the player go on. A black curtain fades instead of rising.</summary>
    public override void FadeOut()
    {
        base.FadeOut();
        rise = Run(async () =>
        {
            // Most logins need no question, and then the curtain can stay down until the next screen.
            if (isLoading)
                await Until(Stage.Instance<DialogManager>().isOpenDialog);
            if (await (move = curtain.Tint == Color.Black
                ? curtain.Fade(0, RiseTime)
                : curtain.Node.MoveY(WindowArea.MaxCanvasSize.Y, RiseTime, Ease.InOutSine)))
                curtain.Node.Hide();
        });
    }

    /// <summary>Covers everything at once, and then only sinks by the part that hangs beyond the canvas.</summary>
    void AnimateFall()
    {
        curtain.Node.Position = new(0, (WindowArea.MaxCanvasSize.Y - Stage.Window.Canvas.Height) / 2);
        move = curtain.Node.MoveY(0, FallTime, Ease.OutCubic);
    }

    void Stop()
    {
        rise?.Stop();
        move?.Kill();
    }
}
