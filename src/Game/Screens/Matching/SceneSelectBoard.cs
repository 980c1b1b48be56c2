using R3;
using static Morvesk.BattleSettings;

namespace Morvesk;

/// <summary>Chooses the computer's difficulty, the size of the board, and the field.</summary>
public sealed partial class SceneSelectBoard : SceneBase
{
    /// <summary>The argument if it is for a room, where there is no computer opponent.</summary>
    const int RoomArgument = 5;

    bool isForRoom;
    int previousStageId;
    int previousBoardType;

    BattleSettings Settings => Stage.BattleSettings;

    protected override async Task BeforeInitializeScreen()
    {
        isForRoom = Argument is RoomArgument;
        difficultyPanel.Active = !isForRoom;
        (previousStageId, previousBoardType) = (Settings.StageID!.Value, Settings.boardType);
        SetDifficulty(DIFFICULTY.EASY);
        UpdateBoardSize(Settings.boardType);
        await ShowStage(previousStageId);
        Settings.StageID.Skip(1).Subscribe(id => RunGuarded(() => ShowStage(id))).DisposeWith(this);
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Tap);
        if (isForRoom)
            SceneManager.RemoveScene(SceneID);
        else
            SceneManager.AddScene(SceneName.SceneSelectBoardConfirm);
    }

    /// <summary>Restores the settings of a room.</summary>
    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        if (isForRoom)
            (Settings.StageID!.Value, Settings.boardType) = (previousStageId, previousBoardType);
        SceneManager.RemoveScene(SceneID);
    }

    void ChooseField()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneSelectField, isForRoom ? 1 : 0);
    }

    void ChooseSize(int boardtype)
    {
        SoundManager.PlaySE(SE.Choose);
        UpdateBoardSize(boardtype);
    }

    void ChooseDifficulty(DIFFICULTY difficulty)
    {
        SoundManager.PlaySE(SE.Tap);
        SetDifficulty(difficulty);
    }

    void SetDifficulty(DIFFICULTY difficulty)
    {
        Settings.difficulty = difficulty;
        difficulties[(int)difficulty - 1].IsOn.Value = true;
    }

    void UpdateBoardSize(int boardtype)
    {
        if (sizes.ElementAtOrDefault(boardtype - SmallBoardType) is not { } size)
            return;
        Settings.boardType = boardtype;
        size.IsOn.Value = true;
    }

    async Task ShowStage(int id)
    {
        if (Array.Find(SD.sd_Stage, stage => stage.ID == id) is not { } stage)
            return;
        stageName.Value = stage.name;
        await stageImage.Load(stage.AssetBundle(), stage.AssetLarge());
    }
}
