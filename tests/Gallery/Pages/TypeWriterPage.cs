namespace Morvesk.Gallery;

/// <summary>A message that is written letter by letter.</summary>
static class TypeWriterPage
{
    const string Message =
        "The river is <color=#c8321f>wide</color>, and the other bank lies in fog. Whoever crosses first holds the hill, and whoever holds the hill has won half of the battle.";

    public static void Build(Node page)
    {
        var text = page.Box(580, 300).Parchment().Paragraph("", 490, 26).Aligned(TextAlign.Left);
        var writer = new TypeWriter(text) { dispMessage = Message };
        page.Run(async () =>
        {
            while (true)
            {
                await writer.Init();
                await writer.MessageTypeWriter();
                await Seconds(2);
            }
        });
    }
}
