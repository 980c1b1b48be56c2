using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The player's treasures, to choose one to upgrade.</summary>
public sealed class SceneMixBase : CardListBase
{
    public SceneMixBase(Node node) : base(node, CardInfoType.HOUMOTSU)
    {
        var layer = Layer();
        var footer = layer.Bottom(116, gap: 0);
        layer.Top(80, gap: 0);
        CreateGrid(layer.RemainingSpace(), columns: 4, cardWidth: 141);
        FillFooter(footer);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_MIX_BASE"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        InitializeFilter(0);
        filtersettings.SetMixFilter();
        await base.BeforeInitializeScreen();
    }

    protected override List<CardParam> GetUnfilteredCards() => RPCCard.GetCardListMix();

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        if (element.Get<CardInformation>() is { } tile && !tile.GetMaskStatus() && !Stage.Pointer.IsDragging)
        {
            SoundManager.PlaySE(SE.Accept);
            SceneManager.SetScene(SceneName.SceneMix, tile.GetCardID());
        }
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        OpenDetail(element);
        return Task.CompletedTask;
    }
}
