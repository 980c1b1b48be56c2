using System.Text.RegularExpressions;
using Morvesk.Content.Texts.Voices;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>Turns a written scene into the rows that the adventure screen plays: one for each line that is spoken.</summary>
sealed partial class SceneReader(ScriptContext context)
{
    // Codes of a row.
    const int Highlighted = 1, InFront = 2, SameOrder = 3, FacesRight = 1;
    const int FromLeft = 13, FromRight = 23, ToLeft = 33, ToRight = 43;

    const int DefaultVoice = 110;

    /// <summary>The call before a spoken line, by mood. Silence has none.</summary>
    static readonly Dictionary<string, int> Voices = new()
    {
        ["anger"] = 130, ["joy"] = 170, ["surprise"] = 220, ["thought"] = 280, ["question"] = 280, ["love"] = 290, ["silence"] = 0,
    };

    /// <summary>Positions of people on the left and right, by the largest number on stage at once. So nobody ever has to step aside.</summary>
    static readonly (int[] Left, int[] Right)[] Positions = [([], []), ([3], [3]), ([2], [4]), ([1, 3], [5, 3])];

    public adventure_data[] Read(Entry scene, string background)
    {
        var moments = ReadMoments(scene);
        if (moments is [])
            context.Reject(scene, "nobody speaks in this scene");
        AssignPositions(scene, moments);

        var slotCount = moments.SelectMany(moment => moment.OnStage).Select(actor => actor.Slot + 1).DefaultIfEmpty().Max();
        var lastSpeaker = "";
        return [.. moments.Select((moment, index) =>
        {
            var row = CreateRow(moment, slotCount, isNewVoice: moment.Speaker.Name != lastSpeaker);
            (row.ID, row.background, lastSpeaker) = (index + 1, background, moment.Speaker.Name);
            return row;
        })];
    }

    /// <summary>Reads who comes and goes between the lines.</summary>
    List<Moment> ReadMoments(Entry scene)
    {
        var moments = new List<Moment>();
        Dictionary<string, int> slots = []; // everybody who appears has one
        List<StageActor> onStage = [], entering = [], leaving = [];
        foreach (var entry in scene.Children)
        {
            if (Speech.Match(entry.Text) is not { Success: true } speech)
            {
                foreach (var direction in entry.Text.Split(',', StringSplitOptions.TrimEntries))
                    ReadDirection(entry, direction);
                continue;
            }
            var name = speech.Groups["who"].Value;
            if (onStage.Find(actor => actor.Name == name) is not { } speaker)
            {
                context.Reject(entry, $"{name} speaks, but is not on stage");
                continue;
            }
            moments.Add(new(entry, speech.Groups["mood"].Value, speech.Groups["text"].Value, speaker, [.. onStage, .. leaving], [.. entering], [.. leaving]));
            entering.Clear();
            leaving.Clear();
        }
        if (entering.Count + leaving.Count > 0)
            context.Reject(scene.Children[^1], "nobody speaks after this, so it will not be seen");
        return moments;

        void ReadDirection(Entry entry, string direction)
        {
            var move = Direction.Match(direction);
            var (name, action) = (move.Groups["who"].Value, move.Groups["how"].Value);
            var actor = onStage.Find(actor => actor.Name == name);
            if (!move.Success)
                context.Reject(entry, $"\"{direction}\" is neither a line (\"Name: …\") nor a direction (\"Name left\", \"Name enters right\", \"Name leaves\")");
            else if (action is "leaves" && actor is not null && !moments.Exists(moment => moment.OnStage.Contains(actor)))
                context.Reject(entry, $"{name} leaves before anybody has spoken, and will not be seen");
            else if (action is "leaves" && actor is not null)
            {
                onStage.Remove(actor);
                leaving.Add(actor);
            }
            else if (action is "leaves" || actor is not null)
                context.Reject(entry, action is "leaves" ? $"{name} leaves, but is not on stage" : $"{name} is on stage already");
            else if (leaving.Exists(actor => actor.Name == name))
                context.Reject(entry, $"{name} comes back before anybody has spoken");
            else if (action is "left" or "right" && moments.Count > 0)
                context.Reject(entry, $"{name} must enter, since the scene has begun");
            else if (FindCard(entry, name, move.Groups["card"].Value) is { } card)
            {
                slots.TryAdd(name, slots.Count);
                actor = new(name, card.ID, slots[name], action.EndsWith("left"));
                onStage.Add(actor);
                if (action.StartsWith("enters"))
                    entering.Add(actor);
            }
        }
    }

