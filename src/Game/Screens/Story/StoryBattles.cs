namespace Morvesk;

/// <summary>
/// Starts the battles of stories. It belongs to the game, since the story's screen no longer exists when a lost battle is
/// repeated.
/// </summary>
public sealed class StoryBattles(Node node) : SingletonComponent<StoryBattles>(node)
{
    /// <summary>
    /// Lets the player choose a deck, then starts the battle. A player whose only deck for this leader is complete is not asked.
    /// The task doesn't wait for the choice.
    /// </summary>
    public async Task ChooseDeckAndStart()
    {
        Stage.BattleSettings.Solo();
        (Stage.BattleSettings.battle_type, Stage.BattleSettings.deckenemy) = (BattleKind.STORY, 1);
        Data.Story.OnSelectDeck = () => RunGuarded(StartBattle);
        if (RPCDeck.GetDecksParam().FindAll(deck => deck.deckparam.general_card_id == Data.Story.leaderid) is not [{ IsComplete: true } onlyDeck])
        {
            SoundManager.PlayLeaderBGM(Data.Story.leaderid); // a lost battle has stopped it
            SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_STORY);
            return;
        }
        Stage.BattleSettings.deckplayer = RPCDeck.LastDeckId = onlyDeck.GetDeckID();
        await StartBattle();
    }

    async Task StartBattle()
    {
        if (Data.Story.GetSingleStory(Stage.SingleStatus.selectstory) is { } stage)
            (Stage.BattleSettings.story_subtitle, Stage.BattleSettings.bgm_id) = (stage.sub_title, stage.bgm_id);
        await Stage.RPCBattle.StoryBattleStart(Stage.BattleSettings.deckplayer, DATA.story_detail!.battle_data.ID);
        RoomServiceManager.offlineMode();
        SceneManager.SetScene(SceneName.SceneTips);
    }
}
