namespace Morvesk;

/// <summary>
/// Leads into the battle of a story. It belongs to the game and not to the screen of the story, which is gone when a lost battle is
/// fought again.
/// </summary>
public sealed class StoryBattles(Node node) : SingletonComponent<StoryBattles>(node)
{
    /// <summary>Lets the player choose a deck, and begins with it. Whoever has only one for this leader is not asked.</summary>
    public async Task Enter()
    {
        Stage.BattleSettings.Solo();
        (Stage.BattleSettings.battle_type, Stage.BattleSettings.deckenemy) = (BattleKind.STORY, 1);
        Data.Story.OnSelectDeck = () => Launch(Begin);
        if (RPCDeck.GetDecksParam().FindAll(deck => deck.deckparam.general_card_id == Data.Story.leaderid) is not [{ IsComplete: true } only])
        {
            SoundManager.PlayLeaderBGM(Data.Story.leaderid); // after a lost battle it does not play any more
            SceneManager.AddScene(SceneName.SceneDeckSelect, SceneDeckSelect.DECK_SELECT_STORY);
            return;
        }
        Stage.BattleSettings.deckplayer = RPCDeck.LatestDeck = only.GetDeckID();
        await Begin();
    }

    async Task Begin()
    {
        if (Data.Story.GetSingleStory(Stage.SingleStatus.selectstory) is { } stage)
            (Stage.BattleSettings.story_subtitle, Stage.BattleSettings.bgm_id) = (stage.sub_title, stage.bgm_id);
        await Stage.RPCBattle.StoryBattleStart(Stage.BattleSettings.deckplayer, DATA.story_detail!.battle_data.ID);
        RoomServiceManager.offlineMode();
        SceneManager.SetScene(SceneName.SceneTips);
    }
}
