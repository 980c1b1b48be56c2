using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>
/// The reports of one battle. Each takes along what the server has not confirmed yet, so none need wait for another, and it does not matter
/// in which order they arrive: the server takes every operation once.
/// </summary>
sealed class TurnReports(RPCClient client, string battleId)
{
    const string Method = "Battle/turnend";

    ReportOperation[] unconfirmed = [];

    public string BattleId => battleId;

    /// <param name="isLast">Goes like any other call: the player learns of its troubles and can try again.</param>
    public Task Send(QaGameManager game, bool isLast)
    {
        var param = new RPCBattle.TurnEndParam { battleId = battleId, report = game.Report(), archive = game.Archive() };
        param.report.operations = unconfirmed = [.. unconfirmed, .. param.report.operations];
        return client.Run(async () =>
        {
            if (isLast)
                await client.Request(Method, param);
            else if (!await client.RequestQuietly(Method, param))
                return;
            unconfirmed = [.. unconfirmed.Except(param.report.operations)];
        });
    }
}
