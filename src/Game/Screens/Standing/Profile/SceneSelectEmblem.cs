using R3;

namespace Morvesk;

/// <summary>Lets the player choose one of their emblems.</summary>
public sealed class SceneSelectEmblem : HonourChoice
{
    const float Size = 132;

    readonly Image emblemImage;
    readonly Text emblemText;

    public SceneSelectEmblem(Node node) : base(node, "Choose an emblem")
    {
        var preview = Content.Top(150).Row(24);
        emblemImage = preview.Picture(150, 150);
        emblemText = preview.Heading().FitWidth(260);
        scrollcontroller = ToggleGrid(Content.RemainingSpace(), line => new(line, Size, Size));
    }

    protected override ScrollController scrollcontroller { get; }

    protected override async Task BeforeInitializeScreen()
    {
        var emblems = Data.Profile.GetEmblemList();
        var currentIndex = emblems.FindIndex(emblem => emblem.ID == RPCPc.GetPC().emblem.Value);
        await ToggleScrollerInitialize(
        [
            .. emblems.Select(static (emblem, index) => new ToggleScrollerItemParam
            {
                index = index, ID = emblem.ID, assetbundlename = emblem.AssetBundle(), graphicname = emblem.Asset(), name = emblem.name,
            }),
        ], Math.Max(0, currentIndex));
        selectedindex.Subscribe(Preview).DisposeWith(this);
    }

    protected override void InitializeScreen() => RunGuarded(UpdateScrollPosition);

    protected override Task SaveChoice(int id) => RPCPc.UpdateEmblemAsync(id);

    void Preview(int index)
    {
        if (GetParam(index) is not { } emblem)
            return;
        emblemText.Value = emblem.name;
        emblemImage.Show(emblem.assetbundlename, emblem.graphicname);
    }
}
