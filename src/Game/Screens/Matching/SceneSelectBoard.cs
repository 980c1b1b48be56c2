using R3;
using static Morvesk.BattleSettings;

namespace Morvesk;

/// <summary>Chooses the computer's difficulty, the size of the board, and the field.</summary>
public sealed partial class SceneSelectBoard : SceneBase
{
    /// <summary>The argument if it is for a room, where there is no computer opponent.</summary>
    const int ForRoom = 5;

    bool isRoom;
    int chosenStageId;
    int chosenBoardType;

    BattleSettings Settings => Stage.BattleSettings;

    protected override async Task BeforeInitializeScreen()
    {
        isRoom = Argument is ForRoom;
        computer.Active = !isRoom;
        (chosenStageId, chosenBoardType) = (Settings.StageID!.Value, Settings.boardType);
        Choose(DIFFICULTY.EASY);
        UpdateBoardSize(Settings.boardType);
        await ShowStage(chosenStageId);
        Settings.StageID.Skip(1).Subscribe(id => Launch(() => ShowStage(id))).EndWith(this);
    }

    void Accept()
    {
        SoundManager.PlaySE(SE.Tap);
        if (isRoom)
            SceneManager.RemoveScene(SceneID);
        else
            SceneManager.AddScene(SceneName.SceneSelectBoardConfirm);
    }

    /// <summary>Restores the settings of a room.</summary>
    void Close()
    {
        SoundManager.PlaySE(SE.Cancel);
        if (isRoom)
            (Settings.StageID!.Value, Settings.boardType) = (chosenStageId, chosenBoardType);
        SceneManager.RemoveScene(SceneID);
    }

    void ChooseField()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneSelectField, isRoom ? 1 : 0);
    }

    void ChooseSize(int boardtype)
    {
        SoundManager.PlaySE(SE.Choose);
        UpdateBoardSize(boardtype);
    }

    void ChooseDifficulty(DIFFICULTY difficulty)
    {
        SoundManager.PlaySE(SE.Tap);
        Choose(difficulty);
    }

    void Choose(DIFFICULTY difficulty)
    {
        Settings.difficulty = difficulty;
        difficulties[(int)difficulty - 1].IsOn.Value = true;
    }

    void UpdateBoardSize(int boardtype)
    {
        if (sizes.ElementAtOrDefault(boardtype - SmallBoard) is not { } size)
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
