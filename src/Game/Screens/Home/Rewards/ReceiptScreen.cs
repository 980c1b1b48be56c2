namespace Morvesk;

/// <summary>Shows the rewards just taken.</summary>
public abstract class ReceiptScreen : SceneBase
{
    readonly ReceiptResultItem result;
    readonly int closing;

    /// <param name="titleid">Text ids of the heading and the text below it.</param>
    /// <param name="closing">The sound when it closes.</param>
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
