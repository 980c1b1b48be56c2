using Morvesk.Content.Data;

namespace Morvesk.Rules.Tests;

/// <summary>The game's own cards under the rules.</summary>
public class CardSetTests : IStaticDataPool
{
    public DATAPOOL SD { get; } = GameData.Build();

    [Fact]
    public void The_games_data_contains_no_mistakes() => Assert.True(DataValidator.Check(SD) is [], string.Join('\n', DataValidator.Check(SD)));

    [Fact]
    public void A_card_that_breaks_a_lesson_is_found()
    {
        SD.sd_Card.First(card => card.name == "Militia").hp = 9;
        Assert.Contains(DataValidator.Check(SD), mistake => mistake.Contains("asks in lesson 1 for a FIELD_MOVE of card 102 that the rules refuse"));
    }

    [Fact]
    public void A_lesson_in_which_the_opponent_never_ends_a_turn_is_found()
    {
        SD.sd_TutorialOperation = [.. SD.sd_TutorialOperation.Where(row => row is not { actor: 1, type: TutorialRowType.END_BUTTON })];
        Assert.Equal(2, DataValidator.Check(SD).Count(mistake => mistake.Contains("would wait for ever")));
    }

    [Fact]
    public void Any_cards_can_meet_on_any_board()
    {
        Card[] leaders = [.. SD.sd_Card.Where(card => card.attribute == SoldierKind.Leader)];
        Card[] cards = [.. SD.sd_Card.Except(leaders)];
        Parallel.For(0, Soak.Battles, seed =>
        {
            var random = new Random(seed);
            var stage = PickRandom(SD.sd_Stage);
            FollowedBattle.Play(this, new()
            {
                stageId = stage.ID,
                boardId = PickRandom([.. Enumerable.Range(1, 5).Where(kind => stage.BoardData(kind).Length > 0)]),
                ruleId = (byte)SD.sd_GameRule[0].ID,
                seed = seed,
                uid = "a",
                decks = [Deck("a", 1), Deck("b", 501)],
            }, seed);

            battle_user Deck(string player, int firstNumber) => new()
            {
                playerid = player,
                leaderid = (short)firstNumber,
                subleaderids = [(short)(firstNumber + 1)],
                deck =
                [
                    new(PickRandom(leaders).ID, (short)firstNumber),
                    new(PickRandom([.. cards.Where(card => card.sub_general == 1)]).ID, (short)(firstNumber + 1)),
                    .. Enumerable.Range(firstNumber + 2, 30).Select(number => new battle_card(PickRandom(cards).ID, (short)number)),
                ],
            };

            T PickRandom<T>(T[] choices) => choices[random.Next(choices.Length)];
        });
    }
}
