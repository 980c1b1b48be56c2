using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk.Tests;

public sealed class TutorialBattleTests : IStaticDataPool
{
    public DATAPOOL SD { get; } = Morvesk.Content.Data.GameData.Build();

    [Fact]
    public void A_lesson_begins_as_it_is_written()
    {
        int leader = SD.sd_Leader[0].card_id, soldier = SD.sd_Card.First(card => card.type == 1 && card.attribute != 1).ID;
        var lesson = new TutorialBattle
        {
            board = 5, rule = 1, side = 2, stageId = 11010,
            p = new() { leader = leader, deck = [soldier, soldier, soldier], sub_x = [1, 2], sub_y = [5, 4] },
            e = new() { leader = leader, deck = [soldier], sub_x = [1], sub_y = [0], ai = 1 },
        };

        var start = lesson.Create(SD, "me");
        Assert.Equal(["enemy", "me"], start.decks.Select(side => side.playerid));
        Assert.Equal([101, 102, 103, 104], start.decks[1].deck.Select(card => (int)card.buid));
        Assert.Equal([(101, 1, 5), (102, 2, 4)], start.decks[1].unit.Select(unit => ((int)unit.buid, unit.pos_x, unit.pos_y)));

        var battle = new QaGameManager(this, start);
        Assert.True(battle.IsTutorial);
        Assert.Equal([101, 102], battle.data.players[battle.data.myActor].board.Select(unit => (int)unit.uid));
    }
}
