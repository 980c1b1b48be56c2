using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Plays the timeline of an effect on every unit of the record.</summary>
abstract class EffectCommand(Node node) : BattleCommandBase(node)
{
    /// <summary>Bundle and name of the timeline, if there is one.</summary>
    protected abstract (string bundle, string name)? Timeline { get; }

    /// <summary>Whether the effect is shown on this unit. Hidden opponents never show it.</summary>
    protected virtual bool IsShown(UnitValue value) => true;

    protected virtual void BeforePlay()
    {
    }

    public override async Task LogCoroutineCommand()
    {
        if (await LoadTimeline() is { } timeline)
            await Play(timeline);
        UpdateParams();
    }

    async Task Play(AbilityPlayBase timeline)
    {
        foreach (var particle in timeline.particleObject)
            ParticlePlayer.LoadParticle(particle);
        await Seconds(timeline.delay);
        BeforePlay();
        List<Task> shows = [];
        foreach (var value in unitValue)
        {
            if (value is not { unit: { } unit, value.units: { } record } || unit.IsHiddenRecord(record) || !IsShown(value))
                continue;
            if (timeline.shiftPlay && shows.Count > 0)
                await Seconds(timeline.shiftTime / 100f);
            shows.Add(Run(() => PlayEffectAbility.PlayingAbility(timeline, value, this)));
        }
        await Seconds(timeline.duration);
        await All(shows);
        DraggingUnit.ActiveCursor = false;
    }

    async Task<AbilityPlayBase?> LoadTimeline()
    {
        if (unitValue.Count == 0 || Timeline is not ({ } bundle, { Length: > 0 } name))
            return null;
        // Without a timeline, the changes must still be visible.
        return await ABLoader.LoadAssetAsync<string>(name, bundle) is { } text ? Json.Read<AbilityPlayBase>(text) : new() { duration = 1 };
    }
}
