using staticdata;

namespace Morvesk;

/// <summary>The unit of one side in a close-up: a general with soldiers.</summary>
sealed class Troop(Node place, UnitValue value, bool isOwn) : BattlePart(place)
{
    /// <summary>Seconds between its last blow and its fall.</summary>
    const float FollowSeconds = 0.15f;

    readonly List<Fighter> figures = [];
    bool isDoomed;

    public UnitParams Unit { get; } = value.unit!;

    public bool IsOwn => isOwn;

    /// <summary>The health lost; none if the unit was not struck.</summary>
    public int? Loss { get; } = value.value.hpDown is >= 0 and var loss ? loss : null;

    public bool Dies { get; } = value.value.units!.isdead;

    public Model Model { get; } = value.unit!.model!;

    public bool IsEmpty => figures.Count == 0;

    /// <summary>Speed: 1 is normal, 0 stands still.</summary>
    public float Pace { set => figures.ForEach(figure => figure.Pace = value); }

    /// <summary>Turns all but a falling leader into dark shapes against the light.</summary>
    public float Shade
    {
        set
        {
            for (var i = IsFallenLeader ? 1 : 0; i < figures.Count; i++)
                figures[i].Shade = value;
        }
    }

    public bool IsFallenLeader => value.IsFallenLeader;

    /// <summary>Health before the fight. If the board has already shown the blow, the unit remembers it.</summary>
    public int Before => Dies ? Unit.NowHP > 0 ? Unit.NowHP : Unit.PreviousHP : value.value.units!.HP() + (Loss ?? 0);

    public int After => Dies ? 0 : value.value.units!.HP();

    /// <summary>Whether it strikes: the other unit has taken a blow.</summary>
    public bool Strikes { get; set; }

    /// <summary>Whether it still has to strike before it may fall.</summary>
    bool IsStriking => Strikes && !hasStruck;
    bool hasStruck;

    TroopSize Size => TroopSize.Of(Model.type, Unit.GetCardData().hp, Before, Loss ?? 0);

    /// <summary>Loads all figures at once, with the general first.</summary>
    public async Task Load()
    {
        var soldier = Array.Find(SD.sd_Model, row => row.ID == Unit.GetCardData().zouhyou_id);
        var places = Enumerable.Range(0, soldier is null ? 0 : Size.Soldiers).Select(at => Ranks.Of(Model.type, at)).Prepend(Ranks.General).ToArray();
        // Distant figures first, since later ones are drawn over them.
        var loads = places.Select((place, at) => (Place: place, At: at)).OrderByDescending(spot => spot.Place.Foot.Y).Select(async spot => (spot.At, Figure: spot.At == 0
            ? await Fighter.Load(Node, spot.Place, Model, Fighter.FigureOf(Model, isOwn), lunge: 96)
            : await Fighter.Load(Node, spot.Place, soldier!, isOwn ? soldier!.player_unit : soldier!.enemy_unit, lunge: 50)));
        figures.AddRange((await All(loads)).OrderBy(loaded => loaded.At).Select(loaded => loaded.Figure).OfType<Fighter>());
    }

    public void Idle() => figures.ForEach(static figure => figure.Act("idle"));

    public void Charge()
    {
        SoundManager.PlaySE(Model.move_se);
        Act("charge");
    }

    public void Ability() => Act("skill");

    public void Combat()
    {
        if (!Strikes || IsEmpty)
            return;
        hasStruck = true;
        SoundManager.PlayVoice(Unit.GetCardData().ID, Says.Strike);
        if (BattleData.IsRanged)
            SoundManager.PlaySE(SE.Shot);
        SoundManager.PlaySE(Model.attack_se);
        figures[0].IsQuick = !BattleData.IsRanged;
        Act("combat");
    }

    /// <summary>Takes the blow. A unit that still has to strike falls only after that.</summary>
    public void Damage()
    {
        if (Loss is null)
            return;
        SoundManager.PlaySE(BattleData.IsRanged ? SE.ShotHits : SE.CloseFightHits);
        if (Dies && !IsStriking)
            Fall();
        else if (Loss > 0)
            Flinch();
        isDoomed = Dies && IsStriking;
    }

    /// <summary>Lands the unit's own blow. If it was the last one, the unit then falls.</summary>
    public void Land()
    {
        figures.FirstOrDefault()?.Land();
        if (!isDoomed)
            return;
        isDoomed = false;
        _ = Run(async () =>
        {
            await Seconds(FollowSeconds);
            Fall();
        });
    }

    void Fall()
    {
        SoundManager.PlaySE(SE.UnitFalls);
        // In front of bare paper there is no ground for soldiers to lie on.
        for (var i = 0; i < figures.Count; i++)
            figures[i].Die(soon: i > 0, stays: i == 0 || !IsFallenLeader);
    }

    void Flinch()
    {
        for (var i = 0; i < figures.Count; i++)
        {
            if (i == 0)
                figures[i].Act("damage");
            else if (Dies || i < Size.Standing)
                figures[i].ActSoon("damage");
            else
                figures[i].Die(soon: true);
        }
    }

    /// <summary>Lets the general act at once, since that blow is timed, and the others soon after.</summary>
    void Act(string trigger)
    {
        for (var i = 0; i < figures.Count; i++)
        {
            if (i == 0)
                figures[i].Act(trigger);
            else
                figures[i].ActSoon(trigger);
        }
    }
}
