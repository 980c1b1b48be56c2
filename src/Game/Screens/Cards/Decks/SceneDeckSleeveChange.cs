using R3;

namespace Morvesk;

/// <summary>Lets the player choose another sleeve for a deck, from those they own.</summary>
public sealed class SceneDeckSleeveChange : ToggleScrollerBase
{
    readonly Image sleeveImage;
    readonly Text sleeveText;
    ToggleScrollerItemParam[] sleeveParams = [];
    DeckInformationParam deckInfo = null!;
    int start;

    public SceneDeckSleeveChange(Node node) : base(node)
    {
        var window = Window("Choose a sleeve", 940);
        window.CloseButton(Cancel);
        var content = window.Content;
        buttonaccept = content.Bottom(92).GoldButton("Button_Accept", "Choose", "check", Accept, width: 400);
        var preview = content.Top(290);
        sleeveImage = preview.Picture(192, 256).At(Anchor.Left, 50);
        sleeveText = preview.Heading().FitWidth(230).At(130, 0);
        scrollcontroller = ToggleGrid(content.RemainingSpace().Inset(-20, 0, -20, 0), line => new(line, 144, 192));
    }

    protected override ScrollController scrollcontroller { get; }

    protected override PushButton buttonaccept { get; }

    protected override async Task BeforeInitializeScreen()
    {
        deckInfo = Argument as DeckInformationParam ?? throw new Failure("SceneDeckSleeveChange(Argument)");
        var sleeves = RPCDeck.GetSleeveList() is { Length: > 0 } owned ? owned : [RPCDeck.GetSleeveData(0)!];
        sleeveParams =
        [
            .. sleeves.Select((sleeve, index) => new ToggleScrollerItemParam
            {
                index = index, ID = sleeve.ID, assetbundlename = sleeve.AssetBundle(), graphicname = sleeve.Asset(), maskname = ToggleScrollerItemParam.NoMask, name = sleeve.name, selectable = true,
            }),
        ];
        start = Math.Max(0, Array.FindIndex(sleeveParams, sleeve => sleeve.ID == deckInfo.sleeveid.Value));
        await All(Show(start), ToggleScrollerInitialize(sleeveParams, start));
    }

    protected override async Task InitializeScreenCoroutine()
    {
        await UpdateScrollPosition();
        selectedindex.Skip(1).Subscribe(index => RunGuarded(() => Show(index)));
    }

    protected override async Task OnAccept(ToggleScrollerItemParam chosen)
    {
        await RPCs.DeckSleeveUpdateAsync(deckInfo.GetDeckID(), chosen.ID);
        RPCDeck.UpdateProperty();
    }

    async Task Show(int index)
    {
        sleeveText.Value = sleeveParams[index].name;
        await sleeveImage.Load(sleeveParams[index].assetbundlename, sleeveParams[index].graphicname);
    }
}
