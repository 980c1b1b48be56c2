namespace Morvesk;

/// <summary>An epic card is played: the unit's face flashes across the board.</summary>
sealed class EpicScene : Cutscene
{
    const float Height = 60;

    readonly Node strip, rays;

    public EpicScene(Node parent) : base(parent)
    {
        rays = Node.Picture("rays", 900, 900).Node;
        strip = Node.Box(820, 230, "Strip");
        strip.Angle = -7;
        Cutins[0] = new StripCutin(strip);
    }

    protected override Sequence Play()
    {
        (strip.Position, strip.Scale) = (new(760, Height), new(1, 0.2f, 1));
        (rays.Position, rays.Scale, rays.Angle) = (new(0, Height), new(0), 0);
        return this.Sequence()
            .At(0, strip.MoveX(20, 0.14f, Ease.OutCubic)).With(strip.ScaleY(1, 0.14f, Ease.OutBack))
            .At(0.1f, rays.ScaleTo(1.2f, 0.5f, Ease.OutCubic)).With(rays.Spin(new(0, 0, 40), 0.5f))
            .At(0.14f, strip.MoveX(-20, 0.34f, Ease.Linear))
            .At(0.48f, strip.MoveX(-800, 0.12f, Ease.InCubic));
    }
}
