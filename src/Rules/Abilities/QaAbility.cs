using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>One ability of a card: a chain of blocks that fires on its trigger.</summary>
public sealed class QaAbility : QaAbilityBase
{
    // Abilities that set each other off would never end, so one that is still at work does not fire again.
    bool isRunning;

    /// <param name="replaced">The abilities whose place this one takes, so that a circle of them ends.</param>
    public QaAbility(QaGameManager manager, QaUnitParam unit, int id, params int[] replaced) : this(manager.master, id)
    {
        this.manager = manager;
        user = unit;
        replaced = [.. replaced, id];
        renkan = sd.renkan == 0 || replaced.Contains(sd.renkan) ? null : new(manager, unit, sd.renkan, replaced);
        conditions = Condition.Of(sd.awake, manager, unit) is { } condition ? [condition] : [];
        if (sd.trigger == (int)TriggerType.CAME_ON)
            abilityPosition = effects.FirstOrDefault(block => block.abilityPosition != null)?.abilityPosition;
        abilityPositionFieldTarget = effects.FirstOrDefault(block => block.abilityPositionFieldTarget != null)?.abilityPositionFieldTarget;
    }

    /// <summary>An ability that is only shown: it has no unit and never fires.</summary>
    public QaAbility(SDataPool master, int id) : base(master)
    {
        sd = master.Ability(id) ?? throw new InvalidDataException($"A card names the ability {id}, which does not exist.");
        effects = [.. QaAbilityEffects.Chain(sd, record => record.ID, record => master.Ability(record.next))
            .Select(record => new QaAbilityEffects(record, this))];
    }

    /// <summary>The ability's own record. An effect can turn the ability into another one.</summary>
    public Ability sd { get; internal set; }

    /// <summary>The record in force: that of the chained ability while this takes its place.</summary>
    public Ability sdata => Renkan() ? renkan!.sd : sd;

    public QaAbilityEffects[] effects { get; }

    /// <summary>Takes this ability's place from the side's third firing in a turn on.</summary>
    public QaAbility? renkan { get; }
    public IConditionChecker[]? conditions { get; }

    /// <summary>The cells that the ability reaches, for the player to see.</summary>
    public Position[]? abilityPosition { get; }
    public Position[]? abilityPositionFieldTarget { get; }

    AbilityTarget firstTarget => effects[0].targetdata;
    QaPlayer player => manager.data.players[user.owner];

    public bool Renkan() => renkan != null && player.renkan > 1;

    public bool IsTrigger(TriggerType type) => type == TriggerType.ALL || (int)type == sdata.trigger;

    public void Excute(TriggerType type, QaUnitParam? triggerUnit)
    {
        if (Renkan())
        {
            renkan!.Excute(type, triggerUnit);
            return;
        }
        var cascade = manager.data.cascade;
        if (isRunning || cascade.IsExhausted || type != TriggerType.ALL && !Fires(type, triggerUnit))
            return;
        isRunning = true;
        cascade.Enter();
        try
        {
            Run();
        }
        finally
        {
            isRunning = false;
            cascade.Leave();
        }
    }

    /// <summary>How many targets the player names.</summary>
    public int SelectNum() => firstTarget.opt_num;

    /// <summary>Whether the player names the targets.</summary>
    public bool IsSelect() => effects.Any(block => TargetRule.IsChosen(block.targetdata.target));

    /// <summary>The units among which the player chooses.</summary>
    public QaUnitParam[] Targets()
    {
        var data = manager.data;
        var offered = firstTarget.target switch
        {
            TargetRule.AnyChosenUnit => data.field,
            TargetRule.ChosenUnitOnTurn => data.currentPlayer.board,
            TargetRule.ChosenUnitOffTurn => data.otherPlayer.board,
            _ => [],
        };
        var filter = firstTarget.stype;
        var excluded = firstTarget.state >= 2 ? master.StateFilter(firstTarget.state) : [];
        return Array.FindAll(offered, unit =>
            (filter < 2 || master.IsInSoldierFilter(filter, unit.soldier.ID)) && !excluded.Any(unit.states.Has));
    }

    /// <summary>The cells among which the player chooses.</summary>
    public QaBoardObject[] MassTargets() => firstTarget.target switch
    {
        >= 201 and <= 204 => [.. player.InsideFrontline()],
        >= 211 and <= 214 => [.. manager.data.board.boardData.Where(cell => cell.IsOverride() && cell.IsMove(user.owner))],
        _ => [],
    };

