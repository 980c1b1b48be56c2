using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

/// <summary>Beginners of all kinds play the lessons to their end, from where they may do what they like.</summary>
public class LessonTests : IStaticDataPool
{
    const int Battles = 40, Leader = 101;

    static readonly Dictionary<string, Func<OpBase[], Random, OpBase>> Players = new()
    {
        ["only ends his turns"] = (operations, _) => operations[^1],
        ["does anything"] = (operations, random) => operations[random.Next(operations.Length)],
        ["sends his leader alone against everybody"] = (operations, random) =>
            operations.OfType<OpMove>().Where(move => move.u == Leader).OrderBy(move => move.p.y).ThenBy(_ => random.Next()).FirstOrDefault() ?? operations[^1],
    };

    public DATAPOOL SD { get; } = GameData.Build();

    public static IEnumerable<object[]> All => from lesson in (int[])[1, 2, 3] from player in Players.Keys select new object[] { lesson, player };

    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_loses_a_lesson(int lesson, string player)
    {
        for (var seed = 0; seed < Battles; seed++)
        {
            var battle = LessonRules.Play(new Examination(SD), Array.Find(SD.sd_TutorialBattle, row => row.ID == lesson)!);
            var random = new Random(seed);
            while (!battle.data.isGameEnd)
            {
                var computer = new NewAI(battle, battle.data.turnPlayer);
                var operation = computer.DoOperation()!;
                if (battle.data.turnPlayer == Actor.PLAYER)
                    operation = Players[player]([.. computer.var_oper.Where(candidate => candidate is not tryStayHere).Select(candidate => candidate.getOPer()).OfType<OpBase>().OrderBy(candidate => candidate is OpTurnEnd)], random);
                if (!battle.PostOperation(operation))
                    battle.PostOperation(new OpTurnEnd(battle.data.currentPlayer.uid));
            }
            var end = battle.GetTimelines().Last(record => record.type == TL_Type.GAME_END);
            Assert.True(end.user == Actor.PLAYER, $"lost with the seed {seed}, in turn {battle.data.currentTurn}, with the code {end.what}");
        }
    }
}
