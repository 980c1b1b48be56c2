using System.Globalization;

namespace Morvesk;

/// <summary>The age limits for buying jade, and the purchase itself. The server checks both again.</summary>
public static class ShopPurchase
{
    /// <summary>A result of <see cref="CheckAgeClass"/>: no permission needed.</summary>
    public const int Adult = 2;

    const int NoLimit = -1;

    static readonly (int MinAge, int MaxAge)[] ageClasses = [(0, 15), (16, 19), (20, 255)];

    /// <returns>3 for an impossible age.</returns>
    public static int CheckAgeClass(int age)
    {
        var index = Array.FindIndex(ageClasses, row => row.MinAge <= age && age <= row.MaxAge);
        return index < 0 ? ageClasses.Length : index;
    }

    extension(Stage stage)
    {
        /// <summary>Whether the player has yet to enter their month of birth.</summary>
        public bool NeedInputAge() => stage.BirthYearMonth.Length == 0;

        public int GetAgeClass() => CheckAgeClass(stage.GetCurrentAge(stage.BirthYearMonth));

        /// <param name="birthYearMonth">Such as "1997-01".</param>
        /// <returns>Negative if the text is no month, or one in the future.</returns>
        public int GetCurrentAge(string birthYearMonth) =>
            birthYearMonth.Split('-') is [var first, var second]
            && int.TryParse(first, NumberStyles.Integer, CultureInfo.InvariantCulture, out var year) && year is >= 1 and <= 9999
            && int.TryParse(second, NumberStyles.Integer, CultureInfo.InvariantCulture, out var month) && month is >= 1 and <= 12
                ? stage.TimeUtil.CheckAge(year, month)
                : -1;

        /// <summary>The player's monthly limit, or −1 if there is none.</summary>
        public int MonthChargeUpperLimit => (Array.Find(stage.SD.sd_DefineTable, row => row.ID == 1), stage.GetAgeClass()) switch
        {
            (null, _) => 0,
            (var limits, 0) => limits.MAX_PURCHASE_AMOUNT_CESA_16,
            (var limits, 1) => limits.MAX_PURCHASE_AMOUNT_CESA_19,
            _ => NoLimit,
        };

        /// <summary>What the player can still spend this month; null without a limit.</summary>
        public int? RestChargeMoneyThisMonth =>
            stage.MonthChargeUpperLimit is var limit && limit == NoLimit ? null : limit - (stage.DATA.details?.chargeMoneyThisMonth ?? 0);

        public bool IsWithinSpendingLimit(int price) => stage.RestChargeMoneyThisMonth is not { } remaining || price <= remaining;

        /// <summary>Offers to open the jade shop to a player who lacks jade.</summary>
        public async Task PurchaseInduction()
        {
            var next = stage.NeedInputAge() ? SceneName.ScenePurchaseAge : SceneName.ScenePurchase;
            await stage.Instance<DialogManager>().SetCommonAsync("SHOP_PURCHASE_INDUCTION", buttonR: () => stage.Instance<SceneManager>().AddScene(next));
        }

        /// <summary>Sells jade, after asking for confirmation.</summary>
        /// <param name="id">The id in <see cref="PurchaseItemData"/>.</param>
        /// <param name="update">Updates the amounts on the screen before the player is thanked.</param>
        public async Task BuyConfirm(int id, Func<Task> update)
        {
            var item = stage.PurchaseItemList.itemData.First(item => item.id == id);
            var dialogs = stage.Instance<DialogManager>();
            if (await dialogs.SetCommonAsync("SHOP_PURCHASE_CONFIRM", message: dialogs.GetDialogMessage("SHOP_PURCHASE_CONFIRM", item.name)) != DialogChoice.Right)
                return;
            var result = await stage.Instance<PurchaseManager>().StartPurchaseItem(item.product_id);
            await update(); // an earlier purchase may have arrived, even if this one has failed
            if (result == PurchaseResult.Sccess)
                await dialogs.SetCommonAsync("SHOP_BUY_CONFIRM", message: dialogs.GetDialogMessage("SHOP_BUY_CONFIRM", item.name));
        }

        private string BirthYearMonth => stage.DATA.details?.birthYearMonth ?? "";
    }
}
