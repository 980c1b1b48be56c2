namespace Morvesk.Tests;

/// <summary>
/// Names the buttons that a screen has twice as soon as it is open: tours, lessons and the Back key could not tell them apart. Rows of lists and
/// carousels may have the same buttons.
/// </summary>
sealed class ButtonNameChecker(Node node) : GameComponent(node)
{
    SceneBase? checkedScreen;

    protected override void OnLateUpdate()
    {
        if (SceneManager.GetCurrentScene() is not { IsCompleteInitialize: true } screen || screen == checkedScreen)
            return;
        checkedScreen = screen;
        var names = from button in screen.Node.GetAllInChildren<CustomButtonClickEvent>()
                    where button.OnTap is not null && button.IsActive && button.Node.Get<Control>() is not null && button.GetRoot() == screen
                    group button by (button.Node.Name, (Component?)button.Node.GetInParents<PooledItem>() ?? button.Node.GetInParents<ScrollSnapController>()) into alike
                    where alike.Count() > 1
                    select alike.Key.Name;
        var duplicates = string.Join(", ", names);
        if (duplicates.Length > 0)
            Stage.Log.Error($"the buttons of {screen}", new InvalidOperationException($"It has these twice: {duplicates}"));
    }
}
