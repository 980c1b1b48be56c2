namespace Morvesk.Gallery;

/// <summary>Pages that snap into place, and can be added and taken away.</summary>
static class PageSnapPage
{
    public static void Build(Node page)
    {
        var foot = page.Bottom(92).Row();
        var said = page.Bottom(50).Label();
        var pages = new PageSnap(page.Rest());
        var made = 0;
        for (var i = 0; i < 4; i++)
            Add();
        pages.Begin(1);
        pages.TurnEnded += Tell;
        Tell();

        Button("Button_Less", "Less", Remove);
        Button("Button_Previous", "Back", pages.Previous);
        Button("Button_Next", "On", pages.Next);
        Button("Button_More", "More", Add);

        void Add()
        {
            var leaf = new Node($"Leaf_{++made}", page.Stage.Root) { Size = new(600, 700) };
            leaf.Inside(20, 20, 20, 20).Parchment().Title($"Page {made}");
            pages.Add(leaf);
        }

        void Remove()
        {
            if (pages.Pages.Count > 1)
                pages.RemoveAt(pages.Pages.Count - 1).Destroy();
        }

        void Tell() => said.Value = $"{pages.Current + 1} of {pages.Pages.Count}";

        void Button(string name, string words, Action action) => foot.DarkButton(name, words, "", () =>
        {
            action();
            Tell();
        }, width: 140);
    }
}
