using System.Globalization;

namespace Morvesk;

/// <summary><c>Stage.FormatItem(type, name, 1200)</c> is "Copper × 1,200". Things that can be owned only once have no number.</summary>
public static class ItemAmounts
{
    extension(Stage stage)
    {
        public string FormatItem(int item_type, int item_id, int number) => stage.FormatItem(item_type, stage.Data.Item.GetItemNameText(item_type, item_id), number);

        /// <inheritdoc cref="FormatItem(Stage, int, int, int)"/>
        public string FormatItem(int item_type, string name, int number) =>
            ItemKind.IsUnique(item_type) ? name : string.Format(CultureInfo.InvariantCulture, stage.Data.TableText.GetHomeText("FORMAT_PRESENT_ITEMNAME"), name, number.FormatAmount());
    }
}
