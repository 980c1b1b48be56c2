using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>Reports from a battle to the game server, while it runs and when it has ended.</summary>
public interface IBattleServer
{
    /// <summary>
    /// Reports what has happened since the last report. Afterwards <c>DATA.cheat_detected</c> contains the server's verdict. A report
    /// that doesn't reach the server does no harm: the next one includes its operations.
    /// </summary>
    /// <param name="isLast">No later report can include its operations, so the player is told about failures.</param>
    Task TurnEndLog(QaGameManager game, bool isLast = false);

    /// <summary>Reports the end. Afterwards <c>DATA.BattleResultInfo</c> contains the player's new rank points and wins in a row.</summary>
    /// <param name="general_id">Card id of the player's leader.</param>
    /// <param name="outcome">"won" or "lose".</param>
    /// <returns>False if a battle between people does not count, or is not decided yet.</returns>
    Task<bool> BattleResult(
        string battle_id, BattleKind battle_type, int general_id, string outcome, string opponent_uid, QaMission achieve, string[] deckhash, int turn, int resultcode);
}
