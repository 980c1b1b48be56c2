using AssetBundles;
using Lib;

namespace Morvesk;

/// <summary>The objects through which a stage talks to servers, each created on first use.</summary>
public static class NetOfStage
{
    extension(Stage stage)
    {
        /// <summary>Without a time limit: its callers know how long an answer may take.</summary>
        public HttpClient Http => stage.One(static stage => new HttpClient(Road.To(stage.CurrentServer)) { Timeout = Timeout.InfiniteTimeSpan });

        public ObservableUniWebRequest WebRequest => stage.One(static stage => new ObservableUniWebRequest(stage.Http, TimeProvider.System));

        public CurrentServer CurrentServer => stage.One(static _ => new CurrentServer());

        internal RulesMark RulesMark => stage.One(static stage => new RulesMark(stage));

        public DefineURL DefineURL => stage.One(static _ => new DefineURL());

        public ICallScreens CallScreens => stage.One<ICallScreens>(static stage => new CallScreens(stage));

        public RPCClient RPCClient => stage.One(static stage => new RPCClient(stage));

        public TimeUtil TimeUtil => stage.One(static stage => new TimeUtil(stage));

        public RPCs RPCs => stage.One(static stage => new RPCs(stage));

        public RPCPc RPCPc => stage.One(static stage => new RPCPc(stage));

        public RPCCard RPCCard => stage.One(static stage => new RPCCard(stage));

        public RPCDeck RPCDeck => stage.One(static stage => new RPCDeck(stage));

        public RPCStory RPCStory => stage.One(static stage => new RPCStory(stage));

        public RPCRank RPCRank => stage.One(static stage => new RPCRank(stage));

        public AssetBundleManager AssetBundleManager => stage.One(static stage => new AssetBundleManager(stage));
    }
}
