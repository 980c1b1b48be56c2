namespace Morvesk.Gallery;

/// <summary>Tips that go round by themselves, or by the arrows.</summary>
static class TipsPage
{
    public static void Build(Node page)
    {
        var foot = page.Bottom(84).Row(300);
        var tips = new PageScroller(page.Rest()) { autoupdatetime = 4 };
        foot.RoundButton("Button_Prev", "back", () => tips.PrevPage());
        foot.RoundButton("Button_Next", "next", () => tips.NextPage());
        page.Run(tips.Initialize);
    }
}