    /// <summary>Whether the choice names only what was offered, nothing twice and not too much. No choice is a valid one.</summary>
    public bool IsValidTarget(AbilityTargets choice)
    {
        if (choice.us.Length == 0 && choice.p.Length == 0)
            return true;
        return choice.us.Length <= SelectNum() && choice.p.Length <= SelectNum()
            && choice.us.Distinct().Count() == choice.us.Length && choice.p.Distinct().Count() == choice.p.Length
            && choice.us.All(uid => Targets().Any(unit => unit.uid == uid))
            && choice.p.All(cell => MassTargets().Any(offered => offered.pos == cell));
    }

    public string Description() => sd.text;

    public bool IsSeal() => sdata.seal.Any(user.states.Has);

    /// <summary>The records that explain the ability: its own, then what its effects refer to.</summary>
    public IStaticData[] Dependency() => [sdata, .. effects.SelectMany(block => block.effects).SelectMany(effect => effect.Dependency())];

    public void Hash(StringBuilder text)
    {
        text.Append(effects.Length);
        renkan?.Hash(text);
        if (conditions != null)
            text.Append(conditions.Length);
    }

    /// <summary>Does to the draft of a unit what this will surely do to the unit in a fight of its user's. What is left to chance does not count.</summary>
    /// <param name="occasion">When its user attacks, or is attacked.</param>
    /// <param name="self">Its user as he will be then.</param>
    internal void Foretell(TriggerType occasion, QaUnitParam self, QaUnitParam unit, Draft draft)
    {
        if (Renkan())
        {
            renkan!.Foretell(occasion, self, unit, draft);
            return;
        }
        if (!IsTrigger(occasion) || IsSilent(self) || sd.per < ManageData.HighestRoll || !AreConditionsMet(null))
            return;
        fromPos = user.pos;
        foreach (var block in effects.Where(block => !TargetRule.IsRandom(block.targetdata.target) && block.EffectTargets().Contains(unit)))
        {
            foreach (var effect in block.effects)
                effect.Foretell(draft);
        }
    }

    /// <summary>Whether this surely holds an enemy unit, maybe this one, when it is played.</summary>
    internal bool HoldsNewcomer(QaUnitParam card) =>
        IsTrigger(TriggerType.CAME_ON_ENEMY) && !IsSilent(user) && sd.per >= ManageData.HighestRoll && AreConditionsMet(card)
        && effects.Any(block => block.effects.Any(effect => effect.Holds));

    /// <summary>Takes the player's choice for this play; the one of an earlier play is forgotten.</summary>
    internal void TakeChoice(AbilityTargets? choice)
    {
        foreach (var block in effects)
        {
            block.selectUIDs = choice?.us ?? [];
            block.targetPosition = choice is { p.Length: > 0 } ? choice.p : null;
        }
    }

    /// <summary>Becomes what another copy of this ability has turned into.</summary>
    internal void TurnInto(QaAbility other)
    {
        sd = other.sd;
        foreach (var (block, model) in effects.Zip(other.effects))
            block.TurnInto(model);
    }

    // Both players must reach the roll under exactly the same tests.
    bool Fires(TriggerType type, QaUnitParam? triggerUnit) =>
        IsTrigger(type) && !IsSilent(user) && manager.data.Random10000() <= sd.per && AreConditionsMet(triggerUnit);

    bool IsSilent(QaUnitParam bearer) => sdata.seal.Any(bearer.states.Has) || bearer.Sekizyo();

    bool AreConditionsMet(QaUnitParam? triggerUnit)
    {
        foreach (var condition in conditions!)
        {
            condition.SetTriggerUnit(triggerUnit);
            if (!condition.IsSatisfy())
                return false;
        }
        return true;
    }

    void Run()
    {
        deads = 0;
        if (sd.is_awake == 1)
            manager.AddTL(new(TL_Type.ABILITY_USER) { user = user.owner, what = sd.ID, values = [new(user)] });
        foreach (var block in effects)
        {
            fromPos = user.pos;
            block.Excute();
        }
        player.renkan++;
    }
}

public static class QaAbilityExtensions
{
    /// <summary>Fires one unit's abilities.</summary>
    public static void Excute(this QaAbility[] abilities, TriggerType trigger, QaUnitParam? triggerUnit)
    {
        foreach (var ability in abilities)
            ability.Excute(trigger, triggerUnit);
    }
}
