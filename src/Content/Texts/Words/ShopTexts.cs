namespace Morvesk.Content.Texts.Words;

/// <summary>Card packs, goods, treasures, and the buying of jade.</summary>
static class ShopTexts
{
    public static readonly (string Id, string Text)[] All =
    [
        // Prices
        ("HELD_RESOURCE", "Your {0}:"),
        ("SHOP_ITEM_COST", "{0}:"),
        ("SHOP_BUY_COST", "Pay with {0}"),
        ("FORMAT_SHOP_USE_RESOURCE", "{0} {1}"),
        ("MESSAGE_GACHA_SELECT_COST_2", "Pay with jade"),
        ("MESSAGE_GACHA_SELECT_COST_4", "You have {0}"),
        ("MESSAGE_GACHA_SELECT_COST_5", "Pay with copper"),
        ("MESSAGE_GACHA_SELECT_COST_6", "Pay with tickets"),

        // The last question before buying
        ("TITLE_SHOP_CONFIRM", "Buy this?"),
        ("MESSAGE_SHOP_CONFIRM_1", "{0}\nPrice: {1} ×{2}"),
        ("MESSAGE_SHOP_CONFIRM_2", "You have {0}. Afterwards: {1}"),

        // Card packs
        ("TITLE_SHOP_GACHA_BUY", "Card packs"),
        ("TITLE_SHOP_GACHA_LIST", "All card packs"),
        ("MESSAGE_GACHA_SELECT_COST_1", "How do you want to pay\nfor {0}?"),
        ("BUTTON_SHOP_CARDPACK_NUM", "Buy {0}"),
        ("SHOP_CONFIRM_TITLE", "{0}"),
        ("SHOP_BUYCONFIRM_CARDPACK", "{0}\nHow many do you want?"),
        ("SHOP_CARDPACK_PRICE", "{0} each"),
        ("GACHA_GUIDE_TEXT_2", "Tap the packs to open them."),
        ("GACHA_GUIDE_TEXT_3", "Tap to go on."),

        // What the packs hold
        ("GACHA_RATE_NOTES_1", "Every pack is drawn on its own, with these chances."),
        ("GACHA_RATE_NOTES_2", "The chances are rounded, so they may not add up to exactly 100 %."),
        ("GACHA_RATE_TEXT_1", "Cards in a pack: {0}"),
        ("GACHA_RATE_TEXT_2", "Chances in packs 1 to {0}"),
        ("GACHA_RATE_TEXT_3", "Chances in pack {0}"),
        ("GACHA_RATE_TEXT_4", "Cards"),
        ("GACHA_RATE_TEXT_5", "Cards of the rare pack"),
        ("GACHA_RATE_TEXT_6", "{0} ({1})"),

        // Goods
        ("TITLE_BUY_ITEM", "Goods"),
        ("BUTTON_SHOP_BUY_ITEM", "Buy"),
        ("SHOP_MESSAGE_BUY_LIMIT_2", "{0:Limit: 0;;Bought}"),
        ("SHOP_DETAIL_TITLE", "A closer look"),
        ("SHOP_ITEM_DETAIL_MESSAGE", "{0}"),

        // Treasures
        ("TITLE_SHOP_HOUMOTSU_LIST", "Treasures"),
        ("BUTTON_SHOP_HOUMOTSU_LIST", "Exchange"),
        ("BUTTON_SHOP_HOUMOTSU", "Take {0}"),
        ("MESSAGE_SHOP_HOUMOTSU_1", "{0}\nHow many do you want?"),
        ("MESSAGE_SHOP_HOUMOTSU_2", "{0} each"),
        ("MESSAGE_SHOP_HOUMOTSU_LIST_2", "{0} left"),

        // Jade
        ("PRICE_IN_PLAY_MONEY", "{0} play yen"),
        ("FORMAT_PURCHASE_PRICE", "{0}"),
        ("PURCHASE_CONFIRM_VALUE_1", "{0}"),
        ("PURCHASE_CONFIRM_VALUE_2", "{0}"),
        ("PURCHASE_CONFIRM_VALUE_3", "{0}"),
        ("BUTTON_PAYMENT_SYSTEM_ACT", "About payment"),
        ("BUTTON_SPECIFIED_COMMERCIAL_TRANSACTION_ACT", "About the seller"),
        ("TITLE_PURCHASE_AGE", "When were you born?"),
        ("PURCHASE_AGE_MESSAGE", "It sets how much you can spend in a month."),
        ("PURCHASE_AGE_NOTE", "Ask your parents before you buy.\nYou cannot change this later."),
        ("PURCHASE_AGE_LIMIT_TEXT_2", "{0} play yen a month"),
        ("TITLE_PURCHASE_AGE_CONFIRM", "Is this right?"),
        ("PURCHASE_AGE_CONFIRM", "You cannot change this later."),
        ("TITLE_PURCHASE_AGE_COMPLETE", "Thank you"),
        ("PURCHASE_AGE_COMPLETE", "The shop is open for you."),
    ];
}
