using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>Hears the reports of a battle, and keeps them to itself.</summary>
public sealed class NullBattleServer : IBattleServer
{
    public Task TurnEndLog(QaGameManager game, bool isLast = false) => Task.CompletedTask;

    public Task<bool> BattleResult(
        string battle_id, BattleKind battle_type, int general_id, string outcome, string opponent_uid, QaMission achieve, string[] deckhash, int turn, int resultcode) =>
        Task.FromResult(true);
}
