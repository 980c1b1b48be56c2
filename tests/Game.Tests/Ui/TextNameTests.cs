using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Morvesk.Content.Data;
using staticdata;

namespace Morvesk.Tests;

/// <summary>
/// Screens call texts and dialogs by names such as "DECK_CHECK_DELETE", what leaders say by "Emo_1", and each other by "SceneHelp". What such a name
/// does not find would be a gap on the screen, or a button that leads nowhere.
/// </summary>
public sealed partial class TextNameTests
{
    static readonly Assembly[] game = [typeof(SceneBase).Assembly, typeof(GameManager).Assembly, typeof(AppStageExtensions).Assembly];

    [Fact]
    public void Every_name_that_the_code_uses_is_in_a_table()
    {
        var data = GameData.Build();
        string[] known =
        [
            .. data.sd_TableTextTop.Concat<TableText>(data.sd_TableTextHome).Concat(data.sd_TableTextGame).Select(text => text.text_id),
            .. data.sd_Emotion.Select(line => line.text_id), .. data.sd_DialogCommon.Select(dialog => dialog.noticeid), .. data.sd_ErrorListData.Select(error => error.error_code),
            .. game.Append(typeof(DATAPOOL).Assembly).SelectMany(GetConstants), "REGEX_DEFAULT_MATCH_TIMEOUT",
        ];
        // Some names get their last letters from a value.
        var missing = game.SelectMany(GetLiterals).Where(text => Name().IsMatch(text) && !known.Any(name => name.StartsWith(text)));
        Assert.All(missing, name => Assert.Fail($"There is no text, dialog or line \"{name}\": write it into a table of src/Content/Texts."));
    }

    [Fact]
    public void Every_screen_that_the_code_opens_has_a_class()
    {
        var ids = typeof(SceneName).GetFields().Select(id => id.Name).Where(id => id.StartsWith("Scene"));
        var screens = SceneName.GetNonDebugClasses(game).Concat(SceneName.GetDebugClasses(game)).Select(screen => screen.Id);
        Assert.All(game.SelectMany(GetLiterals).Intersect(ids).Except(screens), id => Assert.Fail($"Nothing would open: there is no class {id} : SceneBase."));
    }

    /// <summary>What they hold is agreed between parts of the code, and shown to nobody.</summary>
    static IEnumerable<string> GetConstants(Assembly assembly) =>
        assembly.GetTypes().SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(field => field.IsLiteral && field.FieldType == typeof(string)).Select(field => (string)field.GetRawConstantValue()!);

    static List<string> GetLiterals(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var code = file.GetMetadataReader();
        List<string> texts = [];
        for (var text = MetadataTokens.UserStringHandle(1); !text.IsNil; text = code.GetNextHandle(text))
            texts.Add(code.GetUserString(text));
        return texts;
    }

    [GeneratedRegex(@"^([A-Z][A-Z0-9]*(_[A-Z0-9]+)+|(Chara|Emo|Use|Draw|Wait)_\d+)$")]
    private static partial Regex Name();
}
