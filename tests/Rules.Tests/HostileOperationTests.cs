namespace Morvesk.Rules.Tests;

/// <summary>Operations come from another player's device, which may send whatever it likes.</summary>
public class HostileOperationTests
{
    public static TheoryData<string, Func<TestBattle, OpBase>> InTheFirstTurn => new()
    {
        { "moves the other side's unit", battle => new OpMove(MakeReady(battle.Second.leader).uid, 3, 1) },
        { "moves a unit in the other player's name", battle => new OpMove(battle.First.leader.uid, 2, 5) { pid = "b" } },
        { "jumps", battle => new OpMove(battle.First.leader.uid, 3, 1) },
        { "moves into a cell that is only in the range of arrows", battle => new OpMove(GetOrAddArchers(battle).uid, 3, 2) },
        { "shoots from afar without a target in range", battle => new OpIndirectAttack(GetOrAddArchers(battle).uid, battle.Second.leader.uid, null) },
        { "plays a card out of turn", battle => new OpUseCard(PutInHand(battle.Second, 9002).uid, null, null) { pid = "b" } },
        { "plays a card from the deck", battle => new OpUseCard(battle.First.deck[0].uid, battle.First.PutSpaces()[0], null) },
        { "plays a card beyond the front line", battle => new OpUseCard(PutInHand(battle.First, 101).uid, new(3, 1), null) },
        { "plays a card onto an own unit", battle => new OpUseCard(PutInHand(battle.First, 101).uid, battle.First.leader.pos, null) },
        { "ends the other player's turn", _ => new OpTurnEnd("b") },
        { "gives up for the other player", _ => new OpRetire(Actor.ENEMY, 0) { pid = "a" } },
        { "gives up for nobody", _ => new OpRetire(Actor.NONE, 0) { pid = "a" } },
        { "calls a formation that it does not have", battle => new OpFormation(battle.First.leader.uid, 1, 1) },
        { "answers a choice that nobody offered", _ => new OpTargetSelect(new(1, [2])) },
        { "exchanges its hand in mid-game", battle => new OpMarigan([battle.First.hand[0].uid], "a") },
        { "begins the first turn again", _ => new OpTurnStart() },
        { "deals again", _ => new OpMariganReady("a") },
    };

    public static TheoryData<string, Func<TestBattle, OpBase>> BeforeTheFirstTurn => new()
    {
        { "begins before the other player is ready", _ => new OpTurnStart() },
        { "moves early", battle => new OpMove(MakeReady(battle.First.leader).uid, 3, 4) },
        { "ends a turn that has not begun", _ => new OpTurnEnd("a") },
    };

    [Theory]
    [MemberData(nameof(InTheFirstTurn))]
    public void Changes_nothing(string attempt, Func<TestBattle, OpBase> createOperation)
    {
        var battle = new TestBattle().Begin();
        MakeReady(GetOrAddArchers(battle));
        AssertNoChange(attempt, battle, createOperation(battle));
    }

    [Theory]
    [MemberData(nameof(BeforeTheFirstTurn))]
    public void Changes_nothing_before_the_battle_begins(string attempt, Func<TestBattle, OpBase> createOperation)
    {
        var battle = new TestBattle();
        battle.Engine.PostOperation(new OpMariganReady());
        AssertNoChange(attempt, battle, createOperation(battle));
    }

    [Theory]
    [InlineData("a card twice")]
    [InlineData("the other hand's card")]
    public void An_exchange_of_wrong_cards_is_used_up_and_changes_none(string attempt)
    {
        var battle = new TestBattle();
        battle.Engine.PostOperation(new OpMariganReady());
        var hand = battle.First.hand;
        int[] cards = attempt == "a card twice" ? [hand[0].uid, hand[0].uid] : [hand[0].uid, battle.Second.hand[0].uid];
        battle.Engine.PostOperation(new OpMarigan(cards, "a"));
        Assert.Equal(hand, battle.First.hand);
        Assert.Equal(4, battle.Second.hand.Length);
        Assert.False(battle.First.marigan);
    }

    [Fact]
    public void Whatever_arrives_either_acts_or_changes_nothing()
    {
        var random = new Random(1);
        for (var seed = 0; seed < 10; seed++)
        {
            var battle = new TestBattle(seed).Begin();
            var player = new RandomPlayer(battle.Engine, seed);
            while (!battle.Data.isGameEnd)
            {
                for (var i = 0; i < 10; i++)
                {
                    var before = battle.Engine.GameHash();
                    battle.DrainRecords();
                    var operation = CreateNonsense(random, battle);
                    if (battle.Engine.PostOperation(operation))
                        continue;
                    Assert.True(before == battle.Engine.GameHash(), $"refused, and yet something changed: {Json.Write(operation)}");
                    Assert.Empty(battle.DrainRecords());
                }
                battle.Engine.PostOperation(player.Choose());
            }
        }
    }

    static OpBase CreateNonsense(Random random, TestBattle battle)
    {
        OpBase operation = random.Next(8) switch
        {
            0 => new OpUseCard(PickUid(), PickCell(), new(random.Next(20), [(short)PickUid(), (short)PickUid()])),
            1 => new OpMove(PickUid(), PickCell().x, PickCell().y),
            2 => new OpIndirectAttack(PickUid(), PickUid(), random.Next(2) == 0 ? null : PickCell()),
            3 => new OpFormation(PickUid(), random.Next(3), random.Next(3)),
            4 => new OpTargetSelect(new(random.Next(20), [(short)PickUid()])),
            5 => new OpMarigan([PickUid(), PickUid()], ""),
            6 => new OpTurnStart(),
            _ => new OpUseCard(PickUid(), null, new(random.Next(20), [PickCell()])),
        };
        operation.pid = random.Next(3) switch { 0 => "a", 1 => "b", _ => "" };
        return operation;

        int PickUid() => random.Next(10) == 0 ? random.Next(-5, 2000) : battle.Data.allCards[random.Next(battle.Data.allCards.Count)].uid;

        Position PickCell() => new(random.Next(-1, 8), random.Next(-1, 7));
    }

    static void AssertNoChange(string attempt, TestBattle battle, OpBase operation)
    {
        var before = battle.Engine.GameHash();
        battle.DrainRecords();
        Assert.False(battle.Engine.PostOperation(operation), $"Whoever {attempt} is let through.");
        Assert.Equal(before, battle.Engine.GameHash());
        Assert.Empty(battle.DrainRecords());
        Assert.False(battle.Data.isGameEnd);
    }

    /// <summary>Archers of the first side, right in front of its leader.</summary>
    static QaUnitParam GetOrAddArchers(TestBattle battle)
    {
        var archers = battle.First.board.FirstOrDefault(unit => unit.soldier.ID == 501);
        if (archers == null)
        {
            archers = battle.First.cardList.First(card => card.sdata.ID == 501);
            archers.SetPosition(new(3, 4));
            archers.status = UNIT_STATUS.FIELD;
        }
        return archers;
    }

    /// <summary>Also gives the side a point to pay with.</summary>
    static QaUnitParam PutInHand(QaPlayer side, int id)
    {
        var card = side.cardList.First(card => card.sdata.ID == id);
        card.status = UNIT_STATUS.HAND;
        side.AddPP(1);
        return card;
    }

    static QaUnitParam MakeReady(QaUnitParam unit)
    {
        unit.actCnt = 1;
        return unit;
    }
}
