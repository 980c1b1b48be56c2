using Morvesk.Content.Texts;
using staticdata;
using Xunit;

namespace Morvesk.Content.Tests.Texts;

public class DialogTests
{
    readonly DATAPOOL data = new();
    readonly Dictionary<string, DialogCommon> dialogs;

    public DialogTests()
    {
        ScreenData.FillBuiltIn(data);
        dialogs = data.sd_DialogCommon.ToDictionary(row => row.noticeid);
    }

    [Fact]
    public void Every_dialog_that_the_game_opens_is_there_with_the_buttons_that_the_game_uses() => Assert.All(TextUsage.Parse(TextUsage.Dialogs), call =>
    {
        Assert.NotEmpty(call.Fill(dialogs[call.Id].message));
        Assert.All(call.Buttons, button => Assert.NotEmpty(GetLabels(dialogs[call.Id])[button]));
    });

    [Fact]
    public void Every_gap_in_a_text_is_filled_by_the_game() => Assert.All(
        dialogs.Values.Where(dialog => dialog.message.Contains("{0}")).Select(dialog => dialog.noticeid).Except(TextUsage.Parse(TextUsage.Dialogs).Select(call => call.Id)),
        id => Assert.Fail($"The player would read \"{{0}}\" in {id}: fill it on the screen, and add it to TextUsage.Dialogs with the number of values."));

    [Fact]
    public void Every_button_without_a_function_is_handled_by_a_screen() => Assert.All(
        from dialog in dialogs.Values
        from button in "LCR"
        where GetLabels(dialog)[button].Length > 0 && GetFunction(dialog, button).Length == 0
        select (dialog.noticeid, button),
        tapped => Assert.True(TextUsage.Parse(TextUsage.Dialogs).Any(call => call.Id == tapped.noticeid && call.Buttons.Contains(tapped.button)),
            $"Nothing would happen: let the screen do it when its player taps {tapped.button}, and add {tapped.noticeid}:{tapped.button} to TextUsage.Dialogs."));

    [Theory]
    [InlineData("EXCEPTION_ERROR", "", "title", "", "title")]
    [InlineData("NETWORK_ERROR", "title", "", "", "title")]
    [InlineData("CACHE_CLEAR", "close", "", "", "close")]
    [InlineData("FOR_MINORS", "", "", "", "L")]
    [InlineData("MULTI_ROOM_ERROR_5", "", "close", "", "close")]
    [InlineData("DECK_CHANGED", "", "close", "", "close")]
    public void Buttons_and_the_Back_key_lead_where_they_should(string id, string left, string centre, string right, string back)
    {
        var dialog = dialogs[id];
        Assert.Equal((left, centre, right, back), (dialog.function_left, dialog.function_center, dialog.function_right, dialog.backbutton));
    }

    [Fact]
    public void Titles_and_labels_fit_their_places() => Assert.All(dialogs.Values, dialog =>
    {
        Assert.InRange(EstimateWidth(dialog.title, 30), 0, 330);
        var labels = GetLabels(dialog).Values.Where(label => label.Length > 0).ToList();
        Assert.All(labels, label => Assert.InRange(EstimateWidth(label.TrimStart('_'), 30), 0, labels.Count == 3 ? 130 : 200));
    });

    [Fact]
    public void Every_refusal_of_the_server_has_a_dialog() =>
        Assert.All(data.sd_ErrorListData, row => Assert.True(row.noticeid == "ERR_UNDEFINED" || dialogs.ContainsKey(row.noticeid), row.error_code));

    /// <summary>About as wide as the game writes it, whatever fonts this machine has.</summary>
    static float EstimateWidth(string text, float size) => size * text.Sum(letter => letter switch
    {
        'f' or 'i' or 'j' or 'l' or 'r' or 't' or '.' or ',' or '\'' or '!' or ':' or ' ' => 0.35f,
        'm' or 'w' or 'M' or 'W' => 0.95f,
        >= 'A' and <= 'Z' => 0.75f,
        _ => 0.6f,
    });

    static string GetFunction(DialogCommon dialog, char button) =>
        button switch { 'L' => dialog.function_left, 'C' => dialog.function_center, _ => dialog.function_right };

    static Dictionary<char, string> GetLabels(DialogCommon dialog) =>
        new() { ['L'] = dialog.button_left, ['C'] = dialog.button_center, ['R'] = dialog.button_right };
}
