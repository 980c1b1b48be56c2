using System.Text.RegularExpressions;
using Morvesk.Content.Texts.Voices;
using staticdata;

namespace Morvesk.Content.Story.Script;

/// <summary>Turns a written scene into the rows that the adventure screen plays: one for each line that is spoken.</summary>
sealed partial class SceneReader(Library library)
{
    // Codes of a row.
    const int Lit = 1, InFront = 2, AsBefore = 3, LooksRight = 1;
    const int FromLeft = 13, FromRight = 23, ToLeft = 33, ToRight = 43;

    const int PlainVoice = 110;

    /// <summary>The call before a spoken line, by mood. Silence has none.</summary>
    static readonly Dictionary<string, int> Voices = new()
    {
        ["anger"] = 130, ["joy"] = 170, ["surprise"] = 220, ["thought"] = 280, ["question"] = 280, ["love"] = 290, ["silence"] = 0,
    };

    /// <summary>Positions of people on the left and right, by the largest number on stage at once. So nobody ever has to step aside.</summary>
    static readonly (int[] Left, int[] Right)[] Places = [([], []), ([3], [3]), ([2], [4]), ([1, 3], [5, 3])];

    public adventure_data[] Read(Entry scene, string background)
    {
        var moments = Follow(scene);
        if (moments is [])
            library.Reject(scene, "nobody speaks in this scene");
        GivePlaces(scene, moments);

        var slots = moments.SelectMany(moment => moment.Here).Select(stay => stay.Slot + 1).DefaultIfEmpty().Max();
        var lastSpeaker = "";
        return [.. moments.Select((moment, index) =>
        {
            var row = Row(moment, slots, isNewVoice: moment.Speaker.Name != lastSpeaker);
            (row.ID, row.background, lastSpeaker) = (index + 1, background, moment.Speaker.Name);
            return row;
        })];
    }

    /// <summary>Reads who comes and goes between the lines.</summary>
    List<Moment> Follow(Entry scene)
    {
        var moments = new List<Moment>();
        Dictionary<string, int> slots = []; // everybody who appears has one
        List<Stay> here = [], came = [], went = [];
        foreach (var entry in scene.Under)
        {
            if (Speech.Match(entry.Text) is not { Success: true } speech)
            {
                foreach (var direction in entry.Text.Split(',', StringSplitOptions.TrimEntries))
                    Move(entry, direction);
                continue;
            }
            var name = speech.Groups["who"].Value;
            if (here.Find(stay => stay.Name == name) is not { } speaker)
            {
                library.Reject(entry, $"{name} speaks, but is not on stage");
                continue;
            }
            moments.Add(new(entry, speech.Groups["mood"].Value, speech.Groups["text"].Value, speaker, [.. here, .. went], [.. came], [.. went]));
            came.Clear();
            went.Clear();
        }
        if (came.Count + went.Count > 0)
            library.Reject(scene.Under[^1], "nobody speaks after this, so it will not be seen");
        return moments;

        void Move(Entry entry, string direction)
        {
            var move = Direction.Match(direction);
            var (name, how) = (move.Groups["who"].Value, move.Groups["how"].Value);
            var stay = here.Find(stay => stay.Name == name);
            if (!move.Success)
                library.Reject(entry, $"\"{direction}\" is neither a line (\"Name: …\") nor a direction (\"Name left\", \"Name enters right\", \"Name leaves\")");
            else if (how is "leaves" && stay is not null && !moments.Exists(moment => moment.Here.Contains(stay)))
                library.Reject(entry, $"{name} leaves before anybody has spoken, and will not be seen");
            else if (how is "leaves" && stay is not null)
            {
                here.Remove(stay);
                went.Add(stay);
            }
            else if (how is "leaves" || stay is not null)
                library.Reject(entry, how is "leaves" ? $"{name} leaves, but is not on stage" : $"{name} is on stage already");
            else if (went.Exists(stay => stay.Name == name))
                library.Reject(entry, $"{name} comes back before anybody has spoken");
            else if (how is "left" or "right" && moments.Count > 0)
                library.Reject(entry, $"{name} must enter, since the scene has begun");
            else if (Figure(entry, name, move.Groups["card"].Value) is { } card)
            {
                slots.TryAdd(name, slots.Count);
                stay = new(name, card.ID, slots[name], how.EndsWith("left"));
                here.Add(stay);
                if (how.StartsWith("enters"))
                    came.Add(stay);
            }
        }
    }

