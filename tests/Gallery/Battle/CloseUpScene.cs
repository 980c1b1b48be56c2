using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>A battle of which only the close-ups are seen.</summary>
public sealed class CloseUpScene : SceneBase
{
    public CloseUpScene(Node node) : base(node)
    {
        Silence.Put(Stage);
        var layers = new BattleLayers(node);
        Stage.Put(layers);
        _ = new CloseUp(layers.Shows);
        _ = new BattleManager(layers.Shows);
        _ = new AbilityBattleManager(layers.Shows);
        _ = new GameLock(layers.Masks);
        _ = new CutsceneAnimator(layers.Shows, layers.Masks);
        Stage.Put<IBattleSound>(Stage.Instance<SoundManager>());
    }

    protected override async Task BeforeInitializeScreen()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        var start = PracticeBattles.Start(3);
        start.stageId = SD.sd_Stage.First(stage => stage.gra_id == (Argument is Show show ? show.Picture : 1)).ID;
        await new BattleRun(Node, start).Load();
    }

    protected override async Task InitializeScreenCoroutine()
    {
        if (Argument is not Show show)
            return;
        await show.Play(this);
        SceneManager.SetScene("CloseUps");
    }

    /// <param name="Picture">Of the field where it happens, from 1 to 10.</param>
    public sealed record Show(Func<CloseUpScene, Task> Play, int Picture);

    public async Task Fight(bool isOwn, string attacker, string target, int damage, int? answer, bool isRanged)
    {
        var data = Stage.One<GameManager>().BattleData;
        data.ResetBattleScene();
        data.battleScene = true;
        data.battleActor = isOwn ? data.myActor : data.enemyActor;
        data.range = new() { type = isRanged ? RANGE_TYPE.INDIRECT_ATTACK : default };
        var (first, second) = (ValueOf(attacker, isOwn, answer), ValueOf(target, !isOwn, damage));
        data.leaderDead = second.value.units is { isdead: true, sdata.attribute: Soldier.Leader };
        data.SetUnitA(first);
        data.SetUnitT(second);
        data.AddBlow(second);
        data.AddBlow(first);
        await Stage.One<BattleManager>().PlayBattle(data);
    }

    /// <param name="own">None when this general does not come; likewise for the other.</param>
    public Task Duel(string? own, string? other, bool calls, bool isOwnDead = false, bool isOtherDead = false) => Stage.One<AbilityBattleManager>().PlayDuel(
        own is null ? null : ValueOf(own, isOwn: true, isOwnDead ? 99 : 0), other is null ? null : ValueOf(other, isOwn: false, isOtherDead ? 99 : 0), calls);

    public async Task Form(staticdata.Formation formation, bool isOwn)
    {
        var scenes = Stage.One<CutsceneAnimator>();
        CommandFormationUser.Fill(scenes, formation, isOwn);
        await scenes.PlayCutscene(formation.cutscene);
    }

    /// <summary>A card that is on the field for this show only.</summary>
    UnitValue ValueOf(string name, bool isOwn, int? loss)
    {
        var manager = Stage.One<GameManager>();
        var side = isOwn ? manager.BattleData.myActor : manager.BattleData.enemyActor;
        var card = Array.Find(SD.sd_Card, row => row.name == name) ?? throw new ArgumentException($"There is no card {name}.");
        var unit = new QaUnitParam(manager.game, new battle_card { id = card.ID, buid = (short)(isOwn ? 901 : 902) }, side, 0, null);
        var shown = new UnitParams(unit, Array.Find(SD.sd_Model, row => row.ID == card.bushou_id), manager.BattleData) { View = manager.GetMyLeader().View };
        unit.hp = Math.Max(0, card.hp - (loss ?? 0));
        return new(new(unit.Copy()) { hpDown = loss is null ? null : Math.Min(loss.Value, card.hp) }, shown);
    }
}
