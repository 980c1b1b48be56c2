namespace Morvesk;

/// <summary>What a stage has for the way into the game. Each is made when it is first asked for.</summary>
public static class AppOfStage
{
    extension(Stage stage)
    {
        public LaunchLink LaunchLink => stage.One(static _ => new LaunchLink());

        public VantleConnection VantleConnection => stage.One(static stage => new VantleConnection(stage));

        public Achievement Achievement => stage.One(static stage => new Achievement(stage));
    }
}
