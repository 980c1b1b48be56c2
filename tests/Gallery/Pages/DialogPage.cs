namespace Morvesk.Gallery;

/// <summary>The dialog with one, two and three buttons. The choice is shown below.</summary>
static class DialogPage
{
    public static void Build(Node page)
    {
        var status = page.Bottom(50).Label();
        var column = page.Column(20);
        foreach (var (name, notice) in ((string, string)[])[("One button", "DATA_TRANSFER_FINISH"), ("Two buttons", "CACHE_CLEAR"), ("Three buttons", "DECK_CHANGED")])
        {
            column.DarkButton($"Button_{notice}", name, "", async () =>
                status.Value = $"{await page.Stage.Instance<DialogManager>().SetCommonAsync(notice)}", width: 360);
        }
    }
}
