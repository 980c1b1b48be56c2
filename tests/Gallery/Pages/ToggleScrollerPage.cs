namespace Morvesk.Gallery;

/// <summary>Sleeves to choose from. Every seventh cannot be chosen.</summary>
static class ToggleScrollerPage
{
    public static void Build(Node page) => page.Run(new SleeveChoice(page.Inset(0, 0, 0, 0)).Open);

    sealed class SleeveChoice : ToggleScrollerBase
    {
        public SleeveChoice(Node node) : base(node)
        {
            buttonaccept = node.Bottom(92).GoldButton("Button_Accept", "Choose", "check", Accept).At(Anchor.Right);
            buttonaccept.Interactable = false;
            scrollcontroller = ToggleGrid(node.RemainingSpace().Tray(), line => new(line, 160, 80, hasName: true));
        }

        protected override ScrollController scrollcontroller { get; }

        protected override PushButton buttonaccept { get; }

        public async Task Open()
        {
            await ToggleScrollerInitialize([.. Enumerable.Range(0, 62).Select(index => new ToggleScrollerItemParam
            {
                index = index,
                assetbundlename = "banner-home@v1",
                graphicname = $"banner_{100000 + index % 3}",
                name = $"Sleeve {index + 1}",
                isnew = index % 5 == 1,
                selectable = index % 7 != 6,
            })], selected: 4);
            await UpdateScrollPosition();
            IsCompleteInitialize = true;
        }
    }
}