    Card? Figure(Entry entry, string name, string card) => card is "" ? library.Person(entry, name) : library.UnitCard(entry, card);

    void GivePlaces(Entry scene, List<Moment> moments)
    {
        var most = moments.Select(moment => moment.Here.Length - moment.Went.Length).DefaultIfEmpty().Max();
        if (most >= Places.Length)
        {
            library.Reject(scene, $"{most} people stand on stage at once; there is room for {Places.Length - 1}");
            return;
        }
        foreach (var moment in moments)
        {
            var staying = moment.Here.Except(moment.Went).ToArray();
            foreach (var stay in staying.Where(stay => stay.Place == 0))
            {
                var places = stay.IsLeft ? Places[most].Left : Places[most].Right;
                stay.Place = places.FirstOrDefault(place => !staying.Any(other => other.Place == place));
                if (stay.Place == 0)
                    library.Reject(moment.Entry, $"there is no room for {stay.Name} on the {(stay.IsLeft ? "left" : "right")}");
            }
        }
    }

    adventure_data Row(Moment moment, int slots, bool isNewVoice)
    {
        var mood = moment.Mood is "" ? null : Array.Find(StoryEmotes.All, emote => emote.front == $"emote-{moment.Mood}");
        if (moment.Mood is not "" && mood is null)
            library.Reject(moment.Entry, $"there is no sign for \"{moment.Mood}\", only {string.Join(", ", Voices.Keys)}");
        var voice = Voices.GetValueOrDefault(moment.Mood, PlainVoice);

        var row = new adventure_data
        {
            chara_id = [.. Enumerable.Repeat("", slots)],
            lighting = new int[slots], emote_id = new int[slots], slide = new int[slots], fadein = new int[slots], fadeout = new int[slots],
            pos = new int[slots], sort = new int[slots], direction = new int[slots],
            chara_name = moment.Speaker.Name, message_size = 1,
            voice = voice, voice_card_id = isNewVoice && voice != 0 ? moment.Speaker.Card : 0,
        };
        row.message = new LineReader(library).Read(moment.Entry, moment.Text, row);
        foreach (var stay in moment.Here)
        {
            var (slot, leaves) = (stay.Slot, moment.Went.Contains(stay));
            row.chara_id[slot] = $"{stay.Card}";
            row.pos[slot] = stay.Place;
            row.lighting[slot] = stay == moment.Speaker ? Lit : 0;
            row.sort[slot] = stay == moment.Speaker ? InFront : AsBefore;
            row.emote_id[slot] = stay == moment.Speaker ? mood?.ID ?? 0 : 0;
            // Facing the middle, and away from it when they leave.
            row.direction[slot] = stay.IsLeft != leaves ? LooksRight : 0;
            row.slide[slot] = leaves ? stay.IsLeft ? ToLeft : ToRight : !moment.Came.Contains(stay) ? 0 : stay.IsLeft ? FromLeft : FromRight;
        }
        return row;
    }

    [GeneratedRegex(@"^(?<who>[^:()]+?)( \((?<mood>[^)]+)\))?: (?<text>.+)$")]
    static partial Regex Speech { get; }

    [GeneratedRegex(@"^(?<who>.+?)( \((?<card>.+)\))? (?<how>left|right|enters left|enters right|leaves)$")]
    static partial Regex Direction { get; }

    /// <summary>Somebody on stage, from entrance to exit.</summary>
    sealed record Stay(string Name, int Card, int Slot, bool IsLeft)
    {
        public int Place { get; set; }
    }

    /// <param name="Here">Includes those who are just leaving.</param>
    sealed record Moment(Entry Entry, string Mood, string Text, Stay Speaker, Stay[] Here, Stay[] Came, Stay[] Went);
}
