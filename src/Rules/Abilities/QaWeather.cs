namespace QaGameLib.BattleCore;

/// <summary>The stage's weather. It takes effect at the start of the battle, and at each <see cref="TriggerType.CREATE"/>.</summary>
public sealed class QaWeather : QaAbilityBase
{
    readonly QaAbilityEffects[] effects;

    public QaWeather(QaGameManager manager, int weatherId) : base(manager.master)
    {
        this.manager = manager;
        var records = master.ROOT.sd_Weather;
        sdata = Find(weatherId);
        // A record without effects ends the chain.
        effects = [.. QaAbilityEffects.FollowChain(sdata, record => record.ID, record => Find(record.next))
            .TakeWhile(record => record.effects.Length > 0)
            .Select(record => new QaAbilityEffects(record, this))];

        Weather? Find(int id) => records.FirstOrDefault(record => record.ID == id);
    }

    public Weather? sdata { get; }

    /// <summary>Uses the unit as the weather's user, so that "own side" means the unit's side.</summary>
    public void Excute(QaUnitParam triggerUnit, TriggerType trigger)
    {
        user = triggerUnit;
        foreach (var block in effects)
            if (trigger == TriggerType.ALL || ((Weather)block.sdata).trigger == (int)trigger)
                block.Excute();
    }
}
