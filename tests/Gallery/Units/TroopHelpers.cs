namespace Morvesk.Gallery;

/// <summary>Goes round a troop. Figures are flat, so it is they who turn.</summary>
sealed class CameraRotate(ModelViewer looktarget) : Component(looktarget.Node)
{
    const float DegreesPerSecond = 20;

    float angle;

    protected override void OnUpdate() => looktarget.SetUnitTransform(angle += DegreesPerSecond * Stage.Clock.Delta, 1);
}

/// <summary>Writes the name of something below it.</summary>
sealed class LabelView : Component
{
    public LabelView(Node parent, Node labelParent) : base(parent)
    {
        var label = labelParent.Label(parent.Name, 18);
        label.Node.Position = parent.Position;
    }
}

/// <summary>Shows a part of a test, or hides it.</summary>
sealed class TestManager(Node targetCanvas) : Component(targetCanvas.Parent!)
{
    public void ChangeCanvsActive() => targetCanvas.Active = !targetCanvas.Active;
}
