using QaGameLib.BattleCore;

namespace Morvesk.Arena.Lessons;

/// <summary>A move that a pupil can make now.</summary>
/// <param name="Who">The unit or card that does it.</param>
/// <param name="IsBlow">Whether it strikes or shoots at somebody.</param>
sealed record Choice(OpBase Operation, int Who, Position Cell, bool IsBlow);

/// <summary>Simulated pupils. One that chooses nothing ends the turn.</summary>
static class Pupils
{
    const int Leader = 101;

    /// <summary>Where the opponent's leader stands in every lesson.</summary>
    static readonly Position Goal = new(2, 0);

    public static readonly OrderedDictionary<string, Func<Choice[], Random, Choice?>> All = new()
    {
        ["a beginner"] = Beginner,
        ["strikes first"] = (choices, dice) => Any([.. choices.Where(choice => choice.IsBlow)], dice) ?? Beginner(choices, dice),
        ["is clumsy"] = (choices, dice) => dice.Next(3) == 0 ? Any(choices, dice) : Beginner(choices, dice),
        ["taps at random"] = (choices, dice) => Any([.. choices, null], dice),
        ["only ends turns"] = (_, _) => null,
        ["fights with the leader alone"] = (choices, dice) => Beginner([.. choices.Where(IsOfLeader)], dice),
        ["sends the leader after theirs"] = (choices, _) => choices.Where(IsOfLeader).MinBy(choice => Math.Abs(choice.Cell.x - Goal.x) + choice.Cell.y - Goal.y),
    };

    static bool IsOfLeader(Choice choice) => choice.Who == Leader;

    /// <summary>Picks any card or unit. It strikes if it can, and otherwise goes as far ahead as possible.</summary>
    static Choice? Beginner(Choice[] choices, Random dice) =>
        Any([.. choices.GroupBy(choice => choice.Who)], dice)?.MinBy(choice => (!choice.IsBlow, choice.Cell.y));

    static T? Any<T>(T[] items, Random dice) => items is [] ? default : items[dice.Next(items.Length)];
}
