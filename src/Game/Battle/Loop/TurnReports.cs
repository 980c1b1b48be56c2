using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The reports of one battle. They go one after the other, so that none overtakes another.</summary>
sealed class TurnReports(RPCClient client, string battleId)
{
    const string Method = "Battle/turnend";

    readonly SemaphoreSlim turn = new(1);
    ReportOperation[] unheard = [];

    public string BattleId => battleId;

    /// <param name="isLast">Goes like any other call: the player learns of its troubles and can try again.</param>
    public Task Send(QaGameManager game, bool isLast)
    {
        // The operations and the hash belong to the same moment, whenever the report goes out.
        var param = new RPCBattle.TurnEndParam { battleId = battleId, report = game.Report(), archive = game.Archive() };
        return client.Run(async () =>
        {
            await For(turn.WaitAsync());
            try
            {
                param.report.operations = unheard = [.. unheard, .. param.report.operations];
                if (isLast)
                    await client.Request(Method, param);
                else if (!await client.RequestQuietly(Method, param))
                    return;
                unheard = [];
            }
            finally
            {
                turn.Release();
            }
        });
    }
}
