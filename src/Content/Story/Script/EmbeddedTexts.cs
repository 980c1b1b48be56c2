namespace Morvesk.Content.Story.Script;

/// <summary>The text files of stories and puzzles, which are part of the program.</summary>
static class EmbeddedTexts
{
    public static IEnumerable<(string File, string Text)> In(string folder)
    {
        var assembly = typeof(EmbeddedTexts).Assembly;
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.StartsWith($"{folder}/")).Order())
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            yield return (name[(folder.Length + 1)..], reader.ReadToEnd());
        }
    }
}
