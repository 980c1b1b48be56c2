using QaGameLib.BattleCore.Data;
using QaGameLib.BattleCore.Utility;

namespace QaGameLib.BattleCore;

/// <summary>One side of a battle: its cards by zone, its points and its turns.</summary>
public sealed partial class QaPlayer
{
    public const int HandLimit = 9;
    public const int FieldLimit = 10;

    public QaPlayer(QaGameManager manager, battle_user deck, Actor actor)
    {
        this.manager = manager;
        this.actor = actor;
        // Also sets the id of the computer's side in the start data, because the reports read it there.
        if (string.IsNullOrEmpty(deck.playerid))
            deck.playerid = "cpu";
        uid = deck.playerid;
        Name = deck.playername;
        RankPoint = deck.rankpoint;
        var master = manager.master.ROOT;
        Sleeve = master.sd_ItemSleeve.FirstOrDefault(row => row.ID == deck.sleeve);
        UserTitle = master.sd_ItemTitle.FirstOrDefault(row => row.ID == deck.user_title);
        Emblem = master.sd_ItemEmblem.FirstOrDefault(row => row.ID == deck.user_icon);
        RankTable = master.sd_RankTable.FirstOrDefault(row => row.ID == deck.rank);
        aiPattern = master.sd_AIPattern.FirstOrDefault(row => row.ID == deck.ai);
        ai = aiPattern == null ? null : new QaAI();
        data.Register(deck.deck.Select(card => new QaUnitParam(manager, card, actor, deck.leaderid, deck.subleaderids)).ToArray());
        leader = cardList.FirstOrDefault(card => card.role == UNIT_ROLE.LEADER)
            ?? throw new InvalidDataException($"The deck of {actor} names leader {deck.leaderid}, which is not in it.");
        PlaceStartUnits(deck);
        // Set now, since abilities can place units behind the front line before the first turn.
        frontLine = Frontline();
        Shuffle();
    }

    public QaGameManager manager { get; }
    public Actor actor { get; }

    /// <summary>The player's id. Operations refer to the side by it.</summary>
    public string uid { get; }
    public string Name { get; set; }
    public int RankPoint { get; set; }
    public ItemSleeve? Sleeve { get; set; }
    public ItemEmblem? Emblem { get; set; }
    public ItemTitle? UserTitle { get; set; }
    public RankTable? RankTable { get; set; }

    /// <summary>How the computer plays this side; null for a person.</summary>
    public AIPattern? aiPattern { get; private set; }
    public QaAI? ai { get; private set; }

    public QaUnitParam leader { get; }

    // Each zone is a snapshot that doesn't change later.
    public IEnumerable<QaUnitParam> cardList => data.allCards.Where(card => card.owner == actor);
    public QaUnitParam[] deck => data.GetZone(actor, UNIT_STATUS.DECK);
    public QaUnitParam[] hand => data.GetZone(actor, UNIT_STATUS.HAND);
    public QaUnitParam[] board => data.GetZone(actor, UNIT_STATUS.FIELD);
    public QaUnitParam[] trash => data.GetZone(actor, UNIT_STATUS.DESTROY);
    public QaUnitParam[] subLeader => [.. board.Where(card => card.role == UNIT_ROLE.SUB_LEADER)];

    /// <summary>The row nearest the opponent that the side's visible units had reached when its turn began.</summary>
    public int frontLine { get; set; }

    /// <summary>Turns that the side has started.</summary>
    public int turn { get; private set; }

    /// <summary>Formations that the side may still call this turn.</summary>
    public int formationCnt { get; set; }

    /// <summary>Whether the side may not call formations in its next turn.</summary>
    public bool sealFormation { get; set; }

    /// <summary>Whether the side may still exchange its opening hand.</summary>
    public bool marigan { get; set; } = true;

    /// <summary>The card that the side played last.</summary>
    public QaUnitParam? lastUseCard { get; set; }

    // Counts for the current turn, used by conditions.
    public int renkan { get; set; }
    public int useCard { get; set; }
    public int returns { get; set; }
    public int dead { get; set; }
    public int useFormation { get; set; }

    ManageData data => manager.data;
    QaPlayer opponent => data.players[actor.Reverse()];

    public QaUnitParam? FindCard(int cardUid) => cardList.FirstOrDefault(card => card.uid == cardUid);

    public bool IsFullField() => board.Length >= FieldLimit;

    /// <summary>Draws the top card. If the deck is empty, the side loses.</summary>
    public void CardDraw()
    {
        if (deck.Length == 0)
            throw new QaGameException(ResultCode.DeckEmpty, "deck is empty", actor);
        var card = deck[0];
        card.status = hand.Length < HandLimit ? UNIT_STATUS.HAND : UNIT_STATUS.DESTROY;
        manager.AddTL(new(TL_Type.CARD_DRAW) { user = actor, values = [new(card.Copy())] });
    }

    /// <summary>Draws cards for the opening hand, without a limit or timeline records.</summary>
    public QaUnitParam[] MariganDraw(int count)
    {
        QaUnitParam[] drawn = [.. deck.Take(count)];
        foreach (var card in drawn)
            card.status = UNIT_STATUS.HAND;
        return drawn;
    }

