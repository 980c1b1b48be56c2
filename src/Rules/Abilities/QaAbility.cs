using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>One ability of a card: a chain of blocks that runs when its trigger occurs.</summary>
public sealed class QaAbility : QaAbilityBase
{
    // Abilities that trigger each other would never end, so one that is still running does not fire again.
    bool isRunning;

    /// <param name="replaced">The abilities that this one replaces. Prevents endless cycles.</param>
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

    /// <summary>An ability for display only: it has no unit and never fires.</summary>
    public QaAbility(SDataPool master, int id) : base(master)
    {
        sd = master.Ability(id) ?? throw new InvalidDataException($"A card names ability {id}, which does not exist.");
        effects = [.. QaAbilityEffects.FollowChain(sd, record => record.ID, record => master.Ability(record.next))
            .Select(record => new QaAbilityEffects(record, this))];
    }

    /// <summary>The ability's own record. An effect can replace it.</summary>
    public Ability sd { get; internal set; }

    /// <summary>The current record: its own, or that of <see cref="renkan"/> while that replaces it.</summary>
    public Ability sdata => Renkan() ? renkan!.sd : sd;

    public QaAbilityEffects[] effects { get; }

    /// <summary>The ability that replaces this one from the side's third firing in a turn.</summary>
    public QaAbility? renkan { get; }
    public IConditionChecker[]? conditions { get; }

    /// <summary>The cells that the ability reaches, for display.</summary>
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
        if (isRunning || cascade.IsExhausted || type != TriggerType.ALL && !RollToFire(type, triggerUnit))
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

    /// <summary>The maximum number of chosen targets.</summary>
    public int SelectNum() => firstTarget.opt_num;

    /// <summary>Whether the player chooses the targets.</summary>
    public bool IsSelect() => effects.Any(block => TargetRule.IsChosen(block.targetdata.target));

    /// <summary>The units that the player can choose from.</summary>
    public QaUnitParam[] Targets()
    {
        var data = manager.data;
        var candidates = firstTarget.target switch
        {
            TargetRule.AnyChosenUnit => data.field,
            TargetRule.ChosenOwnUnit => data.currentPlayer.board,
            TargetRule.ChosenEnemyUnit => data.otherPlayer.board,
            _ => [],
        };
        var filter = firstTarget.stype;
        var excluded = firstTarget.state >= 2 ? master.StateFilter(firstTarget.state) : [];
        return Array.FindAll(candidates, unit =>
            (filter < 2 || master.IsInSoldierFilter(filter, unit.soldier.ID)) && !excluded.Any(unit.states.Has));
    }

    /// <summary>The cells that the player can choose from.</summary>
    public QaBoardObject[] MassTargets() => firstTarget.target switch
    {
        >= 201 and <= 204 => [.. player.InsideFrontline()],
        >= 211 and <= 214 => [.. manager.data.board.boardData.Where(cell => cell.IsOverride() && cell.IsMove(user.owner))],
        _ => [],
    };

    /// <summary>Whether the choice only contains what was offered, without duplicates and within the maximum. An empty choice is valid.</summary>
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

    /// <summary>The records that explain the ability: its own, and those that its effects refer to.</summary>
    public IStaticData[] Dependency() => [sdata, .. effects.SelectMany(block => block.effects).SelectMany(effect => effect.Dependency())];

    public void Hash(StringBuilder text)
    {
        text.Append(effects.Length);
        renkan?.Hash(text);
        if (conditions != null)
            text.Append(conditions.Length);
    }

    /// <summary>Applies to a unit's forecast what this ability is certain to do when its user fights. Random results are ignored.</summary>
    /// <param name="trigger">Whether the user attacks or is attacked.</param>
    /// <param name="self">The user as it will be then.</param>
    internal void Simulate(TriggerType trigger, QaUnitParam self, QaUnitParam affectedUnit, ForecastUnit forecast)
    {
        if (Renkan())
        {
            renkan!.Simulate(trigger, self, affectedUnit, forecast);
            return;
        }
        if (!IsTrigger(trigger) || IsSilenced(self) || sd.per < ManageData.MaxRoll || !AreConditionsMet(null))
            return;
        fromPos = user.pos;
        foreach (var block in effects.Where(block => !TargetRule.IsRandom(block.targetdata.target) && block.EffectTargets().Contains(affectedUnit)))
        {
            foreach (var effect in block.effects)
                effect.Simulate(forecast);
        }
    }

    /// <summary>Whether the ability is certain to keep some newly played enemy, possibly this unit, from acting.</summary>
    internal bool PreventsActionOfNewEnemy(QaUnitParam triggerUnit) =>
        IsTrigger(TriggerType.CAME_ON_ENEMY) && !IsSilenced(user) && sd.per >= ManageData.MaxRoll && AreConditionsMet(triggerUnit)
        && effects.Any(block => block.effects.Any(effect => effect.PreventsAction));

    /// <summary>Stores the player's choice, and clears that of an earlier play.</summary>
    internal void SetChoice(AbilityTargets? choice)
    {
        foreach (var block in effects)
        {
            block.selectUIDs = choice?.us ?? [];
            block.targetPosition = choice is { p.Length: > 0 } ? choice.p : null;
        }
    }

    /// <summary>Copies the changes that effects have made to another copy of this ability.</summary>
    internal void CopyFrom(QaAbility other)
    {
        sd = other.sd;
        foreach (var (block, otherBlock) in effects.Zip(other.effects))
            block.CopyFrom(otherBlock);
    }

    // Both players' engines must draw this random number after exactly the same checks.
    bool RollToFire(TriggerType type, QaUnitParam? triggerUnit) =>
        IsTrigger(type) && !IsSilenced(user) && manager.data.Random10000() <= sd.per && AreConditionsMet(triggerUnit);

    bool IsSilenced(QaUnitParam unit) => sdata.seal.Any(unit.states.Has) || unit.Sekizyo();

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
    /// <summary>Triggers the abilities of one unit.</summary>
    public static void Excute(this QaAbility[] abilities, TriggerType trigger, QaUnitParam? triggerUnit)
    {
        foreach (var ability in abilities)
            ability.Excute(trigger, triggerUnit);
    }
}
