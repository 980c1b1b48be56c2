using QaGameLib.BattleCore;

namespace Morvesk.Arena.Telling;

/// <summary>Turns the records of a battle into sentences, and draws the board whenever it has changed.</summary>
sealed class Storyteller(QaGameManager battle, TextWriter output)
{
    // An effect's record names only the effect; what a player knows is the ability that holds it.
    readonly ILookup<int, string> sources = Named(battle.master.ROOT);
    string lastBoard = "";

    ManageData Data => battle.data;

    public void Introduce()
    {
        foreach (var player in Data.players)
            output.WriteLine($"{player.Name} with {player.leader.sdata.name} {(player.actor == Actor.PLAYER ? "begins" : "stands above, in brackets")}.");
        output.WriteLine($"Stage: {Data.stage.sdata.name}, {Data.weather.sdata?.name}.");
    }

    /// <summary>Tells what has happened since the last time.</summary>
    public void TellNews()
    {
        foreach (var record in battle.GetTimelines())
            if (Sentence(record) is { } sentence)
                output.WriteLine(sentence);
        var board = BoardText.Draw(Data);
        if (board == lastBoard || Data.isGameEnd)
            return;
        lastBoard = board;
        output.WriteLine(board);
    }

    string? Sentence(QaTimeline record) => record.type switch
    {
        TL_Type.TURN_START => $"\n— Turn {record.what} of {Side(record.user)} —",
        TL_Type.PP_UP => $"  {Side(record.user)} has {Data.players[record.user].pp} points.",
        TL_Type.CARD_DRAW => $"  {Side(record.user)} draws {Unit(record.values[0])}.",
        TL_Type.MARIGAN_BACK when record.values.Length > 0 => $"  {Side(record.user)} exchanges {Units(record.values)}.",
        TL_Type.CARD_USE => $"  {Side(record.user)} plays {Unit(record.values[0])}{To(record.values[0])}.",
        TL_Type.TOKEN_SUMMON => $"  {Unit(record.values[0])} appears{To(record.values[0])}.",
        TL_Type.TOKEN_DRAW => $"  {Side(record.user)} receives {Unit(record.values[0])}.",
        // A played card has been told already.
        TL_Type.MOVE when record.what == 0 => $"  {Unit(record.values[0])} moves{To(record.values[0])}.",
        TL_Type.ATTACK when record.values[1].hpDown >= 0 =>
            $"  {Unit(record.values[0])} strikes {Unit(record.values[1])}: {record.values[1].hpDown} damage, {record.values[1].units?.HP()} health left.",
        TL_Type.HUKUHEI => $"  Ambush! {Unit(record.values[2])} falls upon {Unit(record.values[0])}.",
        TL_Type.KETTO => $"  Duel: {Units(record.values.Where((_, index) => index % 2 == 0))}.",
        TL_Type.ABILITY => Ability(record),
        TL_Type.FORMATION_USER => $"  {Unit(record.values[0])} calls the formation {battle.master.Formation(record.what)?.name}.",
        TL_Type.STATE_ADD => $"  {Units(record.values)}: {State(record.what)}.",
        TL_Type.STATE_DEL => $"  {Units(record.values)}: {State(record.what)} ends.",
        TL_Type.MASS_EFFECT => $"  The ground hurts {Unit(record.values[0])}: {record.values[0].hpDown} damage.",
        TL_Type.HAND_RETURN => $"  {Unit(record.values[0])} returns to the hand.",
        TL_Type.DECK_RETURN => $"  {Unit(record.values[0])} {(record.what == 1 ? "breaks through and returns" : "returns")} to the deck.",
        TL_Type.TRASH_RETURN => $"  {Unit(record.values[0])} is discarded.",
        TL_Type.DEAD => $"  {Unit(record.values[0])} falls.",
        TL_Type.GAME_END => $"\n{Side(record.user)} wins by {Endings.Name(record.what)} after {(Data.currentTurn + 1) / 2} turns.",
        _ => null,
    };

    string? Ability(QaTimeline record)
    {
        if (record.values.Length == 0)
            return null;
        var source = sources[record.what].FirstOrDefault() ?? "The ground";
        return $"  {source}: {string.Join(", ", record.values.Select(value => Unit(value) + Changes(value)))}.";
    }

    static ILookup<int, string> Named(DATAPOOL master) => master.sd_Ability
        .Select(ability => (ability.name, ability.effects))
        .Concat(master.sd_Formation.Select(formation => (formation.name, formation.effects)))
        .Concat(master.sd_Weather.Select(weather => (weather.name, weather.effects)))
        .SelectMany(source => source.effects, (source, effect) => (effect, source.name))
        .ToLookup(row => row.effect, row => row.name);

    static string Changes(QaValue value) => string.Concat(
        value.hpDown is > 0 ? $" (health −{value.hpDown})" : "",
        value.hpUp is > 0 ? $" (health +{value.hpUp})" : "",
        value.atkDown is > 0 ? $" (attack −{value.atkDown})" : "",
        value.atkUp is > 0 ? $" (attack +{value.atkUp})" : "",
        value.move == null ? "" : To(value));

    string Side(Actor side) => Data.players[side].leader.sdata.name;

    string State(int id) => battle.master.State(id)?.name ?? $"state {id}";

    static string Units(IEnumerable<QaValue> values) => string.Join(", ", values.Select(Unit));

    static string Unit(QaValue value) => value.units?.sdata.name ?? "nobody";

    static string To(QaValue value) => value.move is { } cell ? $" to {BoardText.Name(cell)}" : "";
}
