namespace Morvesk.Gallery;

/// <summary>Writing: faces, tags, rims, line breaks in both languages, and one letter after another.</summary>
static class TextPage
{
    const string Japanese = "「三国志」の英雄たちが、影絵の舞台で戦います。あなたは軍を率いて、川を渡り、城を落とす。";
    const string English = "Don't wait for the river to fall: cross it at dawn, and burn the boats behind you.";

    public static void Build(Node page)
    {
        var sheet = page.Parchment();
        sheet.Top(44).Title("Title 三国の灯");
        sheet.Top(38).Heading("Heading 戦いの前に");
        sheet.Top(32).Label("Name 諸葛亮 <color=#c8321f>new</color>  <size=36>3</size>/5");
        sheet.Top(30).Note("A note in the smallest letters, 小さな文字も読める。").IsUnderlined = true;
        sheet.Top(130).Paragraph(English);
        sheet.Top(130).Paragraph(Japanese);

        var board = sheet.Top(120).Board();
        var rim = board.Label("Shadow and rim", 34);
        (rim.Outline, rim.Shadow) = (new(Colours.Vermilion, 2), new(Color.Black, new(3, -4), 5));

        var sentence = sheet.RemainingSpace().Paragraph("This sentence is told, letter by letter.");
        page.Run(async () =>
        {
            while (true)
            {
                for (sentence.MaxVisibleLength = 0; sentence.MaxVisibleLength < sentence.Length; sentence.MaxVisibleLength++)
                    await Seconds(0.05f);
                await Seconds(1);
            }
        });
    }
}
