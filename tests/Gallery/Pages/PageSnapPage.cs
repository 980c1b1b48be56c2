namespace Morvesk.Gallery;

/// <summary>Pages that snap into place, and can be added and taken away.</summary>
static class PageSnapPage
{
    public static void Build(Node page)
    {
        var footer = page.Bottom(92).Row();
        var status = page.Bottom(50).Label();
        var pages = new PageSnap(page.RemainingSpace());
        var createdCount = 0;
        for (var i = 0; i < 4; i++)
            Add();
        pages.Begin(1);
        pages.TurnEnded += UpdateStatus;
        UpdateStatus();

        AddButton("Button_Less", "Less", Remove);
        AddButton("Button_Previous", "Back", pages.Previous);
        AddButton("Button_Next", "On", pages.Next);
        AddButton("Button_More", "More", Add);

        void Add()
        {
            var newPage = new Node($"Leaf_{++createdCount}", page.Stage.Root) { Size = new(600, 700) };
            newPage.Inset(20, 20, 20, 20).Parchment().Title($"Page {createdCount}");
            pages.Add(newPage);
        }

        void Remove()
        {
            if (pages.Pages.Count > 1)
                pages.RemoveAt(pages.Pages.Count - 1).Destroy();
        }

        void UpdateStatus() => status.Value = $"{pages.Current + 1} of {pages.Pages.Count}";

        void AddButton(string name, string label, Action action) => footer.DarkButton(name, label, "", () =>
        {
            action();
            UpdateStatus();
        }, width: 140);
    }
}
