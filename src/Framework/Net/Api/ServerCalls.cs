using Lib;

namespace Morvesk;

/// <summary>A group of calls to the game server. A call ends when its answer is in <see cref="DATA"/> and has been applied.</summary>
public abstract class ServerCalls(Stage stage)
{
    protected Stage Stage => stage;
    protected DATAPOOL DATA => stage.DATA;
    protected DATAPOOL SD => stage.SD;
    protected DataQueries Data => stage.Data;
    protected LocalStore LocalStore => stage.LocalStore;
    protected TimeUtil TimeUtil => stage.TimeUtil;
    protected RPCPc RPCPc => stage.RPCPc;
    protected RPCCard RPCCard => stage.RPCCard;
    protected RPCDeck RPCDeck => stage.RPCDeck;

    /// <param name="onSuccess">Steps that apply the answer, in this order.</param>
    private protected Routine Call(string method, params Action[] onSuccess) => Call(method, new BaseParam(), onSuccess);

    /// <inheritdoc cref="Call(string, Action[])"/>
    private protected Routine Call<T>(string method, T param, params Action[] onSuccess) where T : BaseParam, new() =>
        stage.RPCClient.Request(method, param, onSuccess: onSuccess);

    /// <summary>For calls before there is an account session.</summary>
    private protected Routine CallWithoutSession<T>(string method, T param, params Action[] onSuccess) where T : BaseParam, new() =>
        stage.RPCClient.Request(method, param, type: RPCType.Base64, onSuccess: onSuccess);
}
