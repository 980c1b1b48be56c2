namespace Morvesk;

/// <summary>What the taken missions have brought.</summary>
public sealed class SceneHomeMissionConfirm : SceneBase
{
    readonly ReceiptResultItem missionResult;

    public SceneHomeMissionConfirm(Node node) : base(node) => missionResult = new(Window(""), "MISSION_RECEIPT_TITLE", "MISSION_RECEIPT_MESSAGE");

    protected override Task BeforeInitializeScreen() => missionResult.ItemInit();

    protected override void InitializeScreen() => Run(missionResult.Show);

    public override Task OnPointerClick(Node element)
    {
        if (element.Name is "Button_Accept" or "Button_Close" or "Button_Back")
        {
            SoundManager.PlaySE(SE.TurnPage);
            SceneManager.RemoveScene(SceneID);
        }
        return Task.CompletedTask;
    }
}
