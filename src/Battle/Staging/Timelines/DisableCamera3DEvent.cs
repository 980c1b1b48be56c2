namespace Morvesk;

/// <summary>Hides the board while a cut-scene plays over it.</summary>
sealed class DisableCamera3DEvent(Stage stage) : TimelineItem
{
    public override void Fire() => stage.Get<CutsceneManager>().camera3d?.Hide();
}
