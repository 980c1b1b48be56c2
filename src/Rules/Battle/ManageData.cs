namespace QaGameLib.BattleCore;

/// <summary>The state of one battle: both sides, every card in every zone, the board and whose turn it is.</summary>
public sealed class ManageData
{
    /// <summary>An event with this probability always happens.</summary>
    public const int MaxRoll = 9999;

    const int FirstCreatedUid = 1000;

    int nextUid = FirstCreatedUid;
    int playCount;

    public ManageData(QaGameManager manager, battle_init_data init)
    {
        this.manager = manager;
        this.init = init;
        zones = new(allCards);
        random = new(init.seed);
    }

    public QaGameManager manager { get; }
    public battle_init_data init { get; }
    public string battleId => init.battleId;

    /// <summary>Every card of the battle, in order of creation: the first deck, the second deck, then the cards created during play.</summary>
    public List<QaUnitParam> allCards { get; } = [];
    public Xorshift random { get; }
    public Sides<QaPlayer> players { get; private set; } = null!;
    public QaStage stage { get; private set; } = null!;
    public QaWeather weather { get; private set; } = null!;
    public QaBoard board { get; private set; } = null!;
    public GameRule rule { get; private set; } = null!;

    public Actor turnPlayer { get; internal set; }
    public QaPlayer currentPlayer => players[turnPlayer];
    public QaPlayer otherPlayer => players[turnPlayer.Reverse()];

    /// <summary>The side that plays on this device.</summary>
    public Actor myActor { get; private set; }

    /// <summary>The number of turn ends of both sides.</summary>
    public int currentTurn { get; internal set; }
    public int maxTurn => rule.turn;
    public bool isGameStart { get; internal set; }
    public bool isMariganStart { get; internal set; }
    public bool isGameEnd { get; internal set; }

    /// <summary>0 while the battle runs, then a <see cref="ResultCode"/>.</summary>
    public int resultCode { get; internal set; }

    /// <summary>The open choice among cards that an ability shows to the player whose turn it is.</summary>
    public Senbatsu? openChoice { get; internal set; }

    internal ZoneCache zones { get; }

    internal Cascade cascade { get; } = new();

    /// <summary>The units on the board, of both sides.</summary>
    public QaUnitParam[] field => zones.Field;

    // The order of these steps determines the first random numbers, so don't change it.
    internal void Init()
    {
        stage = new(manager, init.stageId);
        weather = new(manager, stage.sdata.weather);
        board = new(manager, init.boardId);
        rule = manager.master.ROOT.sd_GameRule.FirstOrDefault(row => row.ID == init.ruleId)
            ?? throw new InvalidDataException($"The battle names rule {init.ruleId}, which does not exist.");
        if (init.decks.Length != 2)
            throw new InvalidDataException($"A battle needs two decks; this one has {init.decks.Length}.");
        players = new(new(manager, init.decks[0], Actor.PLAYER), new(manager, init.decks[1], Actor.ENEMY));
        myActor = players.FirstOrDefault(player => player.uid == init.uid)?.actor ?? Actor.PLAYER;
    }

    public QaUnitParam? FindCard(int uid) => allCards.Find(card => card.uid == uid);

    /// <summary>The unit on the cell, even one in ambush.</summary>
    public QaUnitParam? FindCard(int x, int y) => field.Unit(x, y);

    public QaUnitParam? FindCard(Position cell) => FindCard(cell.x, cell.y);

    /// <summary>The units that a side sees: enemies in ambush are left out.</summary>
    public QaUnitParam[] BoardCard(Actor side)
    {
        foreach (var unit in field)
            if (IsHiddenFrom(unit, side))
                return GetVisibleUnits(side);
        return field;
    }

    /// <summary>Those of the cells that are empty and that the unit may enter.</summary>
    public IEnumerable<Position> FreeSpace(IEnumerable<Position> cells, QaUnitParam unit) =>
        cells.Where(cell => board.IsMovePosition(cell, unit) && FindCard(cell) == null);

    /// <summary>Creates a card during play. The caller sets its zone and cell.</summary>
    public QaUnitParam CreateCard(int cardId, Actor owner)
    {
        var card = new QaUnitParam(manager, new battle_card(cardId, (short)GenerateUid()), owner, 0, null);
        Register([card]);
        return card;
    }

    public int GenerateUid() => nextUid++;

    /// <summary>A random number from 0 to 9999, for probabilities.</summary>
    public int Random10000() => (int)(random.Next() % (MaxRoll + 1));

    /// <summary>Shuffles the array in place, with exactly one random number for each element.</summary>
    public T[] Shuffle<T>(T[] items)
    {
        for (var i = 0; i < items.Length; i++)
        {
            var j = (int)(random.Next() % (uint)items.Length);
            (items[i], items[j]) = (items[j], items[i]);
        }
        return items;
    }

    /// <summary>Ends the battle if a leader is dead. If both are, the side whose turn it is loses.</summary>
    public void LeaderDead()
    {
        var leader = currentPlayer.leader;
        if (!leader.isdead)
            leader = otherPlayer.leader;
        if (!leader.isdead)
            return;
        manager.AddTL(new(TL_Type.DEAD) { user = leader.owner, what = leader.uid, values = [new(leader.Copy())] });
        throw new QaGameException(ResultCode.LeaderDead, "leader is dead", leader.master);
    }

    /// <summary>Triggers the abilities of the given units, skipping those that have left the board by then.</summary>
    internal void TriggerAbilities(QaUnitParam[] units, TriggerType trigger, QaUnitParam? triggerUnit)
    {
        foreach (var unit in units)
            if (unit.status == UNIT_STATUS.FIELD)
                unit.abilities.Excute(trigger, triggerUnit);
    }

    internal void TriggerAlliesOnArrival(QaUnitParam card)
    {
        // By index, so that units created by one of these abilities react too.
        for (var i = 0; i < allCards.Count; i++)
            if (allCards[i] is { status: UNIT_STATUS.FIELD } unit && unit.owner == card.owner && unit != card)
                unit.abilities.Excute(TriggerType.CAME_ON_OTHER, card);
    }

    internal void Register(IEnumerable<QaUnitParam> cards)
    {
        foreach (var card in cards)
        {
            allCards.Add(card);
            zones.Add(card);
        }
    }

    /// <summary>The cards of one side in one zone. The array is a snapshot that never changes.</summary>
    internal QaUnitParam[] GetZone(Actor side, UNIT_STATUS status) => zones.Get(side, status);

    internal int GeneratePlayNumber() => ++playCount;

    QaUnitParam[] GetVisibleUnits(Actor side) => Array.FindAll(field, unit => !IsHiddenFrom(unit, side));

    static bool IsHiddenFrom(QaUnitParam unit, Actor side) => unit.owner != side && unit.Hukuhei();
}
