using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Plays an effect's timeline on a unit: particles and sounds, and the moments when losses, gains and moves are shown.</summary>
sealed class PlayEffectAbility : BattlePart, IPlayEffectAbility
{
    const float ParticleSeconds = 3;

    public PlayEffectAbility(Node node) : base(node)
    {
        Stage.Register<IPlayEffectAbility>(this);
        Stage.Register(this);
    }

    public async Task PlayingAbility(AbilityPlayBase timeline, UnitValue value, BattleCommandBase command)
    {
        if (value is not { unit: { } unit, value: { units: { } record } change })
            return;
        var start = Stage.Clock.Now;
        foreach (var moment in EffectTime.Of(timeline, change).Where(moment => moment.time <= timeline.duration).OrderBy(moment => moment.time))
        {
            await Until(() => Stage.Clock.Now >= start + moment.time);
            StartEvent(moment, unit, record, change);
        }
        await Until(() => Stage.Clock.Now > start + timeline.duration);
        if (!unit.IsSpell)
            unit.UpdateParam(record);
    }

    void StartEvent(EffectTime moment, UnitParams unit, QaUnitParam record, QaValue change)
    {
        switch (moment.type)
        {
            case EFFECT_EVENT_TYPE.PLAY when !unit.IsSpell:
                Play(moment, unit, record);
                break;
            case EFFECT_EVENT_TYPE.HPDOWN when unit.IsModelVisible && change.hpDown is { } damage and not 0:
                SoundManager.PlaySE(SE.Damage);
                DamageView.CreateDamage(Math.Abs(damage), unit);
                UnitActionController.BoardDamage(unit);
                unit.DamageScale();
                break;
            case EFFECT_EVENT_TYPE.HPUP when change.hpUp is > 0 and var gain:
                Change(unit, gain, SE.HealthUp, up: true);
                break;
            case EFFECT_EVENT_TYPE.ATKUP when change.atkUp is > 0 and var gain:
                Change(unit, gain, SE.AttackUp, up: true);
                break;
            case EFFECT_EVENT_TYPE.ATKDOWN when change.atkDown is { } loss:
                Change(unit, loss, SE.AttackDown, up: false);
                break;
            case EFFECT_EVENT_TYPE.VIEW_STATUS:
                unit.UpdateParam(record);
                break;
            case EFFECT_EVENT_TYPE.MOVE when unit.IsModelVisible:
                // The move may outlast the effect.
                _ = GameManager.Run(() => Move(unit, record, change.move!.Value));
                break;
            case EFFECT_EVENT_TYPE.AUDIO when !unit.IsModelVisible || moment.audioId != GetAttackChangeSound(change):
                SoundManager.PlaySE(moment.audioId);
                break;
        }
    }

    /// <summary>The sound that already accompanies a change of attack. The effect's own sound is skipped if it is the same.</summary>
    static int GetAttackChangeSound(QaValue change) => change.atkUp > 0 ? SE.AttackUp : change.atkDown is not null ? SE.AttackDown : 0;

    /// <summary>Plays particles at the visible figure (after a push, the record already has the new cell), or over a unit's card.</summary>
    void Play(EffectTime moment, UnitParams unit, QaUnitParam record)
    {
        if (record.status == UNIT_STATUS.FIELD)
            ParticlePlayer.Play(moment.name, unit.GetFigure().Node.WorldPosition + moment.position, moment.rotation, ParticleSeconds, record.owner);
        else
            ParticlePlayer.PlayOnCanvas(moment.name, unit.GetView().Node.Bounds.Center, moment.rotation, record.owner);
    }

    void Change(UnitParams unit, int amount, int sound, bool up)
    {
        if (!unit.IsModelVisible)
            return;
        BuffView.CreateBuff(amount, unit, up);
        SoundManager.PlaySE(sound);
        ParticleUI.Play(up ? UIParticle.PP_ACCESS : UIParticle.PP_CONSUME, unit.GetView().Status.AttackNumberPosition);
    }

    async Task Move(UnitParams unit, QaUnitParam record, Position target)
    {
        var route = BoardRoute.Create(unit.previousPos, target);
        unit.previousPos = target;
        SoundManager.PlaySE(unit.model?.move_se ?? 0);
        await UnitActionController.BoradStraightMove(unit, route);
        await UnitActionController.UnitForwardRotate(unit, record.owner);
        BattleField.ClearField(TileLayerLevel.ActionUnit);
    }
}
