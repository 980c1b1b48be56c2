namespace Morvesk.Tests;

partial class ScenePresents
{
    readonly Node rows;
    readonly Text emptyMessage;
    readonly PushButton discardButton;

    public ScenePresents(Node node) : base(node)
    {
        var page = Page();
        var footer = page.Bottom(92).Row();
        discardButton = footer.RedButton("Button_GiveUp", "Give all up", "discard", DiscardAll);
        footer.GoldButton("Button_Back", "Done", "check", Leave);

        var sheet = page.RemainingSpace().Parchment();
        emptyMessage = sheet.Paragraph("Nothing waits for you today.");
        rows = sheet.ScrollList();
    }

    void AddRow(user_present present)
    {
        var row = rows.ListRow(520);
        row.Icon("present", 56).At(Anchor.Left);
        row.Label(GetHomeText("FORMAT_PRESENT_ITEMNAME", present.present_text, present.item_num)).FitWidth(250).At(Anchor.Left, 72);
        row.FlatButton($"Button_Receive_{present.present_id}", "Take", "", () => Receive(present)).At(Anchor.Right);
    }
}
