using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Converts records to log text.</summary>
public static class TimelineExtensions
{
    /// <summary>The lines for a record, often none. Opponents in ambush are not named.</summary>
    public static BattleLog[] Convert(this QaTimeline record, DATAPOOL SD, DataTableText texts, Actor myActor)
    {
        var values = record.values.Where(value => value.units is not { } unit || unit.owner == myActor || !unit.Hukuhei()).ToArray();
        return [.. record.type switch
        {
            TL_Type.TURN_START => [new(record.user, 0, $"{record.user}のターン開始", turnstart: true)],
            TL_Type.HAND_RETURN => CreateUnitLines("LOG_HAND_RETURN"),
            TL_Type.DECK_RETURN => CreateUnitLines(record.what == 1 ? "LOG_CAME_BACK" : "LOG_DECK_RETURN"),
            TL_Type.CARD_USE => values.Where(HasUnit).Select(value => Line(value, value.move is null ? "LOG_SPELL_USE" : "LOG_UNIT_USE", Name(value))),
            TL_Type.MOVE => values.Where(HasTurnedBack).Select(value => Line(value, "LOG_TURNED_BACK", Name(value))),
            TL_Type.ATTACK => record.values.Chunk(2).Where(pair => pair is [{ units: not null }, { units: not null, hpDown: >= 0 }])
                .SelectMany(CreateAttackLines),
            TL_Type.DEAD => CreateUnitLines("LOG_DEAD"),
            TL_Type.ABILITY_USER => CreateEffectLines(FindAbilityName(Array.Find(SD.sd_Ability, row => row.ID == record.what)?.detail_id)),
            TL_Type.FORMATION_USER => CreateEffectLines(FindAbilityName(Array.Find(SD.sd_Formation, row => row.ID == record.what)?.detail_id)),
            TL_Type.STATE_MOVE => CreateEffectLines(Array.Find(SD.sd_AbilityContents, row => row.ID == record.what)?.name),
            TL_Type.ABILITY => values.Where(value => HasUnit(value) && value.hpDown is not null).Select(CreateDamageLine),
            TL_Type.STATE_ADD => Array.Find(SD.sd_AbilityContents, row => row is { visible: 1 } && row.ID == record.what) is { } state
                ? values.Where(value => value.units?.status == UNIT_STATUS.FIELD).Select(value => Line(value, "LOG_STATE_ADD", state.name))
                : [],
            TL_Type.MARIGAN_BACK => [new(record.user, UnitValue.None, Text("LOG_MARIGAN_BACK", record.values.Length))],
            TL_Type.MASS_EFFECT => Array.Find(SD.sd_BoardObject, row => row.ID == record.what) is { } ground
                ? [new(record.user, 0, Text("LOG_MASS_EFFECT", ground.name)),
                    .. values.Where(value => value.hpDown is not null).Select(value => new BattleLog(record.user, 0, Text("LOG_DAMAGE", value.hpDown!)))]
                : [],
            _ => Enumerable.Empty<BattleLog>(),
        }];

        IEnumerable<BattleLog> CreateUnitLines(string textid) => values.Where(HasUnit).Select(value => Line(value, textid, Name(value)));

        IEnumerable<BattleLog> CreateEffectLines(string? name) =>
            name is null || values.FirstOrDefault() is not { units: not null } user ? [] : [Line(user, "LOG_EFFECT_AWAKE", name)];

        IEnumerable<BattleLog> CreateAttackLines(QaValue[] pair) =>
        [
            Line(pair[0], "LOG_ATTACK", Name(pair[1])) with { actor = pair[0].units!.owner },
            CreateDamageLine(pair[1]) with { actor = pair[1].units!.owner },
        ];

        BattleLog CreateDamageLine(QaValue value) => Line(value, "LOG_ABILITY_DAMAGE", Name(value), value.hpDown!);

        BattleLog Line(QaValue value, string textid, params object[] arguments) => new(record.user, value.units!.uid, Text(textid, arguments));

        string Text(string textid, params object[] arguments) =>
            string.Format(CultureInfo.InvariantCulture, texts.GetGameText(textid), arguments);

        string? FindAbilityName(int? detail) => Array.Find(SD.sd_AbilityList, row => row.ID == detail)?.name;
    }

    static bool HasUnit(QaValue value) => value.units is not null;

    /// <summary>Whether the far edge has sent the unit back a row.</summary>
    static bool HasTurnedBack(QaValue value) =>
        value is { units: { CanBreakThrough: false } unit, move: { } cell } && unit.IsFarEdge(unit.pos) && cell.y != unit.pos.y;

    static string Name(QaValue value) => value.units!.sdata.name;
}
