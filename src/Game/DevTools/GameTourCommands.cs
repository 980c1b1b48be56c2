namespace Morvesk;

/// <summary>Commands that this game adds to the language of tours.</summary>
public static class GameTourCommands
{
    public static IReadOnlyDictionary<string, TourCommand> All { get; } = new Dictionary<string, TourCommand>
    {
        ["fight"] = static line =>
        {
            if (line.TrySkip("won"))
                return static player => new BattleSolver(player).Win();
            var moment = BattleMoment.End;
            if (line.TrySkip("until") && !Enum.TryParse(line.ReadWord("the moment"), ignoreCase: true, out moment))
                throw line.CreateError($"a moment is one of: {string.Join(", ", Enum.GetNames<BattleMoment>()).ToLowerInvariant()}");
            return player => Fight(player, moment);
        },
        ["learn"] = static line =>
        {
            var goal = line.ReadElement();
            return player => (player.Stage.Root.GetAllInChildren<Newcomer>().LastOrDefault() ?? new(player)).LearnUntil(goal);
        },
        ["move"] = static line =>
        {
            var (source, target) = (line.ReadElementOrText().Name, line.ReadWord("a cell"));
            return player => new OneMove(player).Make(source, target);
        },
        ["tempo"] = static line => static player =>
        {
            player.Stage.Log.Write("tour", $"what was shown\n{player.Stage.Root.GetAllInChildren<Beginner>().Last().Timings}");
            return Task.CompletedTask;
        },
    };

    /// <summary>Continues the battle with the same beginner as the line before.</summary>
    static Task Fight(TourPlayer player, BattleMoment moment)
    {
        var beginners = player.Stage.Root.GetAllInChildren<Beginner>().ToArray();
        if (Array.FindLast(beginners, static beginner => !beginner.HasEnded) is { } playing)
            return playing.PlayUntil(moment);
        // Each would keep its whole battle in memory.
        foreach (var earlier in beginners)
            earlier.Node.Destroy();
        return new Beginner(player).PlayUntil(moment);
    }
}
