namespace QaGameLib.BattleCore;

/// <summary>A target rule and the effects on its targets, created from one master record.</summary>
public sealed class QaAbilityEffects
{
    public QaAbilityEffects(IEffects record, QaAbilityBase source)
    {
        sdata = record;
        abiBase = source;
        targetdata = master.Target(record.Target)
            ?? throw new InvalidDataException($"An ability names target rule {record.Target}, which does not exist.");
        effects = [.. record.Effects.Select(master.Effect).OfType<AbilityEffect>().Select(effect => EffectFactory.Create(effect, this)).OfType<EffectBase>()];
        var pattern = master.Pattern(targetdata.posID);
        if (TargetRule.IsAroundChosenCells(targetdata.target))
            abilityPositionFieldTarget = pattern;
        else
            abilityPosition = pattern;
    }

    public IEffects sdata { get; }
    public QaAbilityBase abiBase { get; }
    public EffectBase[] effects { get; }
    public AbilityTarget targetdata { get; internal set; }

    /// <summary>The cells that the player chose, or those of a formation.</summary>
    public Position[]? targetPosition { get; internal set; }

    /// <summary>The units that the player chose.</summary>
    public short[] selectUIDs { get; internal set; } = [];

    /// <summary>The pattern of the target rule: around the user, or around the chosen cells.</summary>
    public Position[]? abilityPosition { get; }
    public Position[]? abilityPositionFieldTarget { get; }

    public QaGameManager manager => abiBase.manager;
    public SDataPool master => abiBase.master;
    public QaUnitParam user => abiBase.user;

    /// <summary>Finds the targets and runs every effect, even without targets, since some need none.</summary>
    public void Excute()
    {
        abiBase.SetTargets(EffectTargets());
        foreach (var effect in effects)
            effect.Excute();
    }

    public QaUnitParam[] EffectTargets() => TargetRule.Select(this);

    internal void CopyFrom(QaAbilityEffects other)
    {
        targetdata = other.targetdata;
        foreach (var (effect, otherEffect) in effects.Zip(other.effects))
            effect.SwitchTo(otherEffect.effect);
    }

    /// <summary>The records of a chain. The last one names itself as the next. A loop ends at its first repeated record.</summary>
    internal static IEnumerable<T> FollowChain<T>(T? first, Func<T, int> id, Func<T, T?> next) where T : class
    {
        var visited = new HashSet<int>();
        for (var record = first; record != null && visited.Add(id(record)); record = next(record))
            yield return record;
    }
}
