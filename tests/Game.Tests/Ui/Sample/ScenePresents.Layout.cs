namespace Morvesk.Tests;

partial class ScenePresents
{
    readonly Node rows;
    readonly Text nothing;
    readonly PushButton giveUp;

    public ScenePresents(Node node) : base(node)
    {
        var page = Page();
        var foot = page.Bottom(92).Row();
        giveUp = foot.RedButton("Button_GiveUp", "Give all up", "discard", GiveUp);
        foot.GoldButton("Button_Back", "Done", "check", Leave);

        var sheet = page.Rest().Parchment();
        nothing = sheet.Sentence("Nothing waits for you today.");
        rows = sheet.Scroll();
    }

    void AddRow(user_present present)
    {
        var row = rows.ListRow(520);
        row.Icon("present", 56).At(Anchor.Left);
        row.Label(Home("FORMAT_PRESENT_ITEMNAME", present.present_text, present.item_num)).Within(250).At(Anchor.Left, 72);
        row.FlatButton($"Button_Receive_{present.present_id}", "Take", "", () => Receive(present)).At(Anchor.Right);
    }
}
