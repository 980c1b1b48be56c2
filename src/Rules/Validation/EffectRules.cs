using static QaGameLib.BattleCore.EffectNeeds;
using static QaGameLib.BattleCore.Requirement;

namespace QaGameLib.BattleCore;

/// <summary>The values that each kind of effect requires.</summary>
static class EffectRules
{
    public const int GiveState = 2, DuelWithHandCard = 4, Defect = 31, Infiltrate = 9, PlaceGroundAroundChosenCell = 10,
        Summon = 23, RandomState = 26, ChooseCards = 44;

    // Only used by the deck editor.
    const int AllowForeignCards = 49;

    static readonly Requirement Chance = Between(1, 10000);
    static readonly Requirement Side = Between(0, 2);
    static readonly Requirement Flag = Between(0, 1);
    static readonly Requirement Mode = Between(1, 2);
    static readonly Requirement Count = Between(1, 99);

    // More cards than fit in a hand would fill the trash, and eventually use up all card numbers.
    static readonly Requirement SmallCount = Between(1, 10);
    static readonly Requirement SmallCountOrKills = new("a number from 1 to 10, or -1 for as many as were killed", (_, value) => value is -1 or >= 1 and <= 10);
    static readonly Requirement Card = new("a card", (data, value) => data.Master.Card(value) != null);
    static readonly Requirement Playable = new("a card that can be played", (data, value) => IsPlayable(data, value));
    static readonly Requirement Unit = new("the card of a unit", (data, value) => IsUnit(data, value));
    static readonly Requirement State = new("a state", (data, value) => data.Master.State(value) != null);
    static readonly Requirement GivenState = new("a state other than the cover of a fence", (data, value) => value != StateId.Saku && State.IsValid(data, value));
    static readonly Requirement Type = new("a soldier type", (data, value) => data.Master.Soldier(value) != null);
    static readonly Requirement Filter = new("a SoldierFilter", (data, value) => data.SD.sd_SoldierFilter.Any(row => row.ID == value));
    static readonly Requirement Shape = new("an AbilityPos", (data, value) => data.Master.Pattern(value) != null);
    static readonly Requirement Ground = new("a BoardObject that can be replaced again (ride 1)", (data, value) => data.Master.BoardObject(value)?.ride == 1);
    static readonly Requirement CardList = new("a SummonData with cards that can be played", (data, value) =>
        data.Master.SummonList(value) is { Length: > 0 } cards && cards.All(id => IsPlayable(data, id)));
    static readonly Requirement UnitList = new("a SummonData with cards of units", (data, value) =>
        data.Master.SummonList(value) is { Length: > 0 } cards && cards.All(id => IsUnit(data, id)));

    // An effect that switches to another record keeps its class, so the new record must be of the same kind.
    static readonly Requirement NextInfiltration = new($"an effect of kind {Infiltrate}", (data, value) => data.Master.Effect(value)?.effect == Infiltrate);
    static readonly Requirement NextDefection = new($"an ability whose first effect is of kind {Defect}", (data, value) =>
        data.Master.Ability(value) is { effects: [var first, ..] } && data.Master.Effect(first)?.effect == Defect);

