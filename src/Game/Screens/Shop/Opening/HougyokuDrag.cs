using System.Numerics;

namespace Morvesk;

/// <summary>The orb that starts the opening. The player drags it up; released high enough, it flies on by itself.</summary>
sealed class HougyokuDrag : GameComponent, IDragHandler, IClickHandler
{
    /// <summary>How many units the orb must be dragged up to fly on.</summary>
    const float swipeY = 30;

    const float Size = 168, MaxHeight = 330;

    static readonly ParticleSettings Tail = new()
    {
        Count = 3, Area = new(34, 34), Life = (0.4f, 0.8f), Speed = (10, 60), Acceleration = new(0, -90), Sizes = [26, 0], IsAdditive = true, IsTrail = true,
        Colors = [Color.Hex(0xFFE0A0), Color.Hex(0xFF9030)],
    };

    readonly Vector2 startPos;
    readonly Vector2 goalPos;
    readonly Node orb;
    readonly Image glow;
    readonly TaskCompletionSource launched = new(), arrived = new();
    Particles? tail;
    bool isSet = true;

    /// <param name="startPos">On its stand.</param>
    /// <param name="goalPos">In the hub of the wheel.</param>
    public HougyokuDrag(Node stage, Vector2 startPos, Vector2 goalPos) : base(new("Orb", stage) { Size = new(420, 420), Position = startPos })
    {
        (this.startPos, this.goalPos) = (startPos, goalPos);
        _ = new HitArea(Node);
        orb = new("Ball", stage) { Size = new(Size), Position = startPos, Scale = default };
        glow = orb.Picture("glow-lamp", Size * 3, Size * 3);
        glow.SetAlpha(0.3f);
        orb.Picture("pack-orb", Size, Size);
        orb.Hide();
    }

    /// <summary>Completes when the player releases the orb high enough.</summary>
    public Task Launched => launched.Task;

    /// <summary>Completes when the orb reaches the hub.</summary>
    public Task Arrived => arrived.Task;

    public async Task PlayAppearAnimation()
    {
        if (await Stage.Assets.Load<Sprite>("", "fx-spark") is { } spark)
            tail = new(orb, Tail with { Sprite = spark });
        SoundManager.PlaySE(SE.PackShine);
        orb.Show();
        await orb.ScaleTo(1, 0.4f, Ease.OutBack);
        isSet = false;
    }

    /// <summary>A tap makes it hop, as a hint to drag it up.</summary>
    public void OnClick(Pointer pointer)
    {
        // A short drag also ends in a click.
        if (isSet || pointer.IsDragging)
            return;
        SoundManager.PlaySE(SE.Touch);
        orb.Sequence().Then(orb.MoveY(startPos.Y + 46, 0.14f, Ease.OutQuad)).Then(orb.MoveY(startPos.Y, 0.3f, Ease.OutBounce));
    }

    public void OnDrag(Pointer pointer)
    {
        if (isSet)
            return;
        var offset = pointer.Point - pointer.PressPoint;
        var up = Math.Clamp(offset.Y, 0, MaxHeight);
        orb.Position = startPos + new Vector2(Math.Clamp(offset.X, -60, 60) * (1 - up / MaxHeight), up);
        glow.SetAlpha(0.3f + 0.7f * up / MaxHeight);
        tail?.Emit();
    }

    public void OnDragEnd(Pointer pointer)
    {
        if (isSet)
            return;
        if ((pointer.Point - pointer.PressPoint).Y >= swipeY)
            Run(PlaySwipeAnimation);
        else
            orb.Move(startPos, 0.35f, Ease.OutBounce);
    }

    async Task PlaySwipeAnimation()
    {
        isSet = true;
        launched.TrySetResult();
        Node.Hide();
        var flight = orb.Move(goalPos, 0.4f, Ease.InCubic);
        _ = orb.ScaleTo(0.8f, 0.4f);
        _ = glow.Fade(1, 0.3f);
        while (!orb.IsGone && Vector2.Distance(orb.Position, goalPos) > 2)
        {
            tail?.Emit();
            await NextFrame;
        }
        await flight;
        SoundManager.PlaySE(SE.Shield);
        arrived.TrySetResult();
    }
}
