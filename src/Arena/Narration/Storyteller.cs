using QaGameLib.BattleCore;

namespace Morvesk.Arena.Narration;

/// <summary>
/// Turns the records of a battle into sentences, and draws the board whenever it has changed. The past tense suits
/// singular and plural names alike.
/// </summary>
sealed class Storyteller(QaGameManager battle, TextWriter output)
{
    const int ActAgain = 1, SetHealth = 11, ChangeAttack = 36;

    readonly EffectSources sources = new(battle.master.ROOT);

    // Effects by which the weather gives every card its state, at the start or when the card is created.
    readonly HashSet<int> weatherEffects = [.. battle.master.ROOT.sd_Weather.SelectMany(weather => weather.effects)];

    string lastBoard = "";
    bool isTurnStarting;
    FightKind fightKind;

    ManageData Data => battle.data;

    public void WriteIntroduction()
    {
        foreach (var player in Data.players)
            output.WriteLine($"{player.leader.sdata.name} with the deck \"{player.Name}\" {(player.actor == Actor.PLAYER ? "stands below and begins" : "stands above, in [brackets]")}.");
        output.WriteLine($"Stage: {Data.stage.sdata.name}. {Data.weather.sdata?.name}: {Data.weather.sdata?.text}");
        output.WriteLine("The numbers are attack/health. ~ is special ground.");
    }

    /// <summary>Describes what has happened since the last call.</summary>
    public void WriteNewEvents()
    {
        foreach (var record in battle.GetTimelines())
            if (ToSentence(record) is { } sentence)
                output.WriteLine(sentence);
        var board = BoardText.Draw(Data);
        if (board == lastBoard || Data.isGameEnd)
            return;
        lastBoard = board;
        output.WriteLine(board);
    }

    string? ToSentence(QaTimeline record)
    {
        switch (record.type)
        {
            case TL_Type.TURN_START:
                isTurnStarting = true;
                return $"\n— Turn {record.what} of {Side(record.user)}: {Points(record.user)} —";
            case TL_Type.TIMER_START:
                isTurnStarting = false;
                return null;
            case TL_Type.DAMAGE:
                fightKind = (FightKind)record.what;
                return null;
            default:
                return DescribeEvent(record) is { } text ? $"  {text}." : record.type == TL_Type.GAME_END ? DescribeEnd(record) : null;
        }
    }

    string? DescribeEvent(QaTimeline record) => record.type switch
    {
        TL_Type.PP_UP when !isTurnStarting => $"{Side(record.user)} now had {Points(record.user)}",
        TL_Type.CARD_DRAW => $"{Side(record.user)} drew {Card(record.values[0])}",
        TL_Type.DECK_OUT => $"{Side(record.user)} had no card left to draw",
        TL_Type.MARIGAN_BACK when record.values.Length > 0 => $"{Side(record.user)} exchanged {string.Join(", ", record.values.Select(Card))}",
        TL_Type.CARD_USE => $"{Side(record.user)} played {Card(record.values[0])} for {record.values[0].units?.cost}{OnCell(record.values[0])}",
        TL_Type.TOKEN_SUMMON => $"{Unit(record.values[0])} appeared{OnCell(record.values[0])}",
        TL_Type.TOKEN_DRAW => $"{Side(record.user)} received {Card(record.values[0])}",
        TL_Type.TOKEN_DECK => $"{Card(record.values[0])} went into the deck of {Side(record.user)}",
        TL_Type.TOKEN_TRASH => $"{Card(record.values[0])} found no room",
        // A played card has been reported already.
        TL_Type.MOVE when record.what == 0 => $"{Unit(record.values[0])} moved to {BoardText.Name(record.values[0].move!.Value)}",
        TL_Type.ATTACK when record.values[1].hpDown >= 0 => DescribeStrike(record.values[0], record.values[1]),
        TL_Type.HUKUHEI => $"Ambush! {Unit(record.values[2])} fell upon {Unit(record.values[0])}",
        TL_Type.KETTO => DescribeDuel(record.values),
        TL_Type.ABILITY_USER => $"{Unit(record.values[0])}: {Skill(record.what)}",
        TL_Type.FORMATION_USER => $"{Unit(record.values[0])} used the formation {battle.master.Formation(record.what)?.name}",
        TL_Type.ABILITY => DescribeOutcome(record),
        TL_Type.STATE_ADD when IsReported(record.what) => $"{Units(record.values)} gained {State(record)}",
        TL_Type.STATE_DEL when IsReported(record.what) => $"{Units(record.values)} lost {battle.master.State(record.what)?.name}",
        TL_Type.STATE_MOVE when string.Join(" and ", DescribeChanges(record.values[0])) is { Length: > 0 } changes =>
            $"{Unit(record.values[0])} {changes} by {battle.master.State(record.what)?.name}",
        TL_Type.MASS_UPDATE when record.values[0].mass is { sdata.ID: not 0 } ground && record.what == ground.maxturn =>
            $"{ground.sdata.name} on {BoardText.Name(ground.pos)}",
        TL_Type.MASS_EFFECT when record.values[0].hpDown > 0 =>
            $"{battle.master.BoardObject(record.what)?.name} hurt {Unit(record.values[0])}: {record.values[0].hpDown} damage{HealthLeft(record.values[0])}",
        TL_Type.HAND_RETURN => $"{Card(record.values[0])} went to the hand of {Side(record.user)}",
        TL_Type.DECK_RETURN => $"{Card(record.values[0])} went back to the deck of {Side(record.user)}",
        TL_Type.TRASH_RETURN => $"{Card(record.values[0])} was discarded",
        TL_Type.DEAD => $"{Unit(record.values[0])} fell",
        _ => null,
    };

