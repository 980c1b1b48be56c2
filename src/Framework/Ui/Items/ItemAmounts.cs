using System.Globalization;

namespace Morvesk;

/// <summary>Names an amount of a thing: <c>Stage.AmountOf(type, name, 1200)</c> is "Copper × 1,200". Things that can be owned only once have no number.</summary>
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
