using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>One device on which a fool plays, and whoever looks over the fool's shoulder.</summary>
sealed class FoolishSide
{
    /// <summary>How long the fool plays before being asked to hold still.</summary>
    const double PlaySeconds = 20;

    readonly Stage stage;
    readonly FoolishPlayer player;
    readonly ScreenChecker checker;
    readonly string name;
    string lastPlayed = "";
    double nextCheckTime = PlaySeconds;

    /// <param name="seed">Each leads to other follies.</param>
    public FoolishSide(Stage stage, int seed)
    {
        this.stage = stage;
        name = $"{seed} {Manager.BattleData.myActor}";
        (player, checker) = (new(stage.Get<BattleLayers>().Board, seed), new(Manager));
        stage.Get<BattleCommandManager>().Played += (kind, _) => lastPlayed = $"{kind}";
        stage.LocalStore.SetSetting(new() { battle = 1 });
    }

    public GameManager Manager => stage.Get<GameManager>();

    public List<string> Mismatches { get; } = [];

    /// <summary>Whether all that has happened has been shown, and nothing more comes until somebody moves.</summary>
    public bool IsIdle => player.IsPaused && stage.Get<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand()
        && !stage.Get<BattleOperationCore>().WaitOperation && !stage.Get<TargetUI>().TapActive && IsInBattle && !Manager.game.data.isGameEnd;

    bool IsInBattle => stage.Get<InitializeDraw>().CheckFinish();

    /// <summary>After each frame.</summary>
    public void Update()
    {
        player.ShouldPause = stage.Clock.RealNow > nextCheckTime;
        if (IsInBattle && checker.FindHandCounterExcess() is { } overcount)
            AddMismatch(overcount);
    }

    /// <summary>Then the fool may go on.</summary>
    public void CheckScreen()
    {
        nextCheckTime = stage.Clock.RealNow + PlaySeconds;
        foreach (var mismatch in checker.FindMismatches())
            AddMismatch(mismatch);
    }

    void AddMismatch(string mismatch)
    {
        if (Mismatches.Count < 10)
            Mismatches.Add($"{name}, turn {Manager.game.data.currentTurn}, {stage.Clock.Now:0.0} s, after {lastPlayed}: {mismatch}");
    }
}
