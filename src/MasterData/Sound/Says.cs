namespace Morvesk;

/// <summary>The spoken lines of cards, by their numbers in the voice data: <c>SoundManager.PlayVoice(card.ID, Says.Strike)</c>.</summary>
public static class Says
{
    public const int
        Name = 110,
        Greeting = 120,
        StoryBegins = 130,
        BattleBegins = 140,
        Ready = 160, // on entering the board, or when its turn begins
        Formation = 170,
        Strike = 200,
        Falls = 210,
        Waits = 220,
        Won = 230,
        Lost = 240,
        OwnFormation = 260, // about a formation of the speaker's own side
        OtherFormation = 270;
}
