using Lib;

namespace Morvesk;

/// <summary>The data that the game keeps on a stage, besides its managers.</summary>
public static class GameStageExtensions
{
    extension(Stage stage)
    {
        /// <summary>The master data in force.</summary>
        public DATAPOOL SD => stage.Get<IStaticDataPool>().SD;

        /// <summary>The game server's answers so far. A new session puts an empty pool here.</summary>
        public DATAPOOL DATA => stage.GetOrAdd(static _ => new DATAPOOL { common = new() });

        public DataQueries Data => stage.GetOrAdd(static stage => new DataQueries(stage.Get<IStaticDataPool>(), () => stage.DATA));

        public LocalStore LocalStore => stage.GetOrAdd(static stage => new LocalStore(Path.Combine(stage.Device.Folder, "store")));

        public CommonParams CommonParams => stage.GetOrAdd(static _ => new CommonParams());

        public ABLoader ABLoader => stage.GetOrAdd(static stage => new ABLoader(stage));
    }
}
