using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>What a battle tells the game server while it runs and when it has ended.</summary>
public interface IBattleServer
{
    /// <summary>
    /// Reports what has happened since the last report. When it ends, the server's verdict is in <c>DATA.cheat_detected</c>. A report
    /// that finds no server disturbs nobody: the next one takes its operations along.
    /// </summary>
    /// <param name="isLast">Nothing comes after it that could take its operations along, so the player hears of its troubles.</param>
    Task TurnEndLog(QaGameManager game, bool isLast = false);

    /// <summary>Reports the end. When it ends, <c>DATA.BattleResultInfo</c> tells what the battle has brought.</summary>
    /// <param name="general_id">Card id of the player's leader.</param>
    /// <param name="outcome">"won" or "lose".</param>
    /// <returns>False for a battle between people that does not count, or is not decided yet.</returns>
    Task<bool> BattleResult(
        string battle_id, BattleKind battle_type, int general_id, string outcome, string opponent_uid, QaMission achieve, string[] deckhash, int turn, int resultcode);
}
