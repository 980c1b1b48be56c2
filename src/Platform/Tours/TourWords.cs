namespace Morvesk.Platform;

/// <summary>The commands that every tour knows.</summary>
static class TourWords
{
    static readonly Dictionary<string, TourWord> Usual = new()
    {
        ["size"] = static line =>
        {
            var sizes = line.Sizes().ToArray();
            return player => player.Camera.Use(sizes);
        },
        ["wait"] = Expect,
        ["expect"] = Expect,
        ["gone"] = static line =>
        {
            var target = line.Target();
            return player => player.Until(() => !player.Eyes.Sees(target), $"{target} is still there");
        },
        ["tap"] = static line =>
        {
            var element = line.Element();
            return player => player.Hold(element, 0);
        },
        ["hold"] = static line =>
        {
            var (element, seconds) = (line.Element(), line.Number("the time in seconds"));
            return player => player.Hold(element, seconds);
        },
        ["drag"] = static line => Drag(line, rests: true),
        ["flick"] = static line => Drag(line, rests: false),
        ["grab"] = static line =>
        {
            var element = line.Element();
            return player => player.PressOn(element);
        },
        ["carry"] = static line =>
        {
            var target = line.Element();
            return player => player.MoveTo(target);
        },
        ["drop"] = static _ => static player => player.Release(),
        ["wheel"] = static line =>
        {
            var element = line.Element();
            if (line.Takes("to"))
            {
                var target = line.Target();
                return player => player.Wheel(element, target);
            }
            var notches = line.Number("the number of notches");
            return player => player.Wheel(element, notches);
        },
        ["type"] = static line =>
        {
            var text = line.Quoted();
            return player => player.Type(text);
        },
        ["press"] = static line =>
        {
            var word = line.Word("the key");
            var key = word == "Back" ? Key.Escape : Enum.TryParse<Key>(word, out var known) ? known : throw line.Error($"there is no key {word}");
            return player => player.Press(key);
        },
        ["leave"] = static line =>
        {
            var target = line.Target();
            return player => player.Leave(target);
        },
        ["save"] = static line =>
        {
            var name = line.Word("the name of the picture");
            return player => player.Camera.Save(name);
        },
        ["snap"] = static line =>
        {
            var name = line.Word("the name of the picture");
            return player => player.Camera.Snap(name);
        },
        ["pause"] = static line =>
        {
            var seconds = line.Number("the time in seconds");
            return _ => Wait.RealSeconds(seconds);
        },
        ["speed"] = static line =>
        {
            var speed = line.Number("how many times as fast the game runs");
            return player =>
            {
                player.Stage.Clock.Scale = speed;
                return Task.CompletedTask;
            };
        },
        ["tell"] = static line =>
        {
            var element = line.Element();
            return player => player.Tell(element);
        },
        ["hear"] = static _ => static player => player.Hear(),
        ["clock"] = static _ => static player => player.StartClock(),
        ["time"] = static line =>
        {
            var name = line.Rest();
            return player => player.TellTime(name);
        },
    };

    public static TourStep Read(TourLine line, IReadOnlyDictionary<string, TourWord> more)
    {
        var word = line.Word("the step");
        if (!more.TryGetValue(word, out var read) && !Usual.TryGetValue(word, out read))
            throw line.Error($"a step is one of: {string.Join(", ", Usual.Keys.Concat(more.Keys))}");
        var step = read(line);
        line.End();
        return step;
    }

    static TourStep Expect(TourLine line)
    {
        List<TourTarget> targets = [line.Target()];
        while (line.Takes("or"))
            targets.Add(line.Target());
        return player => player.Until(() => targets.Exists(player.Eyes.Sees), $"{string.Join(" or ", targets)} did not appear");
    }

    static TourStep Drag(TourLine line, bool rests)
    {
        var element = line.Element();
        if (line.Takes("to"))
        {
            var target = line.Element();
            return player => player.Drag(element, target, rests);
        }
        if (!line.Takes("by"))
            throw line.Error("it needs \"to ELEMENT\" or \"by X Y\"");
        var way = new System.Numerics.Vector2(line.Number("the way to the right"), line.Number("the way up"));
        return player => player.Drag(element, way, rests);
    }
}
