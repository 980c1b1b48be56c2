namespace Morvesk;

public enum FrameRateState
{
    /// <summary>As the player has set it.</summary>
    Normal = 0,
    Battle = 1,

    /// <summary>Always smooth.</summary>
    Loading = 2,
}

public static class FrameRateOfStage
{
    const int Smooth = 60;

    extension(Stage stage)
    {
        /// <summary>Chooses how often the picture changes.</summary>
        public void SetFrameRateState(FrameRateState state) =>
            stage.FrameRate = state == FrameRateState.Loading ? Smooth : stage.LocalStore.GetFPS();
    }
}
