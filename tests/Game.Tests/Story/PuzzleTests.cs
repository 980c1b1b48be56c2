using Morvesk.Arena.Puzzles;
using Morvesk.Content.Data;
using Morvesk.Content.Story.Puzzles;
using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>Puzzles as the real server sets them up and accepts them as solved.</summary>
public sealed class PuzzleTests : IDisposable
{
    const int TheLane = 6, Copper = 200;

    static readonly DATAPOOL data = GameData.Build();

    readonly RealServer server = new();
    readonly RpcStage game;

    public PuzzleTests()
    {
        game = new RpcStage(server.MasterData);
        game.Stage.Register(new HttpClient());
        game.Stage.DefineURL.GAMESERVER_URL = server.Address;
        game.Run(() => game.Stage.LogIn($"{Guid.NewGuid()}"));
    }

    DATAPOOL DATA => game.DATA;

    public void Dispose()
    {
        game.Dispose();
        server.Dispose();
    }

    [Fact]
    public void Each_puzzle_has_one_solution_which_never_depends_on_luck() =>
        Assert.Empty(PuzzleBook.Read(data).Puzzles.AsParallel().Select(puzzle => new Verdict(data, puzzle)).Where(verdict => !verdict.IsSound).Select(verdict => $"{verdict}"));

    [Fact]
    public void A_solved_puzzle_brings_its_reward_once_and_nothing_else()
    {
        var (presents, points) = (GetPresents(), DATA.pc!.bp);
        Play(TheLane, []);
        Assert.Equal(presents, GetPresents());

        for (var time = 0; time < 2; time++)
        {
            Play(TheLane, GetSolution(TheLane));
            Assert.Equal([$"For solving \"The Lane\" {Copper}", .. presents], GetPresents());
            Assert.Equal(points, DATA.BattleResultInfo!.bp);
        }
        Assert.Empty(DATA.advanced_missions!);
    }

    [Fact]
    public void Nobody_starts_a_puzzle_that_does_not_exist() => game.AssertFails(async () => await game.Stage.RPCBattle.TsumeSyogiBattle(99));

    void Play(int puzzle, OpBase[] moves)
    {
        game.Run(async () => await game.Stage.RPCBattle.TsumeSyogiBattle(puzzle));
        var battle = new SimulatedBattle(game, DATA.battleinit!, passiveAfterKills: 0);
        foreach (var operation in (OpBase[])[new OpGameStart(), new OpOpeningEnd(), new OpMariganReady(), new OpTurnStart(), .. moves])
            battle.Post(operation);
        battle.Finish();
        Assert.Equal(moves is not [], battle.IsWon);
        game.Run(() => game.Stage.RPCBattle.TurnEndLog(battle.Game));
        game.Run(() => game.Stage.RPCBattle.BattleResult(battle.Id, BattleKind.PUZZLE, 0, "won", "", new(), [], 0, 0));
        Assert.Equal(0, DATA.cheat_detected);
    }

    string[] GetPresents()
    {
        game.Run(() => game.Stage.RPCs.PresentListAsync());
        return [.. DATA.user_present!.Select(present => $"{present.present_text} {present.item_num}")];
    }

    static OpBase[] GetSolution(int number) => new PuzzleGame(data, PuzzleBook.Read(data).Find(number)!).Search().Solutions[0].Moves;
}
