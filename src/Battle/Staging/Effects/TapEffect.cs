namespace Morvesk;

/// <summary>Sparkles wherever the player touches the screen.</summary>
sealed class TapEffect(Node node) : BattlePart(node)
{
    protected override void OnUpdate()
    {
        if (Stage.Pointer.WasPressed)
            ParticleUI.Play("tap", Stage.Pointer.Point);
    }
}
