namespace Morvesk.Rules.Tests;

public class SoakTests
{
    [Fact]
    public void Random_battles_end_and_are_the_same_on_both_devices()
    {
        for (var seed = 0; seed < Soak.Battles; seed++)
        {
            var battle = new TestBattle(seed);
            FollowedBattle.Play(battle, battle.Start, seed);
        }
    }

    [Fact]
    public void No_ability_that_the_validator_accepts_breaks_a_battle()
    {
        var pool = RandomCards.CreatePool(TestBattle.Pool, seed: 1, count: 150);
        int[] cards = [.. pool.sd_Card.Where(card => card.attribute != SoldierKind.Leader).Select(card => card.ID)];
        Parallel.For(0, Soak.Battles, seed =>
        {
            var random = new Random(seed);
            var battle = new TestBattle(seed, start =>
            {
                foreach (var deck in start.decks)
                    for (var i = 1; i < deck.deck.Length; i++)
                        deck.deck[i].id = cards[random.Next(cards.Length)];
            }, pool);
            FollowedBattle.Play(battle, battle.Start, seed);
        });
    }
}
