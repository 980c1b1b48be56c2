namespace QaGameLib.BattleCore;

public sealed partial class QaUnitParam
{
    // The cells to which a card can move aside if the cell where it was played is occupied.
    internal const int StepAsidePattern = 116;

    public Playability CheckUseCard()
    {
        if (status != UNIT_STATUS.HAND)
            return Playability.NotInHand;
        if (player.pp < cost)
            return Playability.TooExpensive;
        if (sdata.same_unit > 0 && player.board.Any(unit => unit.sdata.same_unit == sdata.same_unit))
            return Playability.SameUnitOnField;
        return !IsSpell() && data.field.Count(unit => unit.master == owner) >= QaPlayer.FieldLimit ? Playability.FieldFull : Playability.Playable;
    }

    /// <summary>Plays the card: a unit onto a cell, a treasure without one.</summary>
    public void Use(Position cell, AbilityTargets? targets)
    {
        if (player.pp < cost)
            return;
        player.UsePP(cost);
        isDownHp = false;
        // The card may have come from the opponent's hand.
        master = owner;
        foreach (var ability in abilities)
            ability.SetChoice(targets?.id == ability.sd.ID ? targets : null);
        if (cell.x == Position.Default.x || cell.y == Position.Default.y)
            PlayTreasure();
        else
            PlayUnit(cell);
    }

    /// <summary>The abilities for which the player chooses targets when playing the card.</summary>
    public IEnumerable<QaAbility> SelectAbilities() =>
        abilities.Where(ability => ability.sdata.trigger == (int)TriggerType.CAME_ON && ability.SelectNum() > 0 && ability.IsSelect());

    public bool IsUseFormation() => player.ActiveFormations().Any(placement => placement.uid == uid);

    public void Formation(QaFormation formation, int placementId)
    {
        if (formations.Length == 0)
            return;
        manager.AddAchieve(DEF_ACHIEVE.FORMATION, 1, master);
        formation.Excute(placementId, this);
    }

    public void TurnStart()
    {
        // Only the first of these states is used up.
        var held = StateExcute(StateId.Held) || StateExcute(StateId.Sekizyo) || StateExcute(StateId.Mahi);
        actCnt = held ? 0 : 1;
        atkCnt = indirectAtkCnt = 0;
        foreach (var state in states)
            state.TurnStart();
    }

    public void TurnEnd()
    {
        foreach (var state in StateFactory.TurnEndStates)
            StateExcute(state);
        if (status == UNIT_STATUS.FIELD)
            HandleTurnEnd();
    }

    public void EnemyTurnEnd() => HandleTurnEnd();

    void HandleTurnEnd()
    {
        foreach (var state in states)
            state.TurnEnd();
        // Checked last, because the end of a charm returns the unit to its own side.
        abilities.Excute(owner == data.turnPlayer ? TriggerType.MY_TURN_END : TriggerType.ENEMY_TURN_END, null);
    }

    void PlayTreasure()
    {
        var side = owner;
        abilities.Excute(TriggerType.HUKUHEI, null);
        if (!IsInHandOf(side))
            return;
        manager.AddTL(new(TL_Type.CARD_USE) { user = owner, what = uid, values = [new(Copy())] });
        status = UNIT_STATUS.DESTROY;
        manager.AddAchieve(DEF_ACHIEVE.TREASURE, 1, master);
        abilities.Excute(TriggerType.CAME_ON, null);
    }

    void PlayUnit(Position cell)
    {
        if (sdata.cost is >= 1 and <= 8)
            manager.AddAchieve((DEF_ACHIEVE)sdata.cost, 1, master);
        var side = owner;
        var ambusher = data.FindCard(cell);
        if (ambusher != null)
            cell = ResolveAmbush(ambusher, cell);
        // The card is dead, or the ambusher's last ability took it from the hand.
        if (!IsInHandOf(side))
            return;
        abilities.Excute(TriggerType.HUKUHEI, null);
        // These abilities may have placed another unit on the cell.
        if (IsInHandOf(side) && data.FindCard(cell) != null)
        {
            cell = StepAside(cell);
            DeadTimeline(false);
        }
        if (!IsInHandOf(side))
            return;
        manager.AddTL(new(TL_Type.CARD_USE) { user = owner, what = uid, values = [new(Copy()) { move = cell }] });
        manager.AddTL(new(TL_Type.MOVE) { user = owner, what = uid, values = [new(Copy()) { move = cell }] });
        status = UNIT_STATUS.FIELD;
        actCnt = CanActImmediately ? 1 : 0;
        atkCnt = indirectAtkCnt = 0;
        pos = cell;
        useTime = data.GeneratePlayNumber();
        UseOrBreakFence();
        if (ambusher == null)
            TriggerArrival();
    }

    // Whether the card can still arrive: what happens while it is being played can kill it or move it elsewhere.
    bool IsInHandOf(Actor side) => status == UNIT_STATUS.HAND && owner == side;

    /// <summary>Fights a hidden enemy, which strikes first. If both survive, the card moves aside. Returns the cell where it arrives.</summary>
    Position ResolveAmbush(QaUnitParam ambusher, Position cell)
    {
        QaValue[] values = [new(Copy()), new(), new(ambusher.Copy()), new()];
        ambusher.StateExcute(StateId.Hukuhei);
        var damageTaken = Damage(ambusher.ATK());
        var damageDealt = isdead ? 0 : ambusher.Damage(ATK());
        values[1] = new(Copy()) { hpDown = damageTaken };
        values[3] = new(ambusher.Copy()) { hpDown = damageDealt };
        manager.AddTL(new(TL_Type.HUKUHEI) { user = owner, values = values });
        ambusher.StateDelete(StateId.Hukuhei, true);
        if (!isdead && !ambusher.isdead)
            cell = StepAside(cell);
        DeadTimeline(false);
        ambusher.CheckKeigoUnitDead();
        ambusher.DeadTimeline(true);
        return cell;
    }

    /// <summary>Finds a free cell next to an occupied one. If there is none, the card dies.</summary>
    Position StepAside(Position cell)
    {
        var nearbyCells = data.board.GetPatternCells(cell, manager.master.Pattern(StepAsidePattern), owner);
        if (data.FreeSpace(nearbyCells, this).Cast<Position?>().FirstOrDefault() is { } free)
            return free;
        MarkDead();
        return cell;
    }

    void TriggerArrival()
    {
        data.TriggerAlliesOnArrival(this);
        data.TriggerAbilities(data.players[owner.Reverse()].board, TriggerType.CAME_ON_ENEMY, this);
        if (status == UNIT_STATUS.FIELD)
            abilities.Excute(TriggerType.CAME_ON, null);
    }
}
