namespace Morvesk;

public enum FrameRateState
{
    /// <summary>The player's setting.</summary>
    Normal = 0,
    Battle = 1,

    /// <summary>Always smooth.</summary>
    Loading = 2,
}

public static class FrameRateStageExtensions
{
    const int LoadingFrameRate = 60;

    extension(Stage stage)
    {
        /// <summary>Sets the frames per second for what the game is doing now.</summary>
        public void SetFrameRateState(FrameRateState state) =>
            stage.FrameRate = state == FrameRateState.Loading ? LoadingFrameRate : stage.LocalStore.GetFPS();
    }
}
