using Morvesk.Content.Texts;
using staticdata;
using Xunit;

namespace Morvesk.Content.Tests.Texts;

public class TextTests
{
    [Theory]
    [InlineData("TOP")]
    [InlineData("HOME")]
    [InlineData("GAME")]
    public void Every_text_that_a_screen_asks_for_is_there_and_takes_its_values(string table)
    {
        var data = new DATAPOOL();
        ScreenData.FillBuiltIn(data);
        TableText[] rows = table switch { "TOP" => data.sd_TableTextTop, "HOME" => data.sd_TableTextHome, _ => data.sd_TableTextGame };
        var texts = rows.ToDictionary(row => row.text_id, row => row.message);

        var calls = TextUsage.Parse(TextUsage.UsagesByTable[table]).ToArray();
        Assert.All(calls, call => Assert.NotEmpty(call.Fill(texts[call.Id])));
        Assert.All(texts.Where(text => text.Value.Contains("{0}")).Select(text => text.Key).Except(calls.Select(call => call.Id)),
            id => Assert.Fail($"Whoever shows {id} must fill its \"{{0}}\": add it to TextUsage.UsagesByTable with the number of values."));
    }
}
