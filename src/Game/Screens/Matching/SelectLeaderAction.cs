namespace Morvesk;

/// <summary>Celebrates a story that the player has just completed for the first time.</summary>
sealed class SelectLeaderAction(Node shows) : GameComponent(shows)
{
    readonly StoryAEPlayer compAEplayer = StoryBanners.Told(shows);

    public async Task CompAEPlay()
    {
        SoundManager.PlaySE(SE.Notice);
        compAEplayer.ReplaceText(0, "The story is told");
        await compAEplayer.Play();
    }
}
