using QaGameLib.BattleCore;

namespace Morvesk.Arena.Scenarios;

/// <summary>Checks statements about a card: where it is, whose it is, how strong it is and which states it has.</summary>
static class Facts
{
    /// <summary>Returns the words if all of them are true, otherwise the actual facts.</summary>
    public static string Of(QaUnitParam unit, string[] words)
    {
        string[] facts =
        [
            unit.status == UNIT_STATUS.FIELD ? CellName.Of(unit.pos) : Zone(unit.status),
            unit.owner.ToString().ToLowerInvariant(),
            $"{unit.ATK()}/{unit.HP()}",
            unit.IsActiveAction() ? "ready" : "tired",
            .. unit.states.Select(state => Vocabulary.StateName(state.ID)),
        ];
        var isTrue = Array.TrueForAll(words, word => word.StartsWith('-') ? !facts.Contains(word[1..]) : facts.Contains(word));
        return string.Join(' ', isTrue ? words : facts);
    }

    static string Zone(UNIT_STATUS status) => status == UNIT_STATUS.DESTROY ? "trash" : status.ToString().ToLowerInvariant();
}
