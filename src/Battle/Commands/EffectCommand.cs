using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Plays the timeline of an effect on every unit of the record.</summary>
abstract class EffectCommand(Node node) : BattleCommandBase(node)
{
    /// <summary>Bundle and name of the timeline, if there is one.</summary>
    protected abstract (string bundle, string name)? TimelineAsset { get; }

    /// <summary>Whether the effect is shown on this unit. Hidden opponents never show it.</summary>
    protected virtual bool ShouldShow(UnitValue value) => true;

    protected virtual void BeforePlay()
    {
    }

    public override async Task LogCoroutineCommand()
    {
        if (await LoadTimeline() is { } timeline)
            await Play(timeline);
        UpdateUnits();
    }

    async Task Play(AbilityPlayBase timeline)
    {
        foreach (var particle in timeline.particleObject)
            ParticlePlayer.LoadParticle(particle);
        await Seconds(timeline.delay);
        BeforePlay();
        List<Task> animations = [];
        foreach (var value in unitValue)
        {
            if (value is not { unit: { } unit, value.units: { } record } || unit.IsHiddenEnemyIn(record) || !ShouldShow(value))
                continue;
            if (timeline.shiftPlay && animations.Count > 0)
                await Seconds(timeline.shiftTime / 100f);
            animations.Add(Run(() => PlayEffectAbility.PlayingAbility(timeline, value, this)));
        }
        await Seconds(timeline.duration);
        await All(animations);
        DraggingUnit.ActiveCursor = false;
    }

    async Task<AbilityPlayBase?> LoadTimeline()
    {
        if (unitValue.Count == 0 || TimelineAsset is not ({ } bundle, { Length: > 0 } name))
            return null;
        // Without a timeline, the changes must still be visible.
        return await ABLoader.LoadAssetAsync<string>(name, bundle) is { } text ? Json.Read<AbilityPlayBase>(text) : new() { duration = 1 };
    }
}
