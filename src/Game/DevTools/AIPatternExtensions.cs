using staticdata;

namespace Morvesk;

static class AIPatternExtensions
{
    /// <summary>A copy in which people have an AI pattern too. Without one, the computer only ends their turns.</summary>
    public static battle_init_data WithAIForHumans(this battle_init_data start, AIPattern pattern)
    {
        var copy = Json.Read<battle_init_data>(Json.Write(start));
        foreach (var person in copy.decks.Where(side => side.ai == 0))
            person.ai = (short)pattern.ID;
        return copy;
    }
}
