using staticdata;

namespace Morvesk;

/// <summary>Shows the game's figures one at a time, with all their animations.</summary>
sealed partial class ModelViewerManager : SceneBase
{
    public enum AnimeType { IDLE, MOVE, ATTACK, SKILL, DAMAGE, DOWN }

    /// <summary>Indexed by <see cref="AnimeType"/>.</summary>
    static readonly string[] Triggers = ["idle", "charge", "combat", "skill", "damage", "death"];

    /// <summary>Figures are flat, so only the turn around their feet is seen.</summary>
    static readonly (float Angle, float Scale)[] PresetViews = [(0, 1), (180, 1), (238.36f, 1.5f), (121.64f, 1.5f)];

    Model? selectModel;
    int selectModelId;

    protected override async Task BeforeInitializeScreen()
    {
        Stage.Assets.UnloadUnused();
        SetModel(selectModelId);
        await modelViewer.ChangeModel(selectModel);
    }

    /// <param name="mid">The figure's index in the table.</param>
    public void SetModel(int mid)
    {
        selectModel = SD.sd_Model[mid];
        unitNameText.Value = $"{selectModel.ID} : {selectModel.name}\n{selectModel.player_unit}";
    }

    public void NextModel() => Step(1);

    public void PrevModel() => Step(-1);

    public void UnitAnimationPlay(AnimeType type) => modelViewer.SetTrigger(Triggers[(int)type]);

    public void SetHomePosition(int type) => modelViewer.SetUnitTransform(PresetViews[type].Angle, PresetViews[type].Scale);

    /// <summary>A viewer opened at the title has no home to return to yet.</summary>
    public void CloseViewer() => SceneManager.SetScene(DATA.pc is null ? SceneName.SceneTitle : SceneName.SceneHome);

    void Step(int offset)
    {
        selectModelId = (selectModelId + offset + SD.sd_Model.Length) % SD.sd_Model.Length;
        SetModel(selectModelId);
        _ = Run(() => modelViewer.ChangeModel(selectModel));
    }
}
