using staticdata;

namespace Morvesk;

/// <summary>Starts puzzles. It belongs to the game, since the list of puzzles no longer exists when one is repeated.</summary>
public sealed class PuzzleBattles(Node node) : SingletonComponent<PuzzleBattles>(node)
{
    const int MusicId = 12021; // as in story battles

    TsumeSyogi? lastPuzzle;

    /// <summary>The name of the last puzzle.</summary>
    public string Name => lastPuzzle?.menu_title ?? "";

    public async Task StartBattle(TsumeSyogi puzzle)
    {
        lastPuzzle = puzzle;
        var settings = Stage.BattleSettings;
        settings.Solo();
        (settings.battle_type, settings.tutorial_type, settings.story_subtitle, settings.bgm_id) = (BattleKind.PUZZLE, 0, puzzle.menu_title, MusicId);
        await Stage.RPCBattle.TsumeSyogiBattle(puzzle.setting_id);
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>Restarts the last puzzle.</summary>
    public Task Restart() => StartBattle(lastPuzzle ?? throw new Failure("There was no puzzle before this one."));
}
