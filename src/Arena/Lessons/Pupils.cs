using QaGameLib.BattleCore;

namespace Morvesk.Arena.Lessons;

/// <summary>A move that a pupil can make now.</summary>
/// <param name="UnitId">The unit or card that does it.</param>
/// <param name="IsAttack">Whether it strikes or shoots at somebody.</param>
sealed record Choice(OpBase Operation, int UnitId, Position Cell, bool IsAttack);

/// <summary>Simulated pupils. One that chooses nothing ends the turn.</summary>
static class Pupils
{
    const int Leader = 101;

    /// <summary>Where the opponent's leader stands in every lesson.</summary>
    static readonly Position EnemyLeaderCell = new(2, 0);

    public static readonly OrderedDictionary<string, Func<Choice[], Random, Choice?>> All = new()
    {
        ["a beginner"] = ChooseAsBeginner,
        ["strikes first"] = (choices, random) => PickRandom([.. choices.Where(choice => choice.IsAttack)], random) ?? ChooseAsBeginner(choices, random),
        ["is clumsy"] = (choices, random) => random.Next(3) == 0 ? PickRandom(choices, random) : ChooseAsBeginner(choices, random),
        ["taps at random"] = (choices, random) => PickRandom([.. choices, null], random),
        ["only ends turns"] = (_, _) => null,
        ["fights with the leader alone"] = (choices, random) => ChooseAsBeginner([.. choices.Where(IsLeaderAction)], random),
        ["sends the leader after theirs"] = (choices, _) => choices.Where(IsLeaderAction).MinBy(choice => Math.Abs(choice.Cell.x - EnemyLeaderCell.x) + choice.Cell.y - EnemyLeaderCell.y),
    };

    static bool IsLeaderAction(Choice choice) => choice.UnitId == Leader;

    /// <summary>Picks any card or unit. It strikes if it can, and otherwise goes as far ahead as possible.</summary>
    static Choice? ChooseAsBeginner(Choice[] choices, Random random) =>
        PickRandom([.. choices.GroupBy(choice => choice.UnitId)], random)?.MinBy(choice => (!choice.IsAttack, choice.Cell.y));

    static T? PickRandom<T>(T[] items, Random random) => items is [] ? default : items[random.Next(items.Length)];
}
