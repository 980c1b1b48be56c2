using AssetBundles;
using Lib;

namespace Morvesk;

/// <summary>The objects through which a stage talks to servers, each created on first use.</summary>
public static class NetStageExtensions
{
    extension(Stage stage)
    {
        /// <summary>Without a time limit: its callers know how long an answer may take.</summary>
        public HttpClient Http =>
            stage.GetOrAdd(static stage => new HttpClient(HttpHandlerFactory.Create(stage.CurrentServer)) { Timeout = Timeout.InfiniteTimeSpan });

        public ObservableUniWebRequest WebRequest => stage.GetOrAdd(static stage => new ObservableUniWebRequest(stage.Http, TimeProvider.System));

        public CurrentServer CurrentServer => stage.GetOrAdd(static _ => new CurrentServer());

        internal RulesVersionSuffix RulesVersionSuffix => stage.GetOrAdd(static stage => new RulesVersionSuffix(stage));

        public DefineURL DefineURL => stage.GetOrAdd(static _ => new DefineURL());

        public ICallScreens CallScreens => stage.GetOrAdd<ICallScreens>(static stage => new CallScreens(stage));

        public RPCClient RPCClient => stage.GetOrAdd(static stage => new RPCClient(stage));

        public TimeUtil TimeUtil => stage.GetOrAdd(static stage => new TimeUtil(stage));

        public RPCs RPCs => stage.GetOrAdd(static stage => new RPCs(stage));

        public RPCPc RPCPc => stage.GetOrAdd(static stage => new RPCPc(stage));

        public RPCCard RPCCard => stage.GetOrAdd(static stage => new RPCCard(stage));

        public RPCDeck RPCDeck => stage.GetOrAdd(static stage => new RPCDeck(stage));

        public RPCStory RPCStory => stage.GetOrAdd(static stage => new RPCStory(stage));

        public RPCRank RPCRank => stage.GetOrAdd(static stage => new RPCRank(stage));

        public AssetBundleManager AssetBundleManager => stage.GetOrAdd(static stage => new AssetBundleManager(stage));
    }
}
