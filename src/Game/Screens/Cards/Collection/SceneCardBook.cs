using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>All cards of the game. Those that the player doesn't own are dark.</summary>
public sealed class SceneCardBook : CardListBase
{
    public SceneCardBook(Node node) : base(node)
    {
        var layer = Layer();
        var foot = layer.Bottom(116, gap: 0);
        layer.Top(80, gap: 0);
        MakeGrid(layer.Rest(), columns: 4, cardwidth: 148);
        MakeFoot(foot);
    }

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.CARD);
        PartsTitle?.SetTitle(Home("TITLE_CARDBOOK"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        InitializeFilter(0);
        await base.BeforeInitializeScreen();
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.CARD);
        return Task.CompletedTask;
    }

    public override Task OnPointerClick(Node element)
    {
        ChooseCard(element);
        return Task.CompletedTask;
    }

    public override Task OnLongPress(Node element)
    {
        OpenDetail(element);
        return Task.CompletedTask;
    }
}
