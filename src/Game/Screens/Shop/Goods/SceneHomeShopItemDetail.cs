using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>Details of an item on sale. For a deck, it also shows the code, for free.</summary>
public sealed class SceneHomeShopItemDetail : SceneBase
{
    const int ShowsDeck = 200;
    const float Height = 640, CodeHeight = 74, ButtonHeight = 68;

    readonly Window window;
    staticdata.ConstructionDeck? deck;

    public SceneHomeShopItemDetail(Node node) : base(node)
    {
        window = Window("", Height);
        window.CloseButton(Cancel);
        window.Inside.Bottom(92).GoldButton("Button_Accept", "Done", "check", Cancel);
    }

    protected override async Task BeforeInitializeScreen()
    {
        var shopItem = (SHOPDATA)Argument!;
        var ware = Stage.ShopItemList.GetShopItemDetail(shopItem.item_id);
        window.Title.Value = Home("SHOP_DETAIL_TITLE");
        if (Data.Shop.GetScreenConstID(shopItem.category_id) == ShowsDeck)
            ShowDeck(deck = Data.Item.GetConstDeckInfo(ware.content.First(thing => thing.content_type == ItemKind.Deck).content_id));
        window.Inside.Bottom(58).Sentence(ware.exp_text, 500, 23).Aligned(TextAlign.Center);
        window.Inside.Bottom(28, gap: 4).Label(Home("SHOP_ITEM_DETAIL_MESSAGE", ware.item_detail_text), 21);
        window.Inside.Bottom(44).Label(ware.item_name, 32).Within(480);
        await new WarePicture(window.Inside.Rest(), 220).Show(ware);
    }

    async Task CopyCode()
    {
        Stage.Clipboard.Text = deck!.deck_code;
        await DialogManager.SetCommonAsync("DECKCODE_COPY2CLIPBOARD");
    }

    void ShowCards()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(SceneName.SceneDeckCardList, RPCDeck.CreateDeckCardList(deck!));
    }

    void ShowDeck(staticdata.ConstructionDeck shown)
    {
        window.Height = Height + CodeHeight + ButtonHeight + 2 * Kit.Gap;
        var buttons = window.Inside.Bottom(ButtonHeight).Row(12);
        buttons.FlatButton("DeckCopyButton", "Copy code", "copy", CopyCode, width: 252, height: ButtonHeight);
        buttons.FlatButton("DeckConfirmButton", "See cards", "cards", ShowCards, width: 252, height: ButtonHeight);
        window.Inside.Bottom(CodeHeight).Board().Label(shown.deck_code, 26).Within(480);
    }
}
