using Lib;

namespace Morvesk;

/// <summary>For developers: shows every field behind the board of a running battle.</summary>
sealed class BattleDebugManager : BattlePart
{
    readonly Dictionary<string, Image> stageDic = [];
    readonly Node stageScroll, stageScrollParent;

    public BattleDebugManager(Node node) : base(node)
    {
        Stage.Register(this);
        stageScroll = new("Stages", node) { Size = new(300, 700), Active = false };
        stageScrollParent = stageScroll.Board().ScrollList(gap: 4);
    }

    /// <summary>While this is off, the fields are neither loaded nor listed.</summary>
    public bool debug { get; init; }

    /// <summary>Loads all fields and lists them.</summary>
    public async Task AllStageSetAsync()
    {
        if (!debug)
            return;
        stageDic.Clear();
        foreach (var id in SD.sd_Stage.Select(stage => stage.gra_id).Distinct().Where(id => id != 0))
        {
            var name = $"stage_{id}";
            var picture = await ABLoader.LoadAssetAsync<Sprite>(name, "stage-bundle@v1") ?? throw new Failure($"There is no picture {name}.");
            var stage = Layers.Background.Picture(852, 1386);
            (stage.Sprite, stage.Node.Active) = (picture, false);
            stageDic[name] = stage;
            stageScrollParent.FlatButton(name, name, "", () => StageButton(name), width: 240, height: 56);
        }
    }

    /// <summary>Shows one field in place of all others.</summary>
    public void StageButton(string name)
    {
        StageSpawnController.ActiveStage(false);
        foreach (var (other, stage) in stageDic)
            stage.Node.Active = other == name;
        StageScrollActive();
    }

    /// <summary>Opens or closes the list.</summary>
    public void StageScrollActive()
    {
        if (debug)
            stageScroll.Active = !stageScroll.Active;
    }
}
