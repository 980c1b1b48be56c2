using QaGameLib.BattleCore;

namespace Morvesk.Tests;

/// <summary>One device on which a fool plays, and whoever looks over the fool's shoulder.</summary>
sealed class FoolishSide
{
    /// <summary>How long the fool plays before being asked to hold still.</summary>
    const double Spell = 20;

    readonly Stage stage;
    readonly FoolishPlayer player;
    readonly Truth truth;
    readonly string name;
    string told = "";
    double due = Spell;

    /// <param name="seed">Each leads to other follies.</param>
    public FoolishSide(Stage stage, int seed)
    {
        this.stage = stage;
        name = $"{seed} {Manager.BattleData.myActor}";
        (player, truth) = (new(stage.One<BattleLayers>().Board, seed), new(Manager));
        stage.One<BattleCommandManager>().Shown += (kind, _) => told = $"{kind}";
        stage.LocalStore.SetSetting(new() { battle = 1 });
    }

    public GameManager Manager => stage.One<GameManager>();

    public List<string> Lies { get; } = [];

    /// <summary>Whether all that has happened has been shown, and nothing more comes until somebody moves.</summary>
    public bool IsQuiet => player.HoldsStill && stage.One<BattleCommandManager>() is { IsEmpty: true } commands && commands.EndCommand()
        && !stage.One<BattleOperationCore>().WaitOperation && !stage.One<TargetUI>().TapActive && IsInBattle && !Manager.game.data.isGameEnd;

    bool IsInBattle => stage.One<InitializeDraw>().CheckFinish();

    /// <summary>After each frame.</summary>
    public void Watch()
    {
        player.IsAsked = stage.Clock.RealNow > due;
        if (IsInBattle && truth.Boast() is { } boast)
            Note(boast);
    }

    /// <summary>Then the fool may go on.</summary>
    public void Compare()
    {
        due = stage.Clock.RealNow + Spell;
        foreach (var lie in truth.Lies())
            Note(lie);
    }

    void Note(string lie)
    {
        if (Lies.Count < 10)
            Lies.Add($"{name}, turn {Manager.game.data.currentTurn}, {stage.Clock.Now:0.0} s, after {told}: {lie}");
    }
}
