namespace Morvesk;

/// <summary>The spoken lines of cards, by their numbers in the voice data: <c>SoundManager.PlayVoice(card.ID, VoiceLine.Strike)</c>.</summary>
public static class VoiceLine
{
    public const int
        Name = 110,
        Greeting = 120,
        StoryStart = 130,
        BattleStart = 140,
        SummonOrTurnStart = 160,
        FormationCall = 170,
        Strike = 200,
        Death = 210,
        Waiting = 220,
        Won = 230,
        Lost = 240,
        OwnFormation = 260, // about a formation of the speaker's own side
        EnemyFormation = 270;
}
