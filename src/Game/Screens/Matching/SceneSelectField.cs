namespace Morvesk;

/// <summary>All fields, to choose one.</summary>
public sealed class SceneSelectField : ToggleScrollerBase
{
    const int ForRoom = 1;

    /// <summary>Stands in for others where the player wants a calm picture.</summary>
    const int SIMPLE_STAGE_ID = 111010;

    public SceneSelectField(Node node) : base(node)
    {
        var window = Window("Choose a field", 880);
        window.CloseButton();
        buttonaccept = window.Inside.Bottom(92).GoldButton("Button_Accept", "Choose", "check", width: 400);
        scrollcontroller = ToggleGrid(window.Inside.Inside(-20, 0, -20, 106), line => new(line, 156, 120, hasName: true));
    }

    protected override ScrollController scrollcontroller { get; }

    protected override PushButton buttonaccept { get; }

    protected override async Task InitializeScreenCoroutine()
    {
        var isRoom = Argument is ForRoom;
        var stages = SD.sd_Stage.Where(stage => (isRoom ? stage.room_stage : stage.cpu_stage) == 1 && stage.gra_id != 0 && stage.ID != SIMPLE_STAGE_ID).ToArray();
        await ToggleScrollerInitialize(
        [
            .. stages.Select((stage, index) => new ToggleScrollerItemParam
            {
                index = index, ID = stage.ID, assetbundlename = stage.AssetBundle(), graphicname = stage.Asset(), maskname = stage.AssetMask(), name = stage.name,
                // The list holds the fields on which the player has fought.
                isnew = !LocalStore.isNew(NEWID.STAGE, stage.ID),
                selectable = stage.asset_name.Length > 0,
            }),
        ], Math.Max(0, Array.FindIndex(stages, stage => stage.ID == Stage.BattleSettings.StageID!.Value)));
        await UpdateScrollPosition(1);
    }

    public override async Task OnPointerClick(Node element)
    {
        await base.OnPointerClick(element);
        switch (element.Name)
        {
            case "Button_Close" or "Button_Back":
                SoundManager.PlaySE(SE.Cancel);
                SceneManager.RemoveScene(SceneID);
                break;
            case "Button_Accept" when GetParam(selectedindex.Value) is { } chosen:
                SoundManager.PlaySE(SE.Tap);
                Stage.BattleSettings.StageID!.Value = chosen.ID;
                SceneManager.RemoveScene(SceneID);
                break;
        }
    }
}