    static readonly Dictionary<int, EffectRequirements> Requirements = new()
    {
        [1] = new(Targets),
        [GiveState] = new(Targets, GivenState, Any, Turns, Chance, Any),
        [3] = new(UserCell | Pattern, Ground, Turns, Between(0, 127), State),
        [DuelWithHandCard] = new(None, Mode, Between(0, 99)),
        [5] = new(Targets),
        [6] = new(None, SmallCount),
        [7] = new(None, Playable, SmallCount, Flag, Flag),
        [8] = new(Targets | NoLeaderTarget | TargetsOnBoard | NoTriggerBeforeArrival, Shape),
        [Infiltrate] = new(NonLeaderUser, Side, NextInfiltration),
        [PlaceGroundAroundChosenCell] = new(Pattern, Ground, Turns, Between(0, 127), State),
        [11] = new(Targets, Count),
        [12] = new(Targets | NoLeaderTarget),
        [13] = new(Targets | NoLeaderTarget, Card),
        [14] = new(NoTriggerBeforeArrival, Unit, Unit),
        [15] = new(Targets, Type, Mode),
        [16] = new(Targets | TargetsOnBoard, Count),
        [17] = new(Targets, Any, Between(0, 99), Turns),
        [18] = new(Targets | NoLeaderTarget, Side),
        [19] = new(Targets, SmallCount),
        [20] = new(Targets | NoLeaderTarget),
        [21] = new(Targets | NoLeaderTarget | TargetsInDeckOrTrash, Card),
        [22] = new(Targets | NoLeaderTarget | TargetsInDeckOrTrash, SmallCount),
        [Summon] = new(NoTriggerBeforeArrival, Unit, SmallCountOrKills),
        [24] = new(UserCell | Pattern | NoTriggerBeforeArrival, Unit),
        [25] = new(None, SmallCountOrKills, Flag),
        [RandomState] = new(Targets),
        [28] = new(Targets),
        [29] = new(None, SmallCount, Side),
        [Defect] = new(NonLeaderUser, Side, NextDefection),
        [32] = new(Targets | TargetsOnBoard, Between(1, 1000000)),
        [34] = new(Targets, Any),
        [35] = new(Targets | TargetsOnBoard, Count, Shape, Between(0, 99)),
        [36] = new(Targets, Mode, Any, Any),
        [37] = new(Targets, Between(0, 99), Any),
        [38] = new(Targets | UserCell | TargetsOnBoard),
        [39] = new(Targets, Type, Mode),
        [40] = new(None, Filter, Filter),
        [42] = new(Targets | TargetsOnBoard, NotZero, Between(0, 99)),
        [43] = new(Targets | TargetsOnBoard),
        [ChooseCards] = new(None, SmallCount),
        [45] = new(None),
        [46] = new(Targets),
        [47] = new(NoTriggerBeforeArrival, UnitList),
        [48] = new(None, CardList),
        [AllowForeignCards] = new(None, SmallCount),
        [50] = new(None, NotZero, Side),
        [51] = new(Targets, NotZero),
        [52] = new(Targets, NotZero),
        [53] = new(Targets | NoLeaderTarget),
        [999] = new(Targets | NoLeaderTarget),
    };

    public static void Check(ValidationContext data)
    {
        foreach (var effect in data.SD.sd_AbilityEffect)
        {
            if (Find(effect) is not { } requirements)
                data.Reject(effect, $"is of kind {effect.effect}, which does not exist");
            else if (!EffectFactory.IsKnown(effect.effect) && effect.effect != AllowForeignCards)
                data.Reject(effect, $"is of kind {effect.effect}, which does nothing in a battle");
            else
                CheckValues(data, effect, requirements);
        }
        EffectUses.Check(data);
    }

    /// <summary>Includes the requirements of the states that the effect gives.</summary>
    public static EffectRequirements? Find(AbilityEffect effect)
    {
        if (!Requirements.TryGetValue(effect.effect, out var requirements))
            return null;
        return effect.effect switch
        {
            GiveState when effect.value is [var id, ..] && StateFactory.Get(id) is var state =>
                new(requirements.Needs | state.Needs, GivenState, Any, state.AllowedTurns, Chance, state.AllowedValues),
            RandomState => requirements with { Needs = effect.value.Aggregate(requirements.Needs, (needs, id) => needs | StateFactory.Get(id).Needs) },
            _ => requirements,
        };
    }

    static void CheckValues(ValidationContext data, AbilityEffect effect, EffectRequirements requirements)
    {
        if (effect.value.Length < requirements.Values.Length)
        {
            data.Reject(effect, $"has {effect.value.Length} values; kind {effect.effect} needs {requirements.Values.Length}");
            return;
        }
        foreach (var (requirement, value) in requirements.Values.Zip(effect.value))
            data.Expect(requirement.IsValid(data, value), effect, $"has the value {value} where kind {effect.effect} needs {requirement.Description}");
        if (effect.effect != RandomState)
            return;
        foreach (var state in effect.value.Where(state => state != 0))
        {
            data.Expect(GivenState.IsValid(data, state), effect, $"can give state {state}, but needs {GivenState.Description}");
            data.Expect(StateFactory.Get(state).AllowedValues.IsValid(data, 0), effect, $"can give state {state}, which means nothing without a value");
        }
    }

    static bool IsPlayable(ValidationContext data, int card) => data.Master.Card(card) is { attribute: not SoldierKind.Leader };

    static bool IsUnit(ValidationContext data, int card) => SoldierKind.UnitTypes.Contains(data.Master.Card(card)?.attribute ?? 0);
}
