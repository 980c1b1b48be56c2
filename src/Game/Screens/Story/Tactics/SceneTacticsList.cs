using staticdata;
using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>The list of puzzles. Its argument is the difficulty to show; 0 for all.</summary>
public sealed partial class SceneTacticsList : SceneBase
{
    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        SceneManager.SetParts(SceneManager.PARTSTYPE.TITLE, SceneID);
        PartsTitle?.SetTitle("Tactics");
        PartsMenu?.SetButtonOn(PARTSMENUTYPE.BATTLE);
        var difficulty = Argument as int? ?? 0;
        foreach (var puzzle in SD.sd_TsumeSyogi.Where(puzzle => difficulty == 0 || puzzle.difficulty == difficulty))
            _ = new TacticsEntry(content, puzzle, DATA.solved_puzzles?.Contains(puzzle.setting_id) == true, () => StartPuzzle(puzzle));
        SoundManager.PlayBGM(BGM.Menus);
        await AddStrategistFigures();
    }

    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.GoHome(PARTSMENUTYPE.BATTLE);
        return Task.CompletedTask;
    }

    Task StartPuzzle(TsumeSyogi puzzle)
    {
        SoundManager.PlaySE(SE.Touch);
        return Stage.Instance<PuzzleBattles>().StartBattle(puzzle);
    }
}
