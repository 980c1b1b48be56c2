using staticdata;

namespace Morvesk;

/// <summary>The unit of one side in a close-up: a general with his soldiers.</summary>
sealed class Troop(Node place, UnitValue value, bool isOwn) : BattlePart(place)
{
    /// <summary>So long its last blow is seen.</summary>
    const float FollowSeconds = 0.15f;

    readonly List<Fighter> figures = [];
    bool isDoomed;

    public UnitParams Unit { get; } = value.unit!;

    public bool IsOwn => isOwn;

    /// <summary>What the blow costs; none when nobody struck.</summary>
    public int? Loss { get; } = value.value.hpDown is >= 0 and var loss ? loss : null;

    public bool Dies { get; } = value.value.units!.isdead;

    public Model Model { get; } = value.unit!.model!;

    public bool IsEmpty => figures.Count == 0;

    /// <summary>1 is normal, 0 stands still.</summary>
    public float Pace { set => figures.ForEach(figure => figure.Pace = value); }

    /// <summary>Dark shapes before the light, but for a leader who falls.</summary>
    public float Shade
    {
        set
        {
            for (var i = IsFallenLeader ? 1 : 0; i < figures.Count; i++)
                figures[i].Shade = value;
        }
    }

    public bool IsFallenLeader => value.IsFallenLeader;

    /// <summary>Health before the fight. A unit whose blow the board has shown already remembers it.</summary>
    public int Before => Dies ? Unit.NowHP > 0 ? Unit.NowHP : Unit.PreviousHP : value.value.units!.HP() + (Loss ?? 0);

    public int After => Dies ? 0 : value.value.units!.HP();

    /// <summary>Whether it strikes: the other one has taken a blow.</summary>
    public bool Strikes { get; set; }

    /// <summary>Whether it has a blow to strike before it may fall.</summary>
    bool IsStriking => Strikes && !hasStruck;
    bool hasStruck;

    TroopSize Size => TroopSize.Of(Model.type, Unit.GetCardData().hp, Before, Loss ?? 0);

    /// <summary>All figures come at once; the general is the first.</summary>
    public async Task Load()
    {
        var soldier = Array.Find(SD.sd_Model, row => row.ID == Unit.GetCardData().zouhyou_id);
        var places = Enumerable.Range(0, soldier is null ? 0 : Size.Soldiers).Select(at => Ranks.Of(Model.type, at)).Prepend(Ranks.General).ToArray();
        // Later ones are drawn over those before, so the far ones come first.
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

    /// <summary>It takes the blow. Who has still to strike falls after that.</summary>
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

    /// <summary>Its own blow lands. If that was its last one, it falls with it.</summary>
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
        // Before bare paper there is no ground on which soldiers could lie.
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

    /// <summary>The general at once, since his blow has its time; the others when they are ready.</summary>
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
