namespace Morvesk;

/// <summary>Services that the app adds to a stage. Each is created on first use.</summary>
public static class AppOfStage
{
    extension(Stage stage)
    {
        public LaunchLink LaunchLink => stage.One(static _ => new LaunchLink());

        public VantleConnection VantleConnection => stage.One(static stage => new VantleConnection(stage));

        public Achievement Achievement => stage.One(static stage => new Achievement(stage));
    }
}
