using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>One event in the timeline of an effect.</summary>
/// <param name="time">Time in seconds.</param>
sealed record EffectTime(EFFECT_EVENT_TYPE type, float time)
{
    const float ABILITY_TIME_SPRIT = 100;

    /// <summary>The sound to play.</summary>
    public int audioId { get; init; }

    /// <summary>The name of the particles to play.</summary>
    public string name { get; init; } = "";

    /// <summary>Position relative to the unit's feet, in board units.</summary>
    public Vector3 position { get; init; }

    public Vector3 rotation { get; init; }

    /// <summary>All events for a unit, in no particular order.</summary>
    public static EffectTime[] Of(AbilityPlayBase timeline, QaValue change)
    {
        return
        [
            .. timeline.particleObjName.Select((name, i) => At(EFFECT_EVENT_TYPE.PLAY, timeline.effectTime[i]) with
            {
                name = name, position = ToVector(timeline.position[i]), rotation = ToVector(timeline.rotation[i]),
            }),
            .. If(change.hpDown is not null, EFFECT_EVENT_TYPE.HPDOWN, timeline.damageTime),
            .. If(change.hpUp is not null, EFFECT_EVENT_TYPE.HPUP, timeline.healTime),
            .. If(change.atkUp is not null, EFFECT_EVENT_TYPE.ATKUP, timeline.stateTime),
            .. If(change.atkDown is not null, EFFECT_EVENT_TYPE.ATKDOWN, timeline.stateTime),
            .. If(change.move is not null, EFFECT_EVENT_TYPE.MOVE, timeline.moveTime),
            At(EFFECT_EVENT_TYPE.VIEW_STATUS, timeline.changeStatusTime),
            .. timeline.AudioId.Zip(timeline.AudioTime, (id, time) => At(EFFECT_EVENT_TYPE.AUDIO, time) with { audioId = id }),
        ];

        static EffectTime At(EFFECT_EVENT_TYPE type, int centiseconds) => new(type, centiseconds / ABILITY_TIME_SPRIT);
        static EffectTime[] If(bool condition, EFFECT_EVENT_TYPE type, int centiseconds) => condition ? [At(type, centiseconds)] : [];
        static Vector3 ToVector(float[] parts) => new(parts);
    }
}

enum EFFECT_EVENT_TYPE
{
    PLAY,
    HPUP,
    HPDOWN,
    ATKUP,
    ATKDOWN,
    VIEW_STATUS,
    MOVE,
    AUDIO,
}