    string DescribeEnd(QaTimeline record) => $"\n{Side(record.user)} won after {(Data.currentTurn + 1) / 2} turns ({BattleEndings.Name(record.what)}).";

    string DescribeStrike(QaValue attacker, QaValue target)
    {
        var verb = fightKind switch
        {
            FightKind.Shot => "shot at",
            FightKind.Breakthrough => "broke through and hurt",
            _ => "struck",
        };
        return $"{Unit(attacker)} {verb} {Unit(target)}: {target.hpDown} damage{HealthLeft(target)}";
    }

    // Challenger and opponent, each before and after the duel; without an opponent, only the challenger.
    static string DescribeDuel(QaValue[] values) => values is [var challenger, _, var opponent, _]
        ? $"{Unit(challenger)} met {Unit(opponent)} in a duel"
        : $"{Unit(values[0])} found nobody to duel with";

    string? DescribeOutcome(QaTimeline record)
    {
        if (weatherEffects.Contains(record.what))
            return null;
        if (record.what == 0)
            return $"{Ground(record.values[0])} held {Units(record.values)}";
        string[] changes = [.. record.values
            .Select(value => (Unit: Unit(value), Changes: string.Join(" and ", DescribeChanges(value).Concat(DescribeEffect(record.what)))))
            .Where(row => row.Changes != "").Select(row => $"{row.Unit} {row.Changes}")];
        if (changes.Length == 0)
            return null;
        // A card that acts on itself isn't named as the source.
        var source = sources.FindCardName(record.what);
        var omitSource = source == null || record.values.All(value => value.units?.sdata.name == source);
        return $"{(omitSource ? "" : $"{source}: ")}{string.Join(", ", changes)}";
    }

    /// <summary>Describes effects whose records contain no numbers.</summary>
    IEnumerable<string> DescribeEffect(int effect) => battle.master.Effect(effect) switch
    {
        { effect: ActAgain } => ["could act again"],
        { effect: SetHealth, value: var value } => [$"had {value[0]} health left"],
        { effect: ChangeAttack, value: var value } => [$"{value[2]:+0;−0} attack"],
        _ => [],
    };

    static IEnumerable<string> DescribeChanges(QaValue value)
    {
        if (value.hpDown > 0)
            yield return $"−{value.hpDown} health";
        if (value.hpUp > 0)
            yield return $"+{value.hpUp} health";
        if (value.atkDown > 0)
            yield return $"−{value.atkDown} attack";
        if (value.atkUp > 0)
            yield return $"+{value.atkUp} attack";
        if (value.move is { } cell)
            yield return $"moved to {BoardText.Name(cell)}";
    }

    // States that only the board shows, such as cover behind a fence, are left out.
    bool IsReported(int state) =>
        battle.master.State(state) is { visible: 1 } && !weatherEffects.Any(effect => battle.master.Effect(effect)!.value[0] == state);

    string State(QaTimeline record)
    {
        var amount = record.values[0].units?.states.Find(record.what)?.variable ?? 0;
        return battle.master.State(record.what)?.name + (amount == 0 ? "" : $" {Math.Abs(amount)}");
    }

    string? Ground(QaValue value) => value.units is { } unit ? Data.board.Index(unit.pos)?.sdata.name : null;

    string? Skill(int ability) => battle.master.ROOT.sd_AbilityList.FirstOrDefault(entry => entry.ID == battle.master.Ability(ability)?.detail_id)?.name;

    string Side(Actor side) => Data.players[side].leader.sdata.name;

    string Points(Actor side) => Data.players[side].pp is var points && points == 1 ? "1 point" : $"{points} points";

    static string Units(IEnumerable<QaValue> values) => string.Join(", ", values.Select(Unit));

    // Enemy units are in brackets, as on the board: both sides may have the same card.
    static string Unit(QaValue value) => value.units?.owner == Actor.ENEMY ? $"[{Card(value)}]" : Card(value);

    static string Card(QaValue value) => value.units?.sdata.name ?? "nobody";

    static string OnCell(QaValue value) => value.move is { } cell ? $" on {BoardText.Name(cell)}" : "";

    static string HealthLeft(QaValue value) => value.units is { } unit ? $", {unit.HP()} health left" : "";
}
