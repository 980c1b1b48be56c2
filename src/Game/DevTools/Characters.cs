using staticdata;

namespace Morvesk;

static class Characters
{
    /// <summary>Lets the computer play for a person too: without a character it only ends its turns. Apart from that it changes nothing.</summary>
    public static battle_init_data WithCharacter(this battle_init_data start, AIPattern character)
    {
        var copy = Json.Read<battle_init_data>(Json.Write(start));
        foreach (var person in copy.decks.Where(side => side.ai == 0))
            person.ai = (short)character.ID;
        return copy;
    }
}
