namespace Morvesk;

/// <summary>What the taken presents have brought.</summary>
public sealed class SceneHomePresentConfirm : SceneBase
{
    readonly ReceiptResultItem presentResult;

    public SceneHomePresentConfirm(Node node) : base(node) => presentResult = new(Window(""), "PRESENT_RECEIPT_TITLE", "PRESENT_RECEIPT_MESSAGE");

    protected override Task BeforeInitializeScreen() => presentResult.ItemInit();

    protected override void InitializeScreen() => Run(presentResult.Show);

    public override Task OnPointerClick(Node element)
    {
        if (element.Name is "Button_Accept" or "Button_Close" or "Button_Back")
        {
            SoundManager.PlaySE(SE.Cancel);
            SceneManager.RemoveScene(SceneID);
        }
        return Task.CompletedTask;
    }
}
