using Morvesk.Content.Art;
using Morvesk.Content.Data;
using Morvesk.Content.Texts;
using Xunit;

namespace Morvesk.Content.Tests.Texts;

/// <summary>Whether the tables of the screens hold together, among themselves and with the card set.</summary>
public class ScreenDataTests
{
    static readonly DATAPOOL data = GameData.Build();

    static ScreenDataTests() => ScreenData.Fill(data);

    [Fact]
    public void Rows_have_unique_numbers() => Assert.All(typeof(DATAPOOL).GetFields().Where(table => table.Name.StartsWith("sd_")), table =>
    {
        var number = table.FieldType.GetElementType()!.GetField("ID")!;
        var numbers = ((Array)table.GetValue(data)!).Cast<object>().Select(number.GetValue).ToList();
        Assert.Equal(numbers.Count, numbers.Distinct().Count());
    });

    [Fact]
    public void Everything_in_prices_and_rewards_has_a_name_and_an_icon()
    {
        var names = new DataItem(new Pool());
        var prices = data.sd_ShopItem.SelectMany(row => row.cost_type.Zip(row.cost_id)).Concat(data.sd_ShopGacha.SelectMany(row => row.cost_type.Zip(row.cost_id)));
        var rewards = data.sd_Mission.SelectMany(row => row.reward_item_type.Zip(row.reward_item_id))
            .Concat(data.sd_LoginBonus.SelectMany(row => row.item_type.Zip(row.item_id)));
        Assert.All(prices.Concat(rewards).Distinct(), item =>
        {
            Assert.NotEqual("Sample Item Name", names.GetItemNameText(item.First, item.Second));
            Assert.NotNull(names.FindItemType(item.First));
        });
    }

    [Fact]
    public void Every_title_can_be_won()
    {
        var titleRewards = data.sd_Mission.SelectMany(row => row.reward_item_type.Zip(row.reward_item_id)).Where(reward => reward.First == ItemKind.Title);
        // Everybody begins with the first, and the last one stands for those not yet won.
        Assert.Empty(data.sd_ItemTitle[1..^1].ExceptBy(titleRewards.Select(reward => reward.Second), title => title.ID).Select(title => title.name));
    }

    [Fact]
    public void Every_sound_that_the_game_calls_by_number_is_there()
    {
        AssertSoundsExist(typeof(BGM), data.sd_Bgm.Select(row => row.ID));
        AssertSoundsExist(typeof(SE), data.sd_Se.Select(row => row.ID));
        Assert.Empty(Enumerable.Range(20000, 24).Except(data.sd_Se.Select(row => row.ID))); // cut-scenes count on these
        Assert.Equal([1, 2], data.sd_Se.Select(row => row.type).Distinct().Order()); // menus and battles each look for a sheet of their own
    }

    [Fact]
    public void Every_kit_picture_named_in_the_data_exists()
    {
        string[] names =
        [
            .. data.sd_ItemType.Select(row => row.gra_id), .. data.sd_ItemCost.Select(row => row.gra_id), .. data.sd_ItemPurchase.Select(row => row.graphic),
            .. data.sd_ShopTitle.Select(row => row.gra_id), .. data.sd_LoginBonus.Select(row => row.bg_id),
            .. data.sd_Help.Select(row => row.gra_id),
        ];
        Assert.All(names.Where(name => name.Length > 0).Distinct(), name => Assert.NotNull(PictureKit.Find(name)));
    }

    static void AssertSoundsExist(Type sounds, IEnumerable<int> known) => Assert.All(
        sounds.GetFields().ExceptBy(known, sound => (int)sound.GetRawConstantValue()!),
        sound => Assert.Fail($"Nobody would hear {sounds.Name}.{sound.Name}: give GameSounds a cue for it."));

    sealed class Pool : IStaticDataPool
    {
        public DATAPOOL SD => data;
    }
}
