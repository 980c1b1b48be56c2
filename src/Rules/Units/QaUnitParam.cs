using System.Text;

namespace QaGameLib.BattleCore;

/// <summary>
/// One card of a battle, in any zone. The same object is used from the start of the battle to its end; playing, moving, fighting and dying only
/// change it.
/// </summary>
public sealed partial class QaUnitParam
{
    UNIT_STATUS zone = UNIT_STATUS.DECK;
    Actor controller;
    int deckOrder;

    /// <summary>Creates a card of a start deck, or one that is added during play.</summary>
    public QaUnitParam(QaGameManager manager, battle_card card, Actor actor, int leaderUid, short[]? subLeaderUids)
    {
        this.manager = manager;
        controller = master = actor;
        sdata = manager.master.Card(card.id)
            ?? throw new InvalidOperationException($"card is null card_id : {card.id}");
        soldier = sdata.Soldier(manager.master)
            ?? throw new InvalidOperationException($"Card {card.id} names soldier type {sdata.attribute}, which does not exist.");
        uid = card.buid;
        hp = sdata.hp;
        atk = sdata.atk;
        role = leaderUid == uid ? UNIT_ROLE.LEADER
            : subLeaderUids?.Contains((short)uid) == true ? UNIT_ROLE.SUB_LEADER
            : UNIT_ROLE.NORMAL;
        moveRange = manager.master.MoveOffsets(sdata.attribute);
        indirectAtkRange = manager.master.ShotOffsets(sdata.attribute);
        states = new();
        abilities = BuildAbilities();
        formations = sdata.Formations(manager, this);
        formationCnt = formationLevel = formations.Length > 0 ? 1 : 0;
        SetAbilityRanges();
    }

    /// <summary>Creates an illusion: a new card that copies another, with its own states and abilities.</summary>
    public QaUnitParam(QaUnitParam source)
    {
        manager = source.manager;
        sdata = source.sdata;
        soldier = source.soldier;
        uid = manager.data.GenerateUid();
        hp = source.hp;
        atk = source.atk;
        pos = source.pos;
        moveRange = source.moveRange;
        indirectAtkRange = source.indirectAtkRange;
        (actCnt, atkCnt, indirectAtkCnt) = (source.actCnt, source.atkCnt, source.indirectAtkCnt);
        (formationCnt, formationLevel) = (source.formationCnt, source.formationLevel);
        (zone, controller, deckOrder) = (source.zone, source.controller, source.deckOrder);
        (master, role, useTime) = (source.master, source.role, source.useTime);
        (destruct, extinction) = (source.destruct, source.extinction);
        states = source.states.CopyFor(this);
        abilities = BuildAbilities();
        foreach (var (ability, original) in abilities.Zip(source.abilities))
            ability.CopyFrom(original);
        formations = sdata.Formations(manager, this);
    }

    public QaGameManager manager { get; }
    public Card sdata { get; }
    public SoldierType soldier { get; }

    /// <summary>The card's number, unique within the battle.</summary>
    public int uid { get; }
    public UNIT_ROLE role { get; set; }

    public UNIT_STATUS status
    {
        get => zone;
        set => SetZoneField(ref zone, value);
    }

    /// <summary>The side that controls the card now. It differs from <see cref="master"/> while the opponent has taken the card over.</summary>
    public Actor owner
    {
        get => controller;
        set => SetZoneField(ref controller, value);
    }

    /// <summary>The position in the deck; the lowest number is drawn next.</summary>
    public int deckIndex
    {
        get => deckOrder;
        set => SetZoneField(ref deckOrder, value);
    }

    /// <summary>The side to which the card returns after being taken over, if it is still on the board.</summary>
    public Actor master { get; set; }

    /// <summary>Health and attack without the effects of states and ground.</summary>
    public int hp { get; set; }
    public int atk { get; set; }

    /// <summary>The unit will die, whatever its health.</summary>
    public bool destruct { get; set; }
    public bool extinction { get; set; }

    /// <summary>The uid of the last opponent.</summary>
    public int attackTargetUid { get; set; }

    /// <summary>The current cell, or the last one if the card has left the board.</summary>
    public Position pos { get; private set; } = new(-1, -1);

    /// <summary>The actions left this turn: any action, attacks and shots, and shots only. They are used up in this order.</summary>
    public int actCnt { get; set; }
    public int atkCnt { get; set; }
    public int indirectAtkCnt { get; set; }

    /// <summary>Whether the unit may call formations, and the level of the next one.</summary>
    public int formationCnt { get; set; }
    public int formationLevel { get; set; }

    /// <summary>Damaged since the last death check.</summary>
    public bool isDownHp { get; private set; }

    /// <summary>The order in which units were played. A time would differ between the players' devices.</summary>
    public int useTime { get; private set; }

    public QaAbility[] abilities { get; }
    public QaFormation[] formations { get; }
    public StateList states { get; private set; }

    ManageData data => manager.data;
    QaPlayer player => data.players[owner];

    public Card GetCardData() => sdata;

    public void SetPosition(Position cell) => pos = cell;

    /// <summary>A snapshot of the unit for a timeline record. If nobody watches the battle, it is the unit itself.</summary>
    public QaUnitParam Copy()
    {
        if (!manager.HasTimelineReader)
            return this;
        var copy = Clone();
        copy.shown = new ShownValues(ATK(), IndirectATK(), HPLocal(), HP(), cost);
        copy.formationLevel = 0;
        return copy;
    }

    /// <summary>
    /// A copy in the same zone, with its own values and states. Changing those doesn't affect the battle, but moving or changing sides on the board
    /// can destroy a real fence.
    /// </summary>
    internal QaUnitParam Clone()
    {
        var copy = (QaUnitParam)MemberwiseClone();
        copy.states = states.CopyFor(copy);
        copy.ClearRangeCache();
        return copy;
    }

    /// <summary>Resets a unit that leaves the board to its printed values.</summary>
    public void Reset()
    {
        // Units that were taken over stay with their new side, so this must happen before the states end.
        master = owner;
        EndStates(EndCode.LeftBoard, record: false);
        hp = sdata.hp;
        atk = sdata.atk;
        destruct = extinction = isDownHp = false;
    }

    public override string ToString() =>
        $"【QaUnit】{uid}, {status}, {owner}, {pos}, cid {sdata.ID}, act {actCnt}, role {role}, hp {hp}, atk {atk}";

    /// <summary>Adds the unit's numbers to the hash of the battle, without separators.</summary>
    public void Hash(StringBuilder text)
    {
        text.Append((int)status).Append(hp).Append(atk).Append(uid).Append(pos.x).Append(pos.y);
        foreach (var ability in abilities)
            ability.Hash(text);
        text.Append(actCnt).Append(atkCnt).Append(indirectAtkCnt).Append(formationCnt);
        foreach (var formation in formations)
            formation.Hash(text);
        text.Append((int)master).Append((int)owner).Append((int)role).Append(deckIndex).Append(states.Count).Append(formationLevel);
    }

    QaAbility[] BuildAbilities() =>
        [.. sdata.ability.Where(id => id != 0).Select(id => new QaAbility(manager, this, id))];

    void SetZoneField<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        data.zones.Remove(this);
        field = value;
        data.zones.Add(this);
    }
}
