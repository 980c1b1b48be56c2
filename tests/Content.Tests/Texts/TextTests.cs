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

        Assert.All(Called.Read(Called.Texts[table]), call => Assert.NotEmpty(call.Fill(texts[call.Id])));
    }
}
