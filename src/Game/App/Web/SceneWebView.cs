using Lib;

namespace Morvesk;

/// <summary>
/// Shows a page of the server over the other screens. Links within the server are followed here, others go to the player's browser.
/// The game submits forms itself, since they may contain what opens the player's account.
/// </summary>
public sealed partial class SceneWebView : SceneBase
{
    readonly List<WebPage> visited = [];
    int current = -1;

    bool CanGoBack => current > 0;

    bool CanGoForward => current < visited.Count - 1;

    protected override async Task BeforeInitializeScreen()
    {
        if (Argument is not WEBVIEWPARAMS page)
            return;
        titleText.Value = page.title;
        var url = page.url.Replace(" ", "%20");
        if (page.html.Length == 0)
            await Within(0.3f, RunGuarded(() => Visit(url, page.Form))); // a slower page appears in the open window
        else if (Uri.TryCreate(url, UriKind.Absolute, out var address))
            Add(WebPageReader.Read(address, page.html));
    }

    void GoBack()
    {
        if (!CanGoBack)
            return;
        SoundManager.PlaySE(SE.Tap);
        Show(current - 1);
    }

    void GoForward()
    {
        SoundManager.PlaySE(CanGoForward ? SE.Tap : SE.Denied);
        if (CanGoForward)
            Show(current + 1);
    }

    async Task Follow(string link)
    {
        SoundManager.PlaySE(SE.Tap);
        var currentAddress = visited[current].Address;
        if (!Uri.TryCreate(currentAddress, link, out var target))
            return;
        if (Uri.Compare(currentAddress, target, UriComponents.SchemeAndServer, UriFormat.UriEscaped, StringComparison.OrdinalIgnoreCase) == 0)
            await Visit(target.AbsoluteUri);
        else
            Stage.Device.Open(target.AbsoluteUri);
    }

    async Task Send(WebPage.Form form)
    {
        SoundManager.PlaySE(SE.Tap);
        var fields = new Dictionary<string, string>(form.Hidden);
        foreach (var (field, input) in inputs)
        {
            if (field.Form == form)
                fields[field.Name] = input.Value.Value;
        }
        if (Uri.TryCreate(visited[current].Address, form.Action, out var target))
            await Visit(target.AbsoluteUri, fields);
    }

    /// <summary>If a page doesn't arrive, the last one stays. The window can be closed while the first one is loading.</summary>
    async Task Visit(string url, Dictionary<string, string>? form = null)
    {
        try
        {
            var answer = await (current < 0 ? Fetch() : Stage.CallScreens.RunLocked(Fetch));
            Add(WebPageReader.Read(new(url), answer.Text));
        }
        catch (WebRequestErrorException error)
        {
            Stage.Log.Write("page", $"ex = {error.Message}");
            if (current < 0)
                note.Value = "This page cannot be shown now.";
        }

        Task<WebAnswer> Fetch() => form is null ? Stage.WebRequest.Get(url) : Stage.WebRequest.Post(url, form);
    }

    /// <summary>Adds a page, dropping those that the player could go forward to.</summary>
    void Add(WebPage page)
    {
        visited.RemoveRange(current + 1, visited.Count - current - 1);
        visited.Add(page);
        Show(current + 1);
    }
}
