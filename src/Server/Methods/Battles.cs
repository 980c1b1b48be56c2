using Lib;

namespace Morvesk.Server;

sealed class SingleParam : BaseParam
{
    public int battle_type; // BattleKind
    public int deck_no;
    public int enemy_deck_no; // EnemyDeck id
    public int board_type;
    public int stage_id;
    public int use_default; // 1 = the deck is one of the master data
}

static class Battles
{
    /// <summary>Starts a battle against the computer.</summary>
    public static Answer StartSingle(Call call, SingleParam param)
    {
        var deck = BattleDeck.Find(call, param.deck_no, param.use_default == 1);
        var (opponent, field) = (BattleKind)param.battle_type switch
        {
            BattleKind.Practice => (Opponents.Chosen(call, param.enemy_deck_no), Battlefields.Chosen(call, param.stage_id, param.board_type)),
            BattleKind.Free or BattleKind.Ranked when param is { enemy_deck_no: 0, board_type: 0, stage_id: 0 } =>
                (Opponents.Nearest(call), Battlefields.Any(call, (BattleKind)param.battle_type)),
            _ => throw new Refusal(ErrorCode.Battle),
        };
        var start = StartData.Make((BattleKind)param.battle_type, field, StartData.SideOf(call.Player, deck), StartData.SideOf(opponent));
        start.uid = call.Player.Uid;
        return new Answer
        {
            [nameof(DATAPOOL.battleinit)] = start,
            [nameof(DATAPOOL.practice_list)] = Opponents.Open(call),
        }.WithPlayer(call);
    }
}
