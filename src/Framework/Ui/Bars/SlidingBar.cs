using System.Numerics;

namespace Morvesk;

/// <summary>A bar that slides out over its edge of the canvas and back in.</summary>
public abstract class SlidingBar : SceneBase
{
    readonly float hiddenY;
    readonly float time;
    readonly bool hidesWhenOut;
    Tween? slide;

    /// <param name="edge">Where it hangs: <see cref="Anchor.StretchTop"/> or <see cref="Anchor.StretchBottom"/>.</param>
    /// <param name="hiddenY">The bar's y when it has slid out.</param>
    /// <param name="hidesWhenOut">Whether the bar is deactivated while it is out.</param>
    protected SlidingBar(Node node, Anchor edge, float height, float hiddenY, float time, bool hidesWhenOut) : base(node, DrawingOrder.Bar)
    {
        (this.hiddenY, this.time, this.hidesWhenOut) = (hiddenY, time, hidesWhenOut);
        rtpanel = new("Panel", node) { Anchor = edge, Pivot = new(0.5f, edge.Min.Y), SizeDelta = new(0, height) };
    }

    /// <summary>How far the bar has slid from where it rests on the canvas.</summary>
    public Vector2 CurrentOffset => rtpanel.Position;

    protected Node rtpanel { get; }

    public void Move(BarMove move)
    {
        switch (move)
        {
            case BarMove.In:
                In();
                break;
            case BarMove.Out:
                Out();
                break;
            case BarMove.SetIn:
                SetIn();
                break;
            case BarMove.SetOut:
                SetOut();
                break;
        }
    }

    /// <summary>Slides in.</summary>
    public virtual void In()
    {
        slide?.Kill();
        rtpanel.Show();
        slide = rtpanel.MoveY(0, time);
    }

    /// <summary>Slides out.</summary>
    public void Out() => Run(async () =>
    {
        slide?.Kill();
        slide = rtpanel.MoveY(hiddenY, time);
        if (await slide)
            rtpanel.Active = !hidesWhenOut;
    });

    /// <summary>Appears at once.</summary>
    public virtual void SetIn()
    {
        slide?.Kill();
        rtpanel.Show();
        rtpanel.Position = Vector2.Zero;
    }

    /// <summary>Disappears at once.</summary>
    public void SetOut()
    {
        slide?.Kill();
        rtpanel.Position = new(0, hiddenY);
        rtpanel.Active = !hidesWhenOut;
    }
}
