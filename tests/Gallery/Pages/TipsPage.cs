namespace Morvesk.Gallery;

/// <summary>Tips that go round by themselves, or by the arrows.</summary>
static class TipsPage
{
    public static void Build(Node page)
    {
        var footer = page.Bottom(84).Row(300);
        var tips = new PageScroller(page.RemainingSpace()) { autoupdatetime = 4 };
        footer.RoundButton("Button_Prev", "back", () => tips.PrevPage());
        footer.RoundButton("Button_Next", "next", () => tips.NextPage());
        page.Run(tips.Initialize);
    }
}
