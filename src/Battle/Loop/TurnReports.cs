using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The reports of one battle. Each includes all operations not yet confirmed by the server, so none has to wait for another, and their order
/// does not matter: the server accepts every operation once.
/// </summary>
sealed class TurnReports(RPCClient client, string battleId)
{
    const string Method = "Battle/turnend";

    ReportOperation[] unconfirmed = [];

    public string BattleId => battleId;

    /// <param name="isLast">Sent like any other call: the player is told about failures and can try again.</param>
    public Task Send(QaGameManager game, bool isLast)
    {
        var param = new RPCBattle.TurnEndParam { battleId = battleId, report = game.Report(), archive = game.Archive() };
        param.report.operations = unconfirmed = [.. unconfirmed, .. param.report.operations];
        return client.Run(async () =>
        {
            if (isLast)
                await client.Request(Method, param);
            else if (!await client.RequestSilently(Method, param))
                return;
            unconfirmed = [.. unconfirmed.Except(param.report.operations)];
        });
    }
}
