namespace Morvesk;

/// <summary>Services that the app adds to a stage. Each is created on first use.</summary>
public static class AppStageExtensions
{
    extension(Stage stage)
    {
        public LaunchLink LaunchLink => stage.GetOrAdd(static _ => new LaunchLink());

        public VantleConnection VantleConnection => stage.GetOrAdd(static stage => new VantleConnection(stage));

        public Achievement Achievement => stage.GetOrAdd(static stage => new Achievement(stage));
    }
}
