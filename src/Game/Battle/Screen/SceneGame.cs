using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The battle. It makes everything ready while it is still hidden, then the road leads, and the player's touches go onto it.</summary>
public sealed partial class SceneGame : SceneBase
{
    BattleRun? run;

    protected override async Task BeforeInitializeScreen()
    {
        Stage.Clock.Scale = 1;
        ApplicationManager.SetFrameRateState(FrameRateState.Loading);
        Stage.Put<IBattleSound>(SoundManager);
        Stage.Put<IBattleServer>(Stage.RPCBattle);
        run = new BattleRun(Node, DATA.battleinit ?? throw new Failure("There is no battle to begin."));
        await run.Load();
        run.Begin();
    }

    protected override Task InitializeScreenCoroutine()
    {
        ApplicationManager.SetFrameRateState(FrameRateState.Battle);
        _ = Run(run!.Play);
        return Task.CompletedTask;
    }
}
