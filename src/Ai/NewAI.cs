using QaGameLib.BattleCore.Data;

namespace QaGameAI;

/// <summary>
/// The computer's mind for one side of a battle. It only reads the battle: the same state always leads to the same operation.
/// </summary>
public sealed class NewAI
{
    const int DefaultCapacity = 128;

    readonly QaGameManager gamem;
    readonly Action<string>? log;
    readonly WeightTables weights;

    /// <param name="gamem">The battle.</param>
    /// <param name="side">The side to decide for; without one, the opponent of this device's player.</param>
    /// <param name="log">Called once for each row that the master data lack. The battle goes on without it.</param>
    /// <param name="recordDetails">Whether to keep a snapshot of the state before each decision, and what each weight is made of.</param>
    public NewAI(QaGameManager gamem, Actor? side = null, Action<string>? log = null, bool recordDetails = false)
    {
        this.gamem = gamem;
        this.log = log;
        weights = WeightTables.Of(gamem.master);
        _mykey = side ?? gamem.data.myActor.Reverse();
        if (recordDetails)
            DEBUG_before = debugdumpdata.FirstPass(gamem, _mykey, _otherkey);
    }

    public Actor _mykey { get; }
    public Actor _otherkey => _mykey.Reverse();

    public debugdumpdata? DEBUG_before { get; }

    /// <summary>The board as it was rated for the last decision.</summary>
    public cellmap? boardrating { get; private set; }

    /// <summary>All candidates for that decision, in the order in which they were found.</summary>
    public List<genOPer> var_oper { get; } = new(DefaultCapacity);

    QaPlayer _myteam => gamem.data.players[_mykey];
    QaPlayer _otherteam => gamem.data.players[_otherkey];

    /// <summary>Decides what to do now. Null before this side's first turn, except for the exchange of its opening hand.</summary>
    public OpBase? DoOperation()
    {
        var_oper.Clear();
        AddCandidates();
        boardrating = BoardRating.buildBoardRate(_myteam, _otherteam, boardrating);
        genOPer? best = null;
        var maxWeight = 0;
        foreach (var candidate in var_oper)
        {
            if (DEBUG_before != null && candidate is abstractTryBoardLocator locator)
                locator.flags_encoded = [];
            candidate.calcurateWeight(boardrating);
            if (candidate.disabled || best != null && candidate.weight <= maxWeight)
                continue;
            best = candidate;
            maxWeight = candidate.weight;
        }
        return best?.getOPer();
    }

    void AddCandidates()
    {
        // Called at every decision, since the chosen weights stay in force until another rule applies.
        var pattern = _myteam.AIMode();
        if (_myteam.turn == 0)
        {
            // Scripted battles begin without an exchange.
            if (_myteam.marigan && gamem.IsMarigan)
                var_oper.Add(new tryMarigan(_myteam));
            return;
        }
        if (pattern == null)
        {
            weights.Report($"The side {_myteam.uid} has no AIPattern: the computer only ends its turns.", log);
            var_oper.Add(new tryTurnEnd(_myteam));
            return;
        }
        ReportUnknownRules();
        AddPlays(pattern);
        AddActions(pattern);
        var_oper.Add(new tryTurnEnd(_myteam));
        AddFormation(pattern);
    }

    // Unknown rules never apply, so nothing else would reveal them.
    void ReportUnknownRules()
    {
        foreach (var rule in _myteam.aiPattern!.rule)
            if (rule.type is < 1 or > 6)
                weights.Report($"The AIPattern {_myteam.aiPattern.ID} has a rule of the unknown type {rule.type}.", log);
    }

    void AddPlays(QaAI pattern)
    {
        Position[]? cells = null;
        foreach (var card in _myteam.hand)
        {
            if (card.CheckUseCard() != Playability.Playable || card.WouldDeckOut(TriggerType.CAME_ON)
                || weights.FindForHand(pattern.hand, card, log) is not { } valuemap)
                continue;
            cells ??= _myteam.PutSpaces();
            foreach (var cell in cells)
                var_oper.Add(new tryPutOper(card, cell, valuemap));
        }
    }

    void AddActions(QaAI pattern)
    {
        foreach (var unit in _myteam.board)
        {
            if (!unit.IsActiveAction() || weights.FindForBoard(pattern.board, unit, log) is not { } valuemap)
                continue;
            var stay = new tryStayHere(unit, valuemap);
            var_oper.Add(stay);
            foreach (ref readonly var entry in unit.EnableRange().AsSpan())
                if (entry.status == RANGE_STATUS.ENABLE && entry.view != RANGE_VIEW.LOCK
                    && entry.type is not (RANGE_TYPE.INDIRECT or RANGE_TYPE.MOVE_INDIRECT) && !unit.MustFightBefore(entry))
                    var_oper.Add(new tryMoveOper(unit, entry, stay, valuemap));
        }
    }

    void AddFormation(QaAI pattern)
    {
        // The leader's weights apply, whoever calls the formation; they are in the group for hand cards.
        if (_myteam.ActiveFormations().FirstOrDefault() is { } form && weights.FindForBoard(pattern.hand, _myteam.leader, log) is { } valuemap)
            var_oper.Add(new tryFormation(form, valuemap));
    }
}
