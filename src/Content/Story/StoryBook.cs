using Morvesk.Content.Story.Battles;
using Morvesk.Content.Story.Script;
using staticdata;

namespace Morvesk.Content.Story;

/// <summary>All stories written in Nights: their data for the screens, their scenes and their battles.</summary>
public sealed class StoryBook
{
    /// <summary>The developer tools ask for these when any scene will do: the very first one is played.</summary>
    static readonly string[] Samples = ["Solo1", "Adv00"];

    /// <summary>Entries that contain the lines below them.</summary>
    static readonly string[] Containers = ["adventure", "stage", "ending", "scene", "battle"];

    readonly ScriptContext context;
    readonly Dictionary<string, adventure_data[]> scenes;

    StoryBook(DATAPOOL data, IEnumerable<(string File, string Text)> files, bool isThorough)
    {
        context = new(data, isThorough);
        var pages = files.Select(file => Entry.Read(file.File, file.Text)).ToLookup(page => page is [{ Keyword: "adventure" }, ..]);
        foreach (var line in pages.SelectMany(kind => kind).SelectMany(page => page).SelectMany(line => line.DescendantsAndSelf))
            if (line.Children is [var misplaced, ..] && !Containers.Contains(line.Keyword))
                context.Reject(misplaced, $"it is indented as if it were a part of \"{line.Text}\"");
        Nights = [.. pages[false].Select(page => new NightReader(context, page).Read()).OfType<Night>().OrderBy(night => night.Campaign.ID)];
        scenes = Nights.SelectMany(night => night.Scenes).ToDictionary();
        foreach (var adventure in pages[true].SelectMany(page => page))
            ReadAdventure(adventure);
        // Hearing a night to its end unlocks the next.
        foreach (var (night, next) in Nights.Zip(Nights.Skip(1)))
            night.Stages[^1].release_id = [next.Campaign.ID];
    }

    /// <summary>In the order in which they are told.</summary>
    public IReadOnlyList<Night> Nights { get; }

    /// <summary>Each mistake with the file and the line where it is. Entries that cannot be used are left out of the stories.</summary>
    public IReadOnlyList<string> Mistakes => context.Mistakes;

    /// <param name="data">Must contain cards, decks and battlefields.</param>
    public static StoryBook Read(DATAPOOL data) => new(data, EmbeddedTexts.In("Nights"), isThorough: false);

    /// <summary>Finds every mistake, even in pictures and line lengths.</summary>
    public static StoryBook ReadAndCheck(DATAPOOL data) => ReadAndCheck(data, EmbeddedTexts.In("Nights"));

    public static StoryBook ReadAndCheck(DATAPOOL data, IEnumerable<(string File, string Text)> files) => new(data, files, isThorough: true);

    /// <summary>The rows of a scene. Null if there is no such scene.</summary>
    public adventure_data[]? FindScene(string id) => scenes.GetValueOrDefault(Samples.Contains(id) ? scenes.Keys.First() : id);

    /// <summary>The ids of all scenes.</summary>
    public IEnumerable<string> SceneIds => scenes.Keys;

    public IEnumerable<StoryBattle> Battles => Nights.SelectMany(night => night.Battles);

    public static void Fill(DATAPOOL pool)
    {
        var book = Read(pool);
        pool.sd_SingleScenario = [.. book.Nights.Select(night => night.Campaign)];
        pool.sd_SingleStage = [.. book.Nights.SelectMany(night => night.Stages)];
        pool.sd_SingleStageClient = [.. book.Nights.SelectMany(night => night.StageSteps)];
        (pool.sd_StoryAreaMap, pool.sd_StoryMap) = (Places.All, MapRegions.All);
        pool.sd_Card = [.. pool.sd_Card, .. book.context.Copies];
    }

    /// <summary>A single scene that belongs to no night.</summary>
    void ReadAdventure(Entry entry)
    {
        if (entry is not { Keyword: "adventure", Rest: var id and not "", Children: [{ Keyword: "scene" } scene] })
            context.Reject(entry, "an adventure has an id, and a scene below it");
        else if (context.FindBackdrop(scene) is { } backdrop && !scenes.TryAdd(id, new SceneReader(context).Read(scene, backdrop)))
            context.Reject(entry, $"there is another \"{id}\"");
    }
}
