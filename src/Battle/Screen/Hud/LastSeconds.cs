namespace Morvesk;

/// <summary>The effects on the turn button in the last seconds: an hourglass rolls faster and faster, and the gold turns dark red.</summary>
sealed class LastSeconds : GameComponent
{
    /// <summary>The hourglass's top speed, acceleration and braking, in degrees and seconds.</summary>
    const float Fastest = 1800, Acceleration = 360, Braking = 1800;

    const float DarkBegins = 5, DarkIsFull = 2.5f, Size = 54, Sign = 38;

    readonly PushButton button;
    readonly Group dark;
    readonly Node hourglass;
    float speed;

    /// <param name="place">The button's parent, where the hourglass slows to a stop once the button has gone.</param>
    public LastSeconds(Node place, PushButton button) : base(place)
    {
        this.button = button;
        var (width, height) = (button.Node.Size.X, button.Node.Size.Y);
        // Behind the label, which stays readable.
        var cloth = button.Node.Picture($"button-red@{width:0}x{height:0}", width, height);
        cloth.Node.Index = 0;
        dark = new(cloth.Node) { Opacity = 0 };
        hourglass = place.Picture($"round-dark@{Size:0}x{Size:0}", Size, Size).Node;
        hourglass.Position = new(-width / 2 + 4, height / 2 - 4);
        hourglass.Icon("timer", Sign);
        hourglass.Active = false;
    }

    /// <param name="left">The seconds left.</param>
    public void Darken(float left)
    {
        dark.Opacity = Math.Clamp((DarkBegins - left) / DarkIsFull, 0, 1);
        button.Style = dark.Opacity > 0.5f ? ButtonStyle.Red : ButtonStyle.Gold;
    }

    /// <summary>Rolls the hourglass for one frame.</summary>
    public void Roll()
    {
        hourglass.Active = true;
        speed = MathF.Min(Fastest, speed + Acceleration * Stage.Clock.Delta);
        Turn();
    }

    /// <summary>Slows down to a stop.</summary>
    public async Task Stop()
    {
        while (speed > 0)
        {
            speed -= Braking * Stage.Clock.Delta;
            Turn();
            await NextFrame;
        }
        speed = 0;
        hourglass.Active = false;
        hourglass.Rotation = default;
    }

    void Turn() => hourglass.Rotation = new(0, 0, (hourglass.Rotation.Z - speed * Stage.Clock.Delta) % 360);
}
