namespace Morvesk;

/// <summary>Before a formation, its general calls the troops.</summary>
sealed class FormationCallScene : Cutscene
{
    readonly Node strip, balloon;
    readonly Image veil;

    public FormationCallScene(Node parent) : base(parent)
    {
        veil = CreateBoardVeil();
        strip = Node.Box(760, 214, "Strip");
        strip.Angle = 5;
        Cutins[0] = new StripCutin(strip);
        balloon = Node.Box(500, 130, "Speech");
        balloon.Position = new(60, 262);
        Texts[0] = balloon.Panel("balloon", Ground.Kind.Parchment).Paragraph("", 420);
        Texts[0].Node.Position = new(0, 12);
    }

    protected override Sequence Play()
    {
        veil.SetAlpha(0);
        strip.Position = new(-760, 90);
        (balloon.Active, balloon.Scale) = (Texts[0].Value.Length > 0, new(0));
        return this.Sequence()
            .At(0, veil.Fade(0.55f, 0.2f))
            .At(0, strip.MoveX(-10, 0.24f, Ease.OutCubic))
            .At(0.2f, balloon.ScaleTo(1, 0.2f, Ease.OutBack))
            .At(0.24f, strip.MoveX(10, 0.7f, Ease.Linear));
    }
}
