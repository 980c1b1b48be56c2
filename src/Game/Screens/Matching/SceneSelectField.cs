namespace Morvesk;

/// <summary>Lets the player choose a field.</summary>
public sealed class SceneSelectField : ToggleScrollerBase
{
    const int RoomArgument = 1;

    /// <summary>Replaces other fields for players who want a calm background.</summary>
    const int SIMPLE_STAGE_ID = 111010;

    public SceneSelectField(Node node) : base(node)
    {
        var window = Window("Choose a field", 985);
        window.CloseButton(Cancel);
        buttonaccept = window.Content.Bottom(92).GoldButton("Button_Accept", "Choose", "check", Accept, width: 400);
        scrollcontroller = ToggleGrid(window.Content.Inset(-20, 0, -20, 106), line => new(line, 146, 112, hasName: true));
    }

    protected override ScrollController scrollcontroller { get; }

    protected override PushButton buttonaccept { get; }

    protected override async Task InitializeScreenCoroutine()
    {
        var isForRoom = Argument is RoomArgument;
        var stages = SD.sd_Stage.Where(stage => (isForRoom ? stage.room_stage : stage.cpu_stage) == 1 && stage.gra_id != 0 && stage.ID != SIMPLE_STAGE_ID).ToArray();
        await ToggleScrollerInitialize(
        [
            .. stages.Select((stage, index) => new ToggleScrollerItemParam
            {
                index = index, ID = stage.ID, assetbundlename = stage.AssetBundle(), graphicname = stage.Asset(), maskname = stage.AssetMask(), name = stage.name,
                // For fields, LocalStore lists those on which the player has already fought.
                isnew = !LocalStore.isNew(NEWID.STAGE, stage.ID),
                selectable = stage.asset_name.Length > 0,
            }),
        ], Math.Max(0, Array.FindIndex(stages, stage => stage.ID == Stage.BattleSettings.StageID!.Value)));
        await UpdateScrollPosition(1);
    }

    protected override int acceptsound => SE.Tap;

    protected override Task OnAccept(ToggleScrollerItemParam chosen)
    {
        Stage.BattleSettings.StageID!.Value = chosen.ID;
        return Task.CompletedTask;
    }
}
