using Morvesk.Content.Art.Basics;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>
/// Reads a stage, which becomes a series of steps. The server hands them out one by one, and checks before each whether the one before it is
/// done; so a step holds one scene or one battle, and what the map shows before it.
/// </summary>
sealed class StageReader(Library library, Night night, SingleStage stage)
{
    const int MostSteps = 10;

    // The sentence in the list of stages.
    const float SentenceSize = 22, SentenceWidth = 270;

    /// <summary>Music for the battles of a night, in their order.</summary>
    static readonly int[] Music = [12020, 12021, 12022, 12024, 12023];

    // The map's distance and offset for a stage, in hundredths: two or three places are visible, and the chosen one is above the list.
    const int Distance = 1000, Place = 851;

    /// <summary>The land is tilted: a step to the north looks shorter by this much.</summary>
    const float Lean = 0.1613f;

    readonly List<(int Event, string Detail)> waiting = [];
    int scenes;
    Entry? sentence;

    /// <param name="ending">The scene after the last stage of a night.</param>
    public void Read(Entry entry, Entry? ending)
    {
        (stage.menu_type, stage.map_scale) = (StoryStageKind.Scene, Distance);
        foreach (var line in entry.Under)
            ReadLine(line);
        library.RejectSeconds(entry.Under, "at ", "\"", "gives ", "closes ");
        if (stage.main_area_id is "")
            library.Reject(entry, "the stage must say where it is: at Julu, from Dingtao");
        if (stage.reward_type is [])
            library.Reject(entry, "the stage must say what it gives: gives 100 copper");
        if (stage.action_id is [])
            library.Reject(entry, "nothing happens in this stage");
        // For battles, the list shows the opponent instead.
        if (sentence is not null && stage.menu_type == StoryStageKind.Scene)
            library.Measure(sentence, stage.sub_title, SentenceSize, Face.Text, SentenceWidth, rows: 2);

        // The puppeteer's words follow directly after the last scene.
        if (ending is not null)
            waiting.Add((StoryEvent.Ending, ReadScene(ending, Backdrops.Theatre)));
        waiting.Add((StoryEvent.PlacesCleared, stage.main_area_id));
        waiting.Add((StoryEvent.Clear, ""));
        Step();
    }

    void ReadLine(Entry line)
    {
        switch (line.Word)
        {
            case "at":
                ReadPlaces(line);
                break;
            case "scene":
                if (library.Backdrop(line) is { } backdrop)
                {
                    waiting.Add((StoryEvent.Scene, ReadScene(line, backdrop)));
                    Step();
                }
                break;
            case "battle":
                ReadBattle(line);
                break;
            case "gives":
                (stage.reward_type, stage.reward_id, stage.reward_num) = new RewardReader(library).Read(line);
                break;
            case "closes":
                stage.end_message = line.Rest.Trim('"');
                break;
            case ['"', ..]:
                stage.sub_title = line.Text.Trim('"');
                sentence = line;
                break;
            default:
                library.Reject(line, $"a stage has no \"{line.Word}\"");
                break;
        }
    }

    /// <summary>"at Julu, from Dingtao, near Handan": nearby places are only shown.</summary>
    void ReadPlaces(Entry line)
    {
        foreach (var part in line.Text.Split(", "))
        {
            var word = part.Split(' ')[0];
            if (library.Place(line, part[word.Length..].Trim()) is not { } place)
                continue;
            switch (word)
            {
                case "at": (stage.main_area_id, stage.map_offsetY) = ($"{place.ID}", (int)(Place - Lean * place.icon_posy)); break;
                case "near": stage.sub_area_id += stage.sub_area_id is "" ? $"{place.ID}" : $",{place.ID}"; break;
                case "from" when !IsKnown(place): library.Reject(line, $"no stage before this one shows {place.symbol_name}, so nobody can march from there"); break;
                case "from": waiting.Add((StoryEvent.March, $"{place.ID},{stage.main_area_id}")); break;
                default: library.Reject(line, $"\"{part}\" is not a way to name a place, only \"at Julu\", \"from Dingtao\" and \"near Handan\""); break;
            }
        }
        foreach (var (one, other) in from one in Shown(stage) from other in night.Stages.SelectMany(Shown) where Places.Overlap(one, other) select (one, other))
            library.Reject(line, $"{one.symbol_name} and {other.symbol_name} would cover each other on the map");
        waiting.Insert(0, (StoryEvent.PlacesAppear, stage.sub_area_id is "" ? stage.main_area_id : $"{stage.main_area_id},{stage.sub_area_id}"));
    }

    bool IsKnown(StoryAreaMap place) => night.Stages.SelectMany(Shown).Contains(place);

    static IEnumerable<StoryAreaMap> Shown(SingleStage stage) =>
        Places.All.Where(place => $"{stage.main_area_id},{stage.sub_area_id}".Split(',').Contains($"{place.ID}"));

    string ReadScene(Entry scene, string backdrop)
    {
        if (backdrop == Backdrops.Theatre && scene.Under is [{ IsSpeech: true } first, ..])
            scene.Under.Insert(0, first with { Text = "Old Tao left, Wick right" });
        var id = $"{stage.ID}-{++scenes}";
        night.Scenes[id] = new SceneReader(library).Read(scene, backdrop);
        return id;
    }

    void ReadBattle(Entry line)
    {
        if (new BattleReader(library, stage.ID, stage.leader_id).Read(line) is not { } battle)
            return;
        if (stage.menu_type == StoryStageKind.Battle)
            library.Reject(line, "a stage can have only one battle");
        night.Battles.Add(battle);
        (stage.menu_type, stage.busyou_id, stage.stage_id, stage.bgm_id) = (StoryStageKind.Battle, battle.Leader, battle.Battlefield, Music[(night.Battles.Count - 1) % Music.Length]);
        waiting.Add((StoryEvent.CutIn, $"{battle.Leader}"));
        waiting.Add((StoryEvent.Battle, ""));
        Step();
    }

    void Step()
    {
        var step = new SingleStageClient
        {
            ID = stage.ID * MostSteps + stage.action_id.Length + 1, story_id = stage.ID, chapter_id = stage.chapter_id,
            event_type = [.. waiting.Select(next => next.Event)], event_detail = [.. waiting.Select(next => next.Detail)],
        };
        stage.action_id = [.. stage.action_id, step.ID];
        night.Steps.Add(step);
        waiting.Clear();
    }
}
