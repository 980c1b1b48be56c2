using Morvesk.Content.Art.Basics;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>
/// Reads a stage, which becomes a series of steps. The server hands them out one by one, and checks before each whether the one before it is
/// done; so a step holds one scene or one battle, and what the map shows before it.
/// </summary>
sealed class StageReader(ScriptContext context, Night night, SingleStage stage)
{
    const int MaxSteps = 10;

    // The sentence in the list of stages.
    const float SentenceSize = 22, SentenceWidth = 270;

    /// <summary>Music for the battles of a night, in their order.</summary>
    static readonly int[] Music = [12020, 12021, 12022, 12024, 12023];

    // The map's distance and offset for a stage, in hundredths: two or three places are visible, and the chosen one is above the list.
    const int MapDistance = 1000, MapOffset = 851;

    /// <summary>The land is tilted: a step to the north looks shorter by this much.</summary>
    const float Foreshortening = 0.1613f;

    readonly List<(int Event, string Detail)> pendingEvents = [];
    int scenes;
    Entry? sentence;

    /// <summary>Fills the stage, and adds its steps, scenes and battles to the night, but not the stage itself.</summary>
    /// <param name="ending">The scene after the last stage of a night.</param>
    public void ReadContents(Entry entry, Entry? ending)
    {
        (stage.menu_type, stage.map_scale) = (StoryStageKind.Scene, MapDistance);
        foreach (var line in entry.Children)
            ReadLine(line);
        context.RejectDuplicatePrefixes(entry.Children, "at ", "\"", "gives ", "closes ");
        if (stage.main_area_id is "")
            context.Reject(entry, "the stage must say where it is: at Julu, from Dingtao");
        if (stage.reward_type is [])
            context.Reject(entry, "the stage must say what it gives: gives 100 copper");
        if (stage.action_id is [])
            context.Reject(entry, "nothing happens in this stage");
        // For battles, the list shows the opponent instead.
        if (sentence is not null && stage.menu_type == StoryStageKind.Scene)
            context.CheckFit(sentence, stage.sub_title, SentenceSize, FontFace.Text, SentenceWidth, maxRows: 2);

        // The puppeteer's words follow directly after the last scene.
        if (ending is not null)
            pendingEvents.Add((StoryEvent.Ending, ReadScene(ending, Backdrops.Theatre)));
        pendingEvents.Add((StoryEvent.PlacesCompleted, stage.main_area_id));
        pendingEvents.Add((StoryEvent.Clear, ""));
        AddStep();
    }

    void ReadLine(Entry line)
    {
        switch (line.Keyword)
        {
            case "at":
                ReadPlaces(line);
                break;
            case "scene":
                if (context.FindBackdrop(line) is { } backdrop)
                {
                    pendingEvents.Add((StoryEvent.Scene, ReadScene(line, backdrop)));
                    AddStep();
                }
                break;
            case "battle":
                ReadBattle(line);
                break;
            case "gives":
                (stage.reward_type, stage.reward_id, stage.reward_num) = new RewardReader(context).Read(line);
                break;
            case "closes":
                stage.end_message = line.Rest.Trim('"');
                break;
            case ['"', ..]:
                stage.sub_title = line.Text.Trim('"');
                sentence = line;
                break;
            default:
                context.Reject(line, $"a stage has no \"{line.Keyword}\"");
                break;
        }
    }

    /// <summary>"at Julu, from Dingtao, near Handan": nearby places are only shown.</summary>
    void ReadPlaces(Entry line)
    {
        foreach (var part in line.Text.Split(", "))
        {
            var word = part.Split(' ')[0];
            if (context.FindPlace(line, part[word.Length..].Trim()) is not { } place)
                continue;
            switch (word)
            {
                case "at": (stage.main_area_id, stage.map_offsetY) = ($"{place.ID}", (int)(MapOffset - Foreshortening * place.icon_posy)); break;
                case "near": stage.sub_area_id += stage.sub_area_id is "" ? $"{place.ID}" : $",{place.ID}"; break;
                case "from" when !IsKnown(place): context.Reject(line, $"no stage before this one shows {place.symbol_name}, so nobody can march from there"); break;
                case "from": pendingEvents.Add((StoryEvent.March, $"{place.ID},{stage.main_area_id}")); break;
                default: context.Reject(line, $"\"{part}\" is not a way to name a place, only \"at Julu\", \"from Dingtao\" and \"near Handan\""); break;
            }
        }
        foreach (var (one, other) in from one in GetPlaces(stage) from other in night.Stages.SelectMany(GetPlaces)
            where Places.Overlap(one, other) select (one, other))
            context.Reject(line, $"{one.symbol_name} and {other.symbol_name} would cover each other on the map");
        pendingEvents.Insert(0, (StoryEvent.PlacesAppear, stage.sub_area_id is "" ? stage.main_area_id : $"{stage.main_area_id},{stage.sub_area_id}"));
    }

    bool IsKnown(StoryAreaMap place) => night.Stages.SelectMany(GetPlaces).Contains(place);

    static IEnumerable<StoryAreaMap> GetPlaces(SingleStage stage) =>
        Places.All.Where(place => $"{stage.main_area_id},{stage.sub_area_id}".Split(',').Contains($"{place.ID}"));

    string ReadScene(Entry scene, string backdrop)
    {
        if (backdrop == Backdrops.Theatre && scene.Children is [{ IsSpeech: true } first, ..])
            scene.Children.Insert(0, first with { Text = "Old Tao left, Wick right" });
        var id = $"{stage.ID}-{++scenes}";
        night.Scenes[id] = new SceneReader(context).Read(scene, backdrop);
        return id;
    }

    void ReadBattle(Entry line)
    {
        if (new BattleReader(context, stage.ID, stage.leader_id).Read(line) is not { } battle)
            return;
        if (stage.menu_type == StoryStageKind.Battle)
            context.Reject(line, "a stage can have only one battle");
        night.Battles.Add(battle);
        (stage.menu_type, stage.busyou_id, stage.stage_id, stage.bgm_id) = (StoryStageKind.Battle, battle.Leader, battle.Battlefield, Music[(night.Battles.Count - 1) % Music.Length]);
        pendingEvents.Add((StoryEvent.CutIn, $"{battle.Leader}"));
        pendingEvents.Add((StoryEvent.Battle, ""));
        AddStep();
    }

    void AddStep()
    {
        var step = new SingleStageClient
        {
            ID = stage.ID * MaxSteps + stage.action_id.Length + 1, story_id = stage.ID, chapter_id = stage.chapter_id,
            event_type = [.. pendingEvents.Select(next => next.Event)], event_detail = [.. pendingEvents.Select(next => next.Detail)],
        };
        stage.action_id = [.. stage.action_id, step.ID];
        night.StageSteps.Add(step);
        pendingEvents.Clear();
    }
}
