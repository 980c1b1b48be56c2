namespace Morvesk;

/// <summary>The sign of a formation, and its name on silk.</summary>
sealed class FormationScene : Cutscene
{
    const float Height = 110;

    readonly Image veil;
    readonly Node sign, silk, rays;

    public FormationScene(Node shows) : base(shows)
    {
        veil = Veil();
        rays = Node.Picture("rays", 700, 700).Node;
        Images[0] = Node.Picture(220, 220);
        sign = Images[0].Node;
        silk = Node.Place(560, 110, "Silk");
        Texts[0] = silk.Covered("ribbon-red", Ground.Kind.Lacquer).Title().Within(430);
        Texts[0].Node.Position = new(0, 8);
    }

    protected override Sequence Play()
    {
        veil.SetAlpha(0.55f);
        (rays.Position, rays.Scale) = (new(0, Height), new(0));
        (sign.Position, sign.Scale) = (new(0, Height), new(2.4f));
        (silk.Position, silk.Scale) = (new(0, -60), new(0, 1, 1));
        return this.Sequence()
            .At(0, sign.Grow(1, 0.22f, Ease.InQuad))
            .At(0.2f, rays.Grow(1, 0.4f, Ease.OutCubic)).With(rays.Spin(new(0, 0, 25), 1.2f)).With(silk.GrowX(1, 0.3f, Ease.OutBack));
    }
}
