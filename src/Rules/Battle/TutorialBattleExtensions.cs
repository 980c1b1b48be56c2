using staticdata;

namespace Morvesk;

/// <summary>Creates the start data of tutorial battles, which need no server.</summary>
public static class TutorialBattleExtensions
{
    const int Tutorial = 7;
    const short Player = 101, Enemy = 201; // uids of the leaders; their cards get the next numbers

    /// <param name="data">Contains the cards.</param>
    /// <param name="uid">The player's uid.</param>
    public static battle_init_data Create(this TutorialBattle battle, DATAPOOL data, string uid)
    {
        var player = CreateSide(data, Player, battle.p.leader, battle.p.deck, battle.p.sub_x, battle.p.sub_y);
        (player.playerid, player.user_title) = (uid, 1);
        var enemy = CreateSide(data, Enemy, battle.e.leader, battle.e.deck, battle.e.sub_x, battle.e.sub_y);
        (enemy.playerid, enemy.user_title, enemy.ai) = ("enemy", 2, (short)battle.e.ai);
        return new()
        {
            battleId = "tutorial",
            battleType = Tutorial,
            boardId = battle.board,
            ruleId = (byte)battle.rule,
            stageId = battle.stageId,
            uid = uid,
            decks = battle.side == 1 ? [player, enemy] : [enemy, player],
        };
    }

    static battle_user CreateSide(DATAPOOL data, short leader, int leaderCard, int[] deck, int[] columns, int[] rows) => new()
    {
        deck = [new(leaderCard, leader), .. deck.Select((card, index) => new battle_card(card, (short)(leader + 1 + index)))],
        leaderid = leader,
        subleaderids = [0, 0],
        // The leader first, then the deck from its top.
        unit = [.. columns.Zip(rows, (x, y) => (x, y)).Select((cell, index) => new first_unit { buid = (short)(leader + index), pos_x = cell.x, pos_y = cell.y })],
        playername = Array.Find(data.sd_Card, card => card.ID == leaderCard)?.name ?? "",
        sleeve = 1,
        user_icon = 1,
    };
}
