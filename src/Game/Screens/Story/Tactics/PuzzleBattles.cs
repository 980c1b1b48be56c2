using staticdata;

namespace Morvesk;

/// <summary>Leads into a puzzle. It belongs to the game and not to the list, which is gone when a puzzle is tried again.</summary>
public sealed class PuzzleBattles(Node node) : SingletonComponent<PuzzleBattles>(node)
{
    const int Music = 12021; // as in battles of the stories

    TsumeSyogi? last;

    /// <summary>Of the last one.</summary>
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

    /// <summary>The same puzzle from its beginning.</summary>
    public Task Again() => Begin(last ?? throw new Failure("There was no puzzle before this one."));
}
