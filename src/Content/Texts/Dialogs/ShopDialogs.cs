using staticdata;
using static Morvesk.Content.Texts.Dialogs.Button;
using static Morvesk.Content.Texts.Dialogs.DialogForms;

namespace Morvesk.Content.Texts.Dialogs;

static class ShopDialogs
{
    public static readonly DialogCommon[] All =
    [
        // Goods and treasures
        Question("SHOP_BUYITEM_CONFIRM", "Buy this?", "You can use it at once.", Close("No"), Act("Buy")),
        Notice("SHOP_BUY_GOODS_COMPLETE", "Thank you!", "Now yours: {0}", Close()),
        Notice("SHOP_CHANGE_CONFIRM", "Thank you!", "Now yours: {0}", Close()),
        Failure("WARNING_SHOP_TIMELIMIT", "Too late", "This offer is over.", Close("Go back")),
        Question("SHOP_MOMO_WARNING", "Not enough merit", "To earn some, sell cards that you do not need.", Close("Later"), Act("To cards")),
        Question("SHOP_PURCHASE_INDUCTION", "Not enough jade", "Do you want to buy some?", Close("No"), Act("To jade")),

        // Jade
        Notice("SHOP_PURCHASE_AGE_UNACCEPT", "In the future?", "Please enter the month in which you were born.", Close()),
        Question("SHOP_PURCHASE_CONFIRM", "Buy jade?", "{0}\nIs this right?", Close("No"), Act("Buy")),
        Question("STORE_PLAY_MONEY", "Play money", "A {0} for {1}.\nThis game takes no real money,\nnow or ever.", Close("Cancel"), Act("Pay")),
        Notice("SHOP_BUY_CONFIRM", "Thank you!", "Now in your purse:\n{0}", Close()),
        Notice("SHOP_PURCHASE_COMPLETE", "Thank you!", "The jade that you bought\nhas now arrived.", Close()),
        Notice("SHOP_PURCHASE_STANDBY", "Not paid yet", "Your jade will arrive once the payment goes through.", Close()),
        Failure("SHOP_NG_PURCHASE", "Nothing bought", "The purchase did not go through. {0}", Close()),
        Failure("SHOP_NG_CONSUME", "Almost done", "Your jade is here, but your device could not record it.\nNothing is lost. {0}", Close()),
    ];
}
