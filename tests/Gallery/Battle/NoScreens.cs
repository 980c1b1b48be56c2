namespace Morvesk.Gallery;

/// <summary>Notes which screens a battle asks for.</summary>
sealed class NoScreens(Action<string>? journal) : ICallScreens
{
    public void SetLocked(bool isLocked)
    {
    }

    public Task ShowNotice(string noticeid, string title = "", string message = "")
    {
        journal?.Invoke($"ShowNotice {noticeid}");
        return Task.CompletedTask;
    }

    public Task<bool> Confirm(string noticeid) => Task.FromResult(false);

    public void SetScene(string sceneid, object? argument = null) => journal?.Invoke($"SetScene {sceneid}");

    public void AddScene(string sceneid, object? argument = null) => journal?.Invoke($"AddScene {sceneid}");

    public void RemoveOthers(string sceneid)
    {
    }
}
