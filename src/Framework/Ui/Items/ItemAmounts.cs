using System.Globalization;

namespace Morvesk;

/// <summary>Says how many of a thing there are: <c>Stage.AmountOf(type, name, 1200)</c> is "Copper × 1,200". What one owns only once goes by its name.</summary>
public static class ItemAmounts
{
    extension(Stage stage)
    {
        public string AmountOf(int item_type, int item_id, int number) => stage.AmountOf(item_type, stage.Data.Item.GetItemNameText(item_type, item_id), number);

        /// <inheritdoc cref="AmountOf(Stage, int, int, int)"/>
        public string AmountOf(int item_type, string name, int number) =>
            ItemKind.IsUnique(item_type) ? name : string.Format(CultureInfo.InvariantCulture, stage.Data.TableText.GetHomeText("FORMAT_PRESENT_ITEMNAME"), name, number.Grouped());
    }
}
