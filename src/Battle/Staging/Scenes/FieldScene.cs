namespace Morvesk;

/// <summary>The battlefield behind the two leaders in the opening. It is shown for as long as they are.</summary>
sealed class FieldScene : Cutscene
{
    public FieldScene(Node shows) : base(shows) => Images[0] = Node.Picture(WindowArea.LargestCanvas.X, WindowArea.LargestCanvas.Y);

    public override async Task Leave()
    {
        await base.Leave();
        if (!IsPlaying)
            Images[0].Sprite = null;
    }

    protected override Sequence Play()
    {
        var field = Images[0].Node;
        field.Scale = new(1.12f);
        return this.Sequence().Then(field.Grow(1, 5, Ease.OutSine));
    }
}
