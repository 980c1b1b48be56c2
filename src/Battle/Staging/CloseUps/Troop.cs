using staticdata;

namespace Morvesk;

/// <summary>The unit of one side in a close-up: a general with soldiers.</summary>
sealed class Troop(Node parent, UnitValue value, bool isOwn) : BattlePart(parent)
{
    /// <summary>Seconds between its last blow and its fall.</summary>
    const float DeathDelay = 0.15f;

    readonly List<Fighter> figures = [];
    bool isDoomed;

    public UnitParams Unit { get; } = value.unit!;

    public bool IsOwn => isOwn;

    /// <summary>The health lost; none if the unit was not struck.</summary>
    public int? DamageTaken { get; } = value.value.hpDown is >= 0 and var damage ? damage : null;

    public bool WillDie { get; } = value.value.units!.isdead;

    public Model Model { get; } = value.unit!.model!;

    public bool IsEmpty => figures.Count == 0;

    /// <summary>Speed: 1 is normal, 0 stands still.</summary>
    public float Speed { set => figures.ForEach(figure => figure.Speed = value); }

    /// <summary>Turns all but a falling leader into dark shapes against the light.</summary>
    public float Darkness
    {
        set
        {
            for (var i = IsDyingLeader ? 1 : 0; i < figures.Count; i++)
                figures[i].Darkness = value;
        }
    }

    public bool IsDyingLeader => value.IsDeadLeader;

    /// <summary>Health before the fight. If the board has already shown the blow, the unit remembers it.</summary>
    public int HealthBefore => WillDie ? Unit.NowHP > 0 ? Unit.NowHP : Unit.PreviousHP : value.value.units!.HP() + (DamageTaken ?? 0);

    public int HealthAfter => WillDie ? 0 : value.value.units!.HP();

    /// <summary>Whether it strikes: the other unit has taken a blow.</summary>
    public bool WillStrike { get; set; }

    /// <summary>Whether it still has to strike before it may fall.</summary>
    bool IsStrikePending => WillStrike && !hasStruck;
    bool hasStruck;

    TroopSize Size => TroopSize.Of(Model.type, Unit.GetCardData().hp, HealthBefore, DamageTaken ?? 0);

    /// <summary>Loads all figures at once, with the general first.</summary>
    public async Task Load()
    {
        var soldier = Array.Find(SD.sd_Model, row => row.ID == Unit.GetCardData().zouhyou_id);
        var placements = Enumerable.Range(0, soldier is null ? 0 : Size.Soldiers).Select(at => Ranks.GetPlacement(Model.type, at))
            .Prepend(Ranks.General).ToArray();
        // Distant figures first, since later ones are drawn over them.
        var loads = placements.Select((place, at) => (Place: place, At: at)).OrderByDescending(spot => spot.Place.Position.Y).Select(async spot => (spot.At, Figure: spot.At == 0
            ? await Fighter.Load(Node, spot.Place, Model, Fighter.GetFigureName(Model, isOwn), lunge: 96)
            : await Fighter.Load(Node, spot.Place, soldier!, isOwn ? soldier!.player_unit : soldier!.enemy_unit, lunge: 50)));
        figures.AddRange((await All(loads)).OrderBy(loaded => loaded.At).Select(loaded => loaded.Figure).OfType<Fighter>());
    }

    public void Idle() => figures.ForEach(static figure => figure.Animate("idle"));

    public void Charge()
    {
        SoundManager.PlaySE(Model.move_se);
        Animate("charge");
    }

    public void Ability() => Animate("skill");

    public void Combat()
    {
        if (!WillStrike || IsEmpty)
            return;
        hasStruck = true;
        SoundManager.PlayVoice(Unit.GetCardData().ID, VoiceLine.Strike);
        if (BattleData.IsRanged)
            SoundManager.PlaySE(SE.Shot);
        SoundManager.PlaySE(Model.attack_se);
        figures[0].IsNextBlowQuick = !BattleData.IsRanged;
        Animate("combat");
    }

    /// <summary>Takes the blow. A unit that still has to strike falls only after that.</summary>
    public void Damage()
    {
        if (DamageTaken is null)
            return;
        SoundManager.PlaySE(BattleData.IsRanged ? SE.ShotHit : SE.MeleeHit);
        if (WillDie && !IsStrikePending)
            Die();
        else if (DamageTaken > 0)
            Flinch();
        isDoomed = WillDie && IsStrikePending;
    }

    /// <summary>Lands the unit's own blow. If it was the last one, the unit then falls.</summary>
    public void FinishStrike()
    {
        figures.FirstOrDefault()?.SkipToHit();
        if (!isDoomed)
            return;
        isDoomed = false;
        _ = Run(async () =>
        {
            await Seconds(DeathDelay);
            Die();
        });
    }

    void Die()
    {
        SoundManager.PlaySE(SE.UnitDeath);
        // In front of bare paper there is no ground for soldiers to lie on.
        for (var i = 0; i < figures.Count; i++)
            figures[i].Die(isDelayed: i > 0, staysVisible: i == 0 || !IsDyingLeader);
    }

    void Flinch()
    {
        for (var i = 0; i < figures.Count; i++)
        {
            if (i == 0)
                figures[i].Animate("damage");
            else if (WillDie || i < Size.Standing)
                figures[i].AnimateDelayed("damage");
            else
                figures[i].Die(isDelayed: true);
        }
    }

    /// <summary>Lets the general act at once, since that blow is timed, and the others soon after.</summary>
    void Animate(string trigger)
    {
        for (var i = 0; i < figures.Count; i++)
        {
            if (i == 0)
                figures[i].Animate(trigger);
            else
                figures[i].AnimateDelayed(trigger);
        }
    }
}