    Card? FindCard(Entry entry, string name, string card) => card is "" ? context.FindPerson(entry, name) : context.FindUnitCard(entry, card);

    void AssignPositions(Entry scene, List<Moment> moments)
    {
        var maxOnStage = moments.Select(moment => moment.OnStage.Length - moment.Leaving.Length).DefaultIfEmpty().Max();
        if (maxOnStage >= Positions.Length)
        {
            context.Reject(scene, $"{maxOnStage} people stand on stage at once; there is room for {Positions.Length - 1}");
            return;
        }
        foreach (var moment in moments)
        {
            var remaining = moment.OnStage.Except(moment.Leaving).ToArray();
            foreach (var actor in remaining.Where(actor => actor.Position == 0))
            {
                var positions = actor.IsLeft ? Positions[maxOnStage].Left : Positions[maxOnStage].Right;
                actor.Position = positions.FirstOrDefault(position => !remaining.Any(other => other.Position == position));
                if (actor.Position == 0)
                    context.Reject(moment.Entry, $"there is no room for {actor.Name} on the {(actor.IsLeft ? "left" : "right")}");
            }
        }
    }

    adventure_data CreateRow(Moment moment, int slotCount, bool isNewVoice)
    {
        var mood = moment.Mood is "" ? null : Array.Find(StoryEmotes.All, emote => emote.front == $"emote-{moment.Mood}");
        if (moment.Mood is not "" && mood is null)
            context.Reject(moment.Entry, $"there is no sign for \"{moment.Mood}\", only {string.Join(", ", Voices.Keys)}");
        var voice = Voices.GetValueOrDefault(moment.Mood, DefaultVoice);

        var row = new adventure_data
        {
            chara_id = [.. Enumerable.Repeat("", slotCount)],
            lighting = new int[slotCount], emote_id = new int[slotCount], slide = new int[slotCount],
            fadein = new int[slotCount], fadeout = new int[slotCount],
            pos = new int[slotCount], sort = new int[slotCount], direction = new int[slotCount],
            chara_name = moment.Speaker.Name, message_size = 1,
            voice = voice, voice_card_id = isNewVoice && voice != 0 ? moment.Speaker.Card : 0,
        };
        row.message = new LineReader(context).Read(moment.Entry, moment.Text, row);
        foreach (var actor in moment.OnStage)
        {
            var (slot, isLeaving) = (actor.Slot, moment.Leaving.Contains(actor));
            row.chara_id[slot] = $"{actor.Card}";
            row.pos[slot] = actor.Position;
            row.lighting[slot] = actor == moment.Speaker ? Highlighted : 0;
            row.sort[slot] = actor == moment.Speaker ? InFront : SameOrder;
            row.emote_id[slot] = actor == moment.Speaker ? mood?.ID ?? 0 : 0;
            // Facing the middle, and away from it when they leave.
            row.direction[slot] = actor.IsLeft != isLeaving ? FacesRight : 0;
            row.slide[slot] = isLeaving ? actor.IsLeft ? ToLeft : ToRight : !moment.Entering.Contains(actor) ? 0 : actor.IsLeft ? FromLeft : FromRight;
        }
        return row;
    }

    [GeneratedRegex(@"^(?<who>[^:()]+?)( \((?<mood>[^)]+)\))?: (?<text>.+)$")]
    static partial Regex Speech { get; }

    [GeneratedRegex(@"^(?<who>.+?)( \((?<card>.+)\))? (?<how>left|right|enters left|enters right|leaves)$")]
    static partial Regex Direction { get; }

    /// <summary>Somebody on stage, from entrance to exit.</summary>
    sealed record StageActor(string Name, int Card, int Slot, bool IsLeft)
    {
        public int Position { get; set; }
    }

    /// <param name="OnStage">Includes those who are just leaving.</param>
    sealed record Moment(Entry Entry, string Mood, string Text, StageActor Speaker, StageActor[] OnStage, StageActor[] Entering, StageActor[] Leaving);
}
