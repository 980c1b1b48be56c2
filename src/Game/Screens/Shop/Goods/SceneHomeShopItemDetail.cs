using static Morvesk.ShopParts;

namespace Morvesk;

/// <summary>Details of an item on sale. For a deck, it also shows the code, for free.</summary>
public sealed class SceneHomeShopItemDetail : SceneBase
{
    const int DeckScreenId = 200;
    const float Height = 640, CodeHeight = 74, ButtonHeight = 68;

    readonly Window window;
    staticdata.ConstructionDeck? deck;

    public SceneHomeShopItemDetail(Node node) : base(node)
    {
        window = Window("", Height);
        window.CloseButton(Cancel);
        window.Content.Bottom(92).GoldButton("Button_Accept", "Done", "check", Cancel);
    }

    protected override async Task BeforeInitializeScreen()
    {
        var shopItem = (SHOPDATA)Argument!;
        var item = Stage.ShopItemList.GetShopItemDetail(shopItem.item_id);
        window.Title.Value = GetHomeText("SHOP_DETAIL_TITLE");
        if (Data.Shop.GetScreenConstID(shopItem.category_id) == DeckScreenId)
            ShowDeck(deck = Data.Item.GetConstDeckInfo(item.content.First(content => content.content_type == ItemKind.Deck).content_id));
        window.Content.Bottom(58).Paragraph(item.exp_text, 500, 23).Aligned(TextAlign.Center);
        window.Content.Bottom(28, gap: 4).Label(GetHomeText("SHOP_ITEM_DETAIL_MESSAGE", item.item_detail_text), 21);
        window.Content.Bottom(44).Label(item.item_name, 32).FitWidth(480);
        await new ShopItemPicture(window.Content.RemainingSpace(), 220).Show(item);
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
        var buttons = window.Content.Bottom(ButtonHeight).Row(12);
        buttons.FlatButton("DeckCopyButton", "Copy code", "copy", CopyCode, width: 252, height: ButtonHeight);
        buttons.FlatButton("DeckConfirmButton", "See cards", "cards", ShowCards, width: 252, height: ButtonHeight);
        window.Content.Bottom(CodeHeight).Board().Label(shown.deck_code, 26).FitWidth(480);
    }
}
