namespace Morvesk;

/// <summary>Commands that this game adds to the language of tours.</summary>
public static class GameWords
{
    public static IReadOnlyDictionary<string, TourWord> All { get; } = new Dictionary<string, TourWord>
    {
        ["fight"] = static line =>
        {
            if (line.Takes("won"))
                return static player => new Victor(player).Win();
            var moment = Moment.End;
            if (line.Takes("until") && !Enum.TryParse(line.Word("the moment"), ignoreCase: true, out moment))
                throw line.Error($"a moment is one of: {string.Join(", ", Enum.GetNames<Moment>()).ToLowerInvariant()}");
            return player => Fight(player, moment);
        },
        ["learn"] = static line =>
        {
            var goal = line.Element();
            return player => (player.Stage.Root.GetAll<Newcomer>().LastOrDefault() ?? new(player)).LearnUntil(goal);
        },
        ["move"] = static line =>
        {
            var (who, target) = (line.Target().Name, line.Word("a cell"));
            return player => new OneMove(player).Make(who, target);
        },
        ["tempo"] = static line => static player =>
        {
            player.Stage.Log.Write("tour", $"what was shown\n{player.Stage.Root.GetAll<Beginner>().Last().Tempo}");
            return Task.CompletedTask;
        },
    };

    /// <summary>Continues the battle with the same beginner as the line before.</summary>
    static Task Fight(TourPlayer player, Moment moment)
    {
        var beginners = player.Stage.Root.GetAll<Beginner>().ToArray();
        if (Array.FindLast(beginners, static beginner => !beginner.HasEnded) is { } playing)
            return playing.PlayUntil(moment);
        // Each would keep its whole battle in memory.
        foreach (var earlier in beginners)
            earlier.Node.Destroy();
        return new Beginner(player).PlayUntil(moment);
    }
}
