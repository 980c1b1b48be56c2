namespace Morvesk;

/// <summary>Shows the rewards just taken.</summary>
public abstract class ReceiptScreen : SceneBase
{
    readonly ReceiptResultItem result;
    readonly int closeSound;

    /// <param name="titleid">Text ids of the heading and the text below it.</param>
    /// <param name="closeSound">The sound when it closes.</param>
    protected ReceiptScreen(Node node, string titleid, string messageid, int closeSound) : base(node) =>
        (result, this.closeSound) = (new(Window(""), titleid, messageid, Accept), closeSound);

    protected override Task BeforeInitializeScreen() => result.ItemInit();

    protected override void InitializeScreen() => Run(result.Show);

    public override Task OnBack()
    {
        Accept();
        return Task.CompletedTask;
    }

    void Accept()
    {
        SoundManager.PlaySE(closeSound);
        SceneManager.RemoveScene(SceneID);
    }
}
