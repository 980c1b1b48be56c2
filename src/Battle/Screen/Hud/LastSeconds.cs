namespace Morvesk;

/// <summary>How the last seconds of a turn are seen on its button: an hourglass rolls faster and faster, and the gold turns dark red.</summary>
sealed class LastSeconds : GameComponent
{
    /// <summary>Degrees a second, and how much faster it gets in each; it slows down as if somebody held it.</summary>
    const float Fastest = 1800, Acceleration = 360, Braking = 1800;

    const float DarkBegins = 5, DarkIsFull = 2.5f, Size = 54, Sign = 38;

    readonly PushButton button;
    readonly Group dark;
    readonly Node hourglass;
    float speed;

    /// <param name="place">On which the button lies. The hourglass runs down when the button has gone.</param>
    public LastSeconds(Node place, PushButton button) : base(place)
    {
        this.button = button;
        var (width, height) = (button.Node.Size.X, button.Node.Size.Y);
        // Below the words, which stay readable.
        var cloth = button.Node.Picture($"button-red@{width:0}x{height:0}", width, height);
        cloth.Node.Index = 0;
        dark = new(cloth.Node) { Opacity = 0 };
        hourglass = place.Picture($"round-dark@{Size:0}x{Size:0}", Size, Size).Node;
        hourglass.Position = new(-width / 2 + 4, height / 2 - 4);
        hourglass.Icon("timer", Sign);
        hourglass.Active = false;
    }

    /// <param name="left">Seconds.</param>
    public void Darken(float left)
    {
        dark.Opacity = Math.Clamp((DarkBegins - left) / DarkIsFull, 0, 1);
        button.Style = dark.Opacity > 0.5f ? ButtonStyle.Red : ButtonStyle.Gold;
    }

    /// <summary>Rolls on for a frame.</summary>
    public void Roll()
    {
        hourglass.Active = true;
        speed = MathF.Min(Fastest, speed + Acceleration * Stage.Clock.Delta);
        Turn();
    }

    /// <summary>Lets it run down.</summary>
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
