using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>A battle of which only the close-ups are seen.</summary>
public sealed class CloseUpScene : SceneBase
{
    public CloseUpScene(Node node) : base(node)
    {
        BattleStub.RegisterAll(Stage);
        var layers = new BattleLayers(node);
        Stage.Register(layers);
        _ = new CloseUp(layers.Overlay);
        _ = new BattleManager(layers.Overlay);
        _ = new AbilityBattleManager(layers.Overlay);
        _ = new GameLock(layers.TouchMasks);
        _ = new CutsceneAnimator(layers.Overlay, layers.TouchMasks);
        Stage.Register<IBattleSound>(Stage.Instance<SoundManager>());
    }

    protected override async Task BeforeInitializeScreen()
    {
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_PARTS, SceneID);
        var start = PracticeBattles.Create(3);
        start.stageId = SD.sd_Stage.First(stage => stage.gra_id == (Argument is Demo demo ? demo.FieldNumber : 1)).ID;
        await new BattleRun(Node, start).Load();
    }

    protected override async Task InitializeScreenCoroutine()
    {
        if (Argument is not Demo demo)
            return;
        await demo.Play(this);
        SceneManager.SetScene("CloseUps");
    }

    /// <param name="FieldNumber">Of the field where it happens, from 1 to 10.</param>
    public sealed record Demo(Func<CloseUpScene, Task> Play, int FieldNumber);

    public async Task Fight(bool isOwnAttack, string attacker, string target, int damage, int? counterDamage, bool isRanged)
    {
        var data = Stage.Get<GameManager>().BattleData;
        data.ResetBattleScene();
        data.battleScene = true;
        data.battleActor = isOwnAttack ? data.myActor : data.enemyActor;
        data.range = new() { type = isRanged ? RANGE_TYPE.INDIRECT_ATTACK : default };
        var (first, second) = (CreateUnitValue(attacker, isOwnAttack, counterDamage), CreateUnitValue(target, !isOwnAttack, damage));
        data.leaderDead = second.value.units is { isdead: true, sdata.attribute: SoldierKind.Leader };
        data.SetUnitA(first);
        data.SetUnitT(second);
        data.AddHit(second);
        data.AddHit(first);
        await Stage.Get<BattleManager>().PlayBattle(data);
    }

    /// <param name="own">None when this general does not come; likewise for the other.</param>
    public Task Duel(string? own, string? other, bool isOwnChallenge, bool isOwnDead = false, bool isOtherDead = false) =>
        Stage.Get<AbilityBattleManager>().PlayDuel(
            own is null ? null : CreateUnitValue(own, isOwn: true, isOwnDead ? 99 : 0),
            other is null ? null : CreateUnitValue(other, isOwn: false, isOtherDead ? 99 : 0), isOwnChallenge);

    public async Task PlayFormation(staticdata.Formation formation, bool isOwn)
    {
        var scenes = Stage.Get<CutsceneAnimator>();
        CommandFormationUser.PrepareScene(scenes, formation, isOwn);
        await scenes.PlayCutscene(formation.cutscene);
    }

    /// <summary>A card that is on the field for this demo only.</summary>
    UnitValue CreateUnitValue(string name, bool isOwn, int? damage)
    {
        var manager = Stage.Get<GameManager>();
        var side = isOwn ? manager.BattleData.myActor : manager.BattleData.enemyActor;
        var card = Array.Find(SD.sd_Card, row => row.name == name) ?? throw new ArgumentException($"There is no card {name}.");
        var unit = new QaUnitParam(manager.game, new battle_card { id = card.ID, buid = (short)(isOwn ? 901 : 902) }, side, 0, null);
        var shown = new UnitParams(unit, Array.Find(SD.sd_Model, row => row.ID == card.bushou_id), manager.BattleData) { View = manager.GetMyLeader().View };
        unit.hp = Math.Max(0, card.hp - (damage ?? 0));
        return new(new(unit.Copy()) { hpDown = damage is null ? null : Math.Min(damage.Value, card.hp) }, shown);
    }
}
