namespace Morvesk;

/// <summary>Celebrates a story that the player has just completed for the first time.</summary>
sealed class SelectLeaderAction(Node node) : GameComponent(node)
{
    readonly StoryAEPlayer compAEplayer = StoryBanners.CreateStoryEnd(node);

    public async Task CompAEPlay()
    {
        SoundManager.PlaySE(SE.Notice);
        compAEplayer.ReplaceText(0, "The story is told");
        await compAEplayer.Play();
    }
}
