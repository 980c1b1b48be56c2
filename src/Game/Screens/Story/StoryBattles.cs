namespace Morvesk;

/// <summary>
/// Leads from a deck into the battle of a story. It belongs to the game and not to the screen of the story, which is gone when a lost battle is
/// fought again.
/// </summary>
public sealed class StoryBattles(Node node) : SingletonComponent<StoryBattles>(node)
{
    /// <summary>Lets the player choose a deck; the battle begins with it.</summary>
    public void ChooseDeck()
    {
        Stage.BattleSettings.Solo();
        (Stage.BattleSettings.battle_type, Stage.BattleSettings.deckenemy) = (BattleKind.STORY, 1);
        Data.Story.OnSelectDeck = () => Launch(Begin);
        SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_STORY);
    }

    async Task Begin()
    {
        await Stage.RPCBattle.StoryBattleStart(Stage.BattleSettings.deckplayer, DATA.story_detail!.battle_data.ID);
        RoomServiceManager.offlineMode();
        SceneManager.SetScene(SceneName.SceneTips);
    }
}
