using Lib;

namespace Morvesk;

/// <summary>The data that the game keeps on a stage, besides its managers.</summary>
public static class GameOfStage
{
    extension(Stage stage)
    {
        /// <summary>The master data in force.</summary>
        public DATAPOOL SD => stage.One<IStaticDataPool>().SD;

        /// <summary>The game server's answers so far. A new session puts an empty pool here.</summary>
        public DATAPOOL DATA => stage.One(static _ => new DATAPOOL { common = new() });

        public DataQueries Data => stage.One(static stage => new DataQueries(stage.One<IStaticDataPool>(), () => stage.DATA));

        public LocalStore LocalStore => stage.One(static stage => new LocalStore(Path.Combine(stage.Device.Folder, "store")));

        public CommonParams CommonParams => stage.One(static _ => new CommonParams());

        public ABLoader ABLoader => stage.One(static stage => new ABLoader(stage));
    }
}
