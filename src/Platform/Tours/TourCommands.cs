namespace Morvesk.Platform;

/// <summary>The commands that every tour knows.</summary>
static class TourCommands
{
    static readonly Dictionary<string, TourCommand> BuiltIn = new()
    {
        ["size"] = static line =>
        {
            var sizes = line.ReadSizes().ToArray();
            return player => player.Camera.SetSizes(sizes);
        },
        ["wait"] = Expect,
        ["expect"] = Expect,
        ["gone"] = static line =>
        {
            var target = line.ReadElementOrText();
            return player => player.Until(() => !player.Screen.Shows(target), $"{target} is still there");
        },
        ["tap"] = static line =>
        {
            var element = line.ReadElement();
            return player => player.Hold(element, 0);
        },
        ["hold"] = static line =>
        {
            var (element, seconds) = (line.ReadElement(), line.ReadNumber("the time in seconds"));
            return player => player.Hold(element, seconds);
        },
        ["drag"] = static line => Drag(line, pauseAtEnd: true),
        ["flick"] = static line => Drag(line, pauseAtEnd: false),
        ["grab"] = static line =>
        {
            var element = line.ReadElement();
            return player => player.BeginPressOn(element);
        },
        ["carry"] = static line =>
        {
            var target = line.ReadElement();
            return player => player.MoveTo(target);
        },
        ["drop"] = static _ => static player => player.Release(),
        ["wheel"] = static line =>
        {
            var element = line.ReadElement();
            if (line.TrySkip("to"))
            {
                var target = line.ReadElementOrText();
                return player => player.ScrollDownTo(element, target);
            }
            var notches = line.ReadNumber("the number of notches");
            return player => player.TurnWheel(element, notches);
        },
        ["type"] = static line =>
        {
            var text = line.ReadQuoted();
            return player => player.Type(text);
        },
        ["press"] = static line =>
        {
            var word = line.ReadWord("the key");
            var key = word == "Back" ? Key.Escape : Enum.TryParse<Key>(word, out var known) ? known : throw line.CreateError($"there is no key {word}");
            return player => player.Press(key);
        },
        ["leave"] = static line =>
        {
            var target = line.ReadElementOrText();
            return player => player.GoBackUntilGone(target);
        },
        ["save"] = static line =>
        {
            var name = line.ReadWord("the name of the picture");
            return player => player.Camera.SaveWhenStill(name);
        },
        ["snap"] = static line =>
        {
            var name = line.ReadWord("the name of the picture");
            return player => player.Camera.Snap(name);
        },
        ["pause"] = static line =>
        {
            var seconds = line.ReadNumber("the time in seconds");
            return _ => Wait.RealSeconds(seconds);
        },
        ["speed"] = static line =>
        {
            var speed = line.ReadNumber("how many times as fast the game runs");
            return player =>
            {
                player.Stage.Clock.Scale = speed;
                return Task.CompletedTask;
            };
        },
        ["tell"] = static line =>
        {
            var element = line.ReadElement();
            return player => player.LogText(element);
        },
        ["hear"] = static _ => static player => player.WaitForConsoleLine(),
        ["clock"] = static _ => static player => player.StartClock(),
        ["time"] = static line =>
        {
            var name = line.ReadRest();
            return player => player.LogTime(name);
        },
    };

    public static TourStep Read(TourLine line, IReadOnlyDictionary<string, TourCommand> custom)
    {
        var word = line.ReadWord("the step");
        if (!custom.TryGetValue(word, out var read) && !BuiltIn.TryGetValue(word, out read))
            throw line.CreateError($"a step is one of: {string.Join(", ", BuiltIn.Keys.Concat(custom.Keys))}");
        var step = read(line);
        line.ExpectEnd();
        return step;
    }

    static TourStep Expect(TourLine line)
    {
        List<TourTarget> targets = [line.ReadElementOrText()];
        while (line.TrySkip("or"))
            targets.Add(line.ReadElementOrText());
        return player => player.Until(() => targets.Exists(player.Screen.Shows), $"{string.Join(" or ", targets)} did not appear");
    }

    static TourStep Drag(TourLine line, bool pauseAtEnd)
    {
        var element = line.ReadElement();
        if (line.TrySkip("to"))
        {
            var target = line.ReadElement();
            return player => player.Drag(element, target, pauseAtEnd);
        }
        if (!line.TrySkip("by"))
            throw line.CreateError("it needs \"to ELEMENT\" or \"by X Y\"");
        var offset = new System.Numerics.Vector2(line.ReadNumber("the distance to the right"), line.ReadNumber("the distance up"));
        return player => player.Drag(element, offset, pauseAtEnd);
    }
}
