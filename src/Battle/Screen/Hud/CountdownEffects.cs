namespace Morvesk;

/// <summary>The effects on the turn button in the last seconds: an hourglass rolls faster and faster, and the gold turns dark red.</summary>
sealed class CountdownEffects : GameComponent
{
    /// <summary>The hourglass's top speed, acceleration and braking, in degrees and seconds.</summary>
    const float MaxSpeed = 1800, Acceleration = 360, Braking = 1800;

    const float DarkStart = 5, DarkenSeconds = 2.5f, Size = 54, IconSize = 38;

    readonly PushButton button;
    readonly Group overlay;
    readonly Node hourglass;
    float speed;

    /// <param name="parent">The button's parent, where the hourglass slows to a stop once the button has gone.</param>
    public CountdownEffects(Node parent, PushButton button) : base(parent)
    {
        this.button = button;
        var (width, height) = (button.Node.Size.X, button.Node.Size.Y);
        // Behind the label, which stays readable.
        var picture = button.Node.Picture($"button-red@{width:0}x{height:0}", width, height);
        picture.Node.Index = 0;
        overlay = new(picture.Node) { Opacity = 0 };
        hourglass = parent.Picture($"round-dark@{Size:0}x{Size:0}", Size, Size).Node;
        hourglass.Position = new(-width / 2 + 4, height / 2 - 4);
        hourglass.Icon("timer", IconSize);
        hourglass.Active = false;
    }

    /// <param name="left">The seconds left.</param>
    public void UpdateButtonColour(float left)
    {
        overlay.Opacity = Math.Clamp((DarkStart - left) / DarkenSeconds, 0, 1);
        button.Style = overlay.Opacity > 0.5f ? ButtonStyle.Red : ButtonStyle.Gold;
    }

    /// <summary>Rolls the hourglass for one frame.</summary>
    public void StepHourglass()
    {
        hourglass.Active = true;
        speed = MathF.Min(MaxSpeed, speed + Acceleration * Stage.Clock.Delta);
        Rotate();
    }

    /// <summary>Slows down to a stop.</summary>
    public async Task Stop()
    {
        while (speed > 0)
        {
            speed -= Braking * Stage.Clock.Delta;
            Rotate();
            await NextFrame;
        }
        speed = 0;
        hourglass.Active = false;
        hourglass.Rotation = default;
    }

    void Rotate() => hourglass.Rotation = new(0, 0, (hourglass.Rotation.Z - speed * Stage.Clock.Delta) % 360);
}
