using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk.Arena.Scenarios;

/// <summary>A battle set up as a scenario describes it: the first turn of the player's side, everybody in place.</summary>
sealed class Situation : IStaticDataPool
{
    const string Player = "player", Enemy = "enemy";

    // Id of the scenario's own stage, rule and layout, which come first in their tables, before any of the game's. A stage that is one of the
    // game's keeps its id, by which its pictures are found.
    public const int BattlefieldId = 255;

    public Situation(Definitions definitions, ScenarioSetup setup)
    {
        SD = definitions.Pool;
        AddBattlefield(setup.Size, setup.Stage);
        Battle = new(this, new()
        {
            stageId = SD.sd_Stage[0].ID, ruleId = BattlefieldId, boardId = 1, seed = setup.Seed, uid = Player,
            // Scripted battles don't shuffle the decks.
            battleType = 5,
            decks = [CreateSide(Player, setup, Actor.PLAYER, 1), CreateSide(Enemy, setup, Actor.ENEMY, 500)],
        });
        Battle.GameStart();
        // Petrified leaders can't use abilities before all cards are in place.
        foreach (var player in Data.players)
            player.leader.AddState(StateId.Sekizyo, 99, 99, 0);
        Battle.PostOperation(new OpTurnStart());
        ApplySetup(setup);
        Battle.GetTimelines();
    }

    public DATAPOOL SD { get; }
    public QaGameManager Battle { get; }

    /// <summary>All records since the cards were put in place.</summary>
    public List<QaTimeline> Records { get; } = [];

    ManageData Data => Battle.data;

    /// <summary>Finds the card on a cell, or the first with that name.</summary>
    public QaUnitParam Find(string word) =>
        CellName.Parse(word) is { } cell && Data.FindCard(cell) is { } unit ? unit
        : Data.allCards.Find(card => card.sdata.name == word) ?? throw new FormatException($"there is no card '{word}'");

    /// <summary>Finds a card by name, first in the hand of the side on turn, then anywhere.</summary>
    public QaUnitParam FindCardToPlay(string name) => Array.Find(Data.currentPlayer.hand, card => card.sdata.name == name) ?? Find(name);

    public QaTimeline[] TakeNewRecords()
    {
        var records = Battle.GetTimelines();
        Records.AddRange(records);
        return records;
    }

    void AddBattlefield((int Width, int Height) size, staticdata.Stage stage)
    {
        // The far rows give points as on the game's board of this size, if any.
        var sameSize = Array.Find(SD.sd_GameBoardSize, field => (field.size_x, field.size_y) == size);
        SD.sd_GameBoardSize = [new()
        {
            ID = BattlefieldId, size_x = size.Width, size_y = size.Height, obj = new int[size.Width * size.Height], pp = sameSize?.pp ?? new int[size.Height],
            leader = new() { x = size.Width / 2, y = size.Height - 1 },
        }, .. SD.sd_GameBoardSize];
        SD.sd_Weather = [new() { ID = BattlefieldId, next = BattlefieldId }, .. SD.sd_Weather];
        SD.sd_Stage = [new()
        {
            ID = stage.ID > 0 ? stage.ID : BattlefieldId, board76 = [BattlefieldId], weather = stage.weather,
            name = stage.name, asset_name = stage.asset_name, version = stage.version, soundname = stage.soundname,
        }, .. SD.sd_Stage];
        SD.sd_GameRule = [new()
        {
            ID = BattlefieldId, turn = 20, returns = new() { back = 1 }, first = CreateTurns<GameRule_first>(), second = CreateTurns<GameRule_second>(),
        }, .. SD.sd_GameRule];

        // Nobody draws, so that only the tested steps change the hands.
        static T[] CreateTurns<T>() where T : GameRule_turn, new() =>
            [.. Enumerable.Range(0, 11).Select(_ => new T { pp = 10, formation = 1 })];
    }

    battle_user CreateSide(string player, ScenarioSetup setup, Actor side, int firstNumber)
    {
        PlacedCard[] cards = [.. setup.Cards.Where(card => card.Side == side)];
        var leader = Array.FindIndex(cards, card => card.Card.attribute == SoldierKind.Leader);
        if (leader < 0)
            throw new FormatException($"the side {player} has no leader");
        return new()
        {
            playerid = player,
            leaderid = (short)(firstNumber + leader),
            deck = [.. cards.Select((card, index) => new battle_card(card.Card.ID, (short)(firstNumber + index)))],
        };
    }

    void ApplySetup(ScenarioSetup setup)
    {
        foreach (var (placed, unit) in setup.Cards.OrderBy(card => card.Side).Zip(Data.allCards))
        {
            unit.Reset();
            unit.SetPosition(placed.Cell);
            unit.status = placed.Zone;
            unit.actCnt = placed.Zone == UNIT_STATUS.FIELD && !placed.IsTired ? 1 : 0;
            (unit.atk, unit.hp) = placed.Stats ?? (unit.atk, unit.hp);
            foreach (var (id, value, turns) in placed.States)
                unit.AddState(id, turns, 99, value);
        }
        foreach (var ground in setup.Grounds)
            Data.board.Index(ground.Cell)?.Update(ground.Id, ground.Turns, ground.Durability, ground.Side);
        foreach (var player in Data.players)
        {
            player.frontLine = player.Frontline();
            if (setup.Points[(int)player.actor] is { } points)
                for (var slot = 0; slot < player.app.Length; slot++)
                    player.app[slot] = (byte)(slot < points ? PointSlot.Usable : PointSlot.Empty);
        }
    }
}