    public void DeckBounce(int cardUid)
    {
        if (FindCard(cardUid) is { } card)
            card.status = UNIT_STATUS.DECK;
    }

    /// <summary>
    /// Shuffles the deck. Both players' engines must draw exactly these random numbers, rejected ones included.
    /// </summary>
    public void Shuffle()
    {
        if (manager.IsShuffleSkip)
            return;
        var cards = deck;
        var indices = ListPool<long>.Get();
        while (indices.Count < cards.Length)
        {
            var index = data.random.Next() % (uint)cards.Length;
            if (!indices.Contains(index))
                indices.Add(index);
        }
        for (var i = 0; i < cards.Length; i++)
            cards[i].deckIndex = (int)indices[i];
        ListPool<long>.Release(indices);
    }

    /// <summary>Places a newly created card on a random one of the cells, or in the trash if all are occupied.</summary>
    public void RandomPutBoard(QaUnitParam card, Position[] cells)
    {
        // Shuffles all cells that look free, so that the random numbers reveal nothing about hidden units. Their cells are excluded afterwards.
        Position[] free = data.players[card.owner].IsFullField() ? [] : Array.FindAll(data.Shuffle(cells), cell => data.FindCard(cell) == null);
        if (free.Length == 0)
            AddToken(card, UNIT_STATUS.DESTROY, TL_Type.TOKEN_TRASH);
        else
            Summon(card, free[0]);
        data.weather.Excute(card, TriggerType.CREATE);
    }

    /// <summary>Adds a newly created card to its owner's hand, or to the trash if the hand is full.</summary>
    public void TokenDraw(QaUnitParam card)
    {
        if (data.players[card.owner].hand.Length < HandLimit)
            AddToken(card, UNIT_STATUS.HAND, TL_Type.TOKEN_DRAW);
        else
            AddToken(card, UNIT_STATUS.DESTROY, TL_Type.TOKEN_TRASH);
        data.weather.Excute(card, TriggerType.CREATE);
    }

    /// <summary>The cells behind the front line that an ability may change.</summary>
    public IEnumerable<QaBoardObject> InsideFrontline() =>
        data.board.boardData.Where(cell => IsInsideFrontLine(cell.pos) && cell.IsOverride() && cell.IsMove(actor));

    /// <summary>The cells on which the side may play a card now, including those of invisible enemies in ambush.</summary>
    public Position[] PutSpaces()
    {
        var visibleUnits = data.BoardCard(actor);
        var cells = ListPool<Position>.Get();
        foreach (var cell in data.board.boardData)
            if (IsInsideFrontLine(cell.pos) && cell.IsMove(actor) && visibleUnits.Unit(cell.pos.x, cell.pos.y) == null)
                cells.Add(cell.pos);
        var result = cells.ToArray();
        ListPool<Position>.Release(cells);
        return result;
    }

    /// <summary>The formations that are complete and may be called now.</summary>
    public IEnumerable<FormationCoordinate> ActiveFormations()
    {
        if (formationCnt == 0)
            yield break;
        foreach (var unit in board)
        {
            if (unit.formationCnt == 0 || unit.Kakuran())
                continue;
            foreach (var formation in unit.formations)
                if (formation.level == unit.formationLevel)
                    foreach (var placement in formation.ActiveCoordinates())
                        yield return placement;
        }
    }

    /// <summary>The weights that the computer uses now; null for a person's side.</summary>
    public QaAI? AIMode() => ai?.Calculate(this);

    /// <summary>Lets the computer evaluate moves for a side that a person plays.</summary>
    public void SetAIPattern(AIPattern pattern) => (aiPattern, ai) = (pattern, new());

    bool IsInsideFrontLine(Position cell) => actor == Actor.PLAYER ? cell.y >= frontLine : cell.y <= frontLine;

    void PlaceStartUnits(battle_user start)
    {
        Place(leader, data.board.LeaderPositions()[actor]);
        foreach (var (cell, cardUid) in data.board.SubLeaderPositions()[actor].Zip(start.subleaderids))
            if (FindCard(cardUid) is { } card)
                Place(card, cell);
        foreach (var unit in start.unit)
        {
            var card = FindCard(unit.buid)
                ?? throw new InvalidDataException($"The deck of {actor} places card {unit.buid}, which is not in it.");
            if (card != leader)
                card.role = UNIT_ROLE.SUB_LEADER;
            Place(card, new(unit.pos_x, unit.pos_y));
        }

        static void Place(QaUnitParam card, Position cell)
        {
            card.SetPosition(cell);
            card.status = UNIT_STATUS.FIELD;
        }
    }

    void AddToken(QaUnitParam card, UNIT_STATUS zone, TL_Type type, Position? cell = null)
    {
        card.status = zone;
        manager.AddTL(new(type) { user = card.owner, what = card.sdata.ID, values = [new(card) { move = cell }] });
    }

    void Summon(QaUnitParam card, Position cell)
    {
        if (card.CanActImmediately)
            card.actCnt = 1;
        card.SetPosition(cell);
        AddToken(card, UNIT_STATUS.FIELD, TL_Type.TOKEN_SUMMON, cell);
        card.UseOrBreakFence();
        data.TriggerAlliesOnArrival(card);
    }
}
