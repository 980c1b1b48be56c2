namespace Morvesk;

/// <summary>The battlefield behind the two leaders in the opening. It is shown for as long as they are.</summary>
sealed class FieldScene : Cutscene
{
    public FieldScene(Node parent) : base(parent) => Images[0] = Node.Picture(WindowArea.MaxCanvasSize.X, WindowArea.MaxCanvasSize.Y);

    public override async Task FadeOut()
    {
        await base.FadeOut();
        if (!IsPlaying)
            Images[0].Sprite = null;
    }

    protected override Sequence Play()
    {
        var field = Images[0].Node;
        field.Scale = new(1.12f);
        return this.Sequence().Then(field.ScaleTo(1, 5, Ease.OutSine));
    }
}
