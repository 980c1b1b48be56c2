using staticdata;

namespace Morvesk;

/// <summary>Starts puzzles. It belongs to the game, since the list of puzzles no longer exists when one is repeated.</summary>
public sealed class PuzzleBattles(Node node) : SingletonComponent<PuzzleBattles>(node)
{
    const int Music = 12021; // as in story battles

    TsumeSyogi? last;

    /// <summary>The name of the last puzzle.</summary>
    public string Name => last?.menu_title ?? "";

    public async Task Begin(TsumeSyogi puzzle)
    {
        last = puzzle;
        var settings = Stage.BattleSettings;
        settings.Solo();
        (settings.battle_type, settings.tutorial_type, settings.story_subtitle, settings.bgm_id) = (BattleKind.PUZZLE, 0, puzzle.menu_title, Music);
        await Stage.RPCBattle.TsumeSyogiBattle(puzzle.setting_id);
        SceneManager.SetScene(SceneName.SceneTips);
    }

    /// <summary>Restarts the last puzzle.</summary>
    public Task Again() => Begin(last ?? throw new Failure("There was no puzzle before this one."));
}
