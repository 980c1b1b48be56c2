using System.Globalization;

namespace Morvesk;

/// <summary>Formats amounts and prices.</summary>
public static class ShopTextController
{
    public static string EpText(int num) => num.FormatAmount();

    public static string CpText(int num) => num.FormatAmount();

    public static string MpText(int num) => num.FormatAmount();

    public static string BpText(int num) => num.FormatAmount();

    public static string CommonResText(int num) => $"{num}";

    extension(Stage stage)
    {
        public string HeldResourceName(string resname) => stage.FormatText("HELD_RESOURCE", resname);

        public string HeldResourceFull(string resname, int resnum) => $"{stage.HeldResourceName(resname)} {resnum}";

        public string CostTextName(string costname) => stage.FormatText("SHOP_ITEM_COST", costname);

        public string CostTextFull(string costname, int costnum) => $"{stage.CostTextName(costname)} {costnum}";

        public string BuyCostMessage(string costname) => stage.FormatText("SHOP_BUY_COST", costname);

        /// <summary>The price of one pack.</summary>
        public string OnePackCostText(string costname, int costnum) => stage.FormatText("FORMAT_SHOP_USE_RESOURCE", costnum, costname, "パック");

        private string FormatText(string textid, params object[] values) =>
            string.Format(CultureInfo.InvariantCulture, stage.Data.TableText.GetHomeText(textid), values);
    }
}
