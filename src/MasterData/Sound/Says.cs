namespace Morvesk;

/// <summary>What cards say, by the numbers of the lines in their voices: <c>SoundManager.PlayVoice(card.ID, Says.Strike)</c>.</summary>
public static class Says
{
    public const int
        Name = 110,
        Greeting = 120,
        StoryBegins = 130,
        BattleBegins = 140,
        Ready = 160, // on the board, or on turn
        Formation = 170,
        Strike = 200,
        Falls = 210,
        Waits = 220,
        Won = 230,
        Lost = 240,
        OwnFormation = 260, // seen by the one who forms up
        OtherFormation = 270;
}
