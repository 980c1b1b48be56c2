namespace Morvesk;

/// <summary>What taken rewards have brought.</summary>
public abstract class ReceiptScreen : SceneBase
{
    readonly ReceiptResultItem result;
    readonly int closing;

    /// <param name="titleid">Text ids of the heading and of what stands below it.</param>
    /// <param name="closing">The sound with which it goes.</param>
    protected ReceiptScreen(Node node, string titleid, string messageid, int closing) : base(node) =>
        (result, this.closing) = (new(Window(""), titleid, messageid, Accept), closing);

    protected override Task BeforeInitializeScreen() => result.ItemInit();

    protected override void InitializeScreen() => Run(result.Show);

    public override Task OnBack()
    {
        Accept();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(closing);
        SceneManager.RemoveScene(SceneID);
    }
}
