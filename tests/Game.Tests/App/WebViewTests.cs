using System.Net;
using System.Net.Sockets;

namespace Morvesk.Tests;

public sealed class WebViewTests : IDisposable
{
    readonly TestStage test = GameStage.Start();
    readonly NoMachine machine = new();

    public WebViewTests() => test.Stage.Register<IMachine>(machine);

    public void Dispose() => test.Dispose();

    [Theory]
    [InlineData("<title>No</title><h1>Head</h1>\n<p>One\n  two &amp; <b>three</b></p>four<br>five", "Head|One two & three|four|five")]
    [InlineData("<ul><li>One</li>\n<li><p>Two</p></li><li></li></ul>Three", "・One|・Two|Three")]
    [InlineData("<script>if (a < b) alert('<p>no</p>')</script><!-- <p>no</p> --><p class='a>b'>1 < 2", "1 <\u2060 2")]
    [InlineData("<p>&lt;size=90&gt;big&lt;/size&gt;</p>", "<\u2060size=90>big<\u2060/size>")]
    public void Pages_are_read_as_they_are_meant(string html, string lines)
    {
        test.Define("SceneTitle", node => new SampleScreen(node));
        test.SetScene("SceneTitle");
        Open(html);
        Assert.Equal(lines, string.Join('|', test.Texts.Except(["Go", "Page"])));
    }

    [Theory]
    [InlineData("<a ", "<a ")]
    [InlineData("<", "a")]
    public async Task Tags_without_an_end_do_not_stop_the_game(string begin, string rest)
    {
        var html = begin + string.Concat(Enumerable.Repeat(rest, 200_000));
        await Task.Run(() => WebPageReader.Read(new("http://localhost/"), html)).WaitAsync(TimeSpan.FromSeconds(30));
    }

    [Theory]
    [InlineData("https://elsewhere.example/a", "https://elsewhere.example/a")]
    [InlineData("file:///bin/sh", null)]
    [InlineData("javascript:alert(1)", null)]
    public void Links_to_other_sites_open_in_the_browser_and_start_nothing_else(string link, string? opened)
    {
        Open($"<p>See <a href='{link}'>this</a>.</p>");
        test.Tap("Button_Link");
        Assert.Equal(opened, machine.OpenedPage?.ToString());
    }

    [Fact]
    public void A_link_covers_all_of_its_lines_and_no_others()
    {
        Open("<a href='https://elsewhere.example/'><h2>One</h2><p>Two<br>Three</p></a><p>Four</p>");
        var links = test.Root.GetAllInChildren<Text>().Where(text => text.Node.Name == "Button_Link").Select(text => text.Value);
        Assert.Equal(["One", "Two", "Three"], links.Select(text => text.Split('<', '>')[2]));
    }

    [Fact]
    public void Pages_of_the_server_open_in_the_same_window_with_a_way_back()
    {
        using var server = new RealServer();
        test.Stage.Register(new HttpClient());
        test.SceneManager.AddScene("SceneWebView", new WEBVIEWPARAMS("Page", $"{server.Address}pages/website.html"));
        test.WaitForServer(() => test.Root.Find("Button_Link") is { ActiveInTree: true });
        test.WaitFor("SceneWebView");
        test.RunFrames(); // a page that comes late makes the window taller
        test.Tap("Button_Link");
        test.WaitForServer(() => test.Texts.Contains("Help") && test.Root.Find("Button_Link") is not { ActiveInTree: true });
        test.WaitFor("SceneWebView");
        test.Tap("Button_Prev");
        Assert.NotNull(test.Root.Find("Button_Link"));
        test.Tap("Button_Next");
        Assert.Null(test.Root.Find("Button_Link"));
        Assert.Null(machine.OpenedPage);
    }

    [Fact]
    public void Nobody_has_to_wait_for_a_page()
    {
        using var silent = new TcpListener(IPAddress.Loopback, 0);
        silent.Start();
        test.Stage.Register(new HttpClient());
        test.AddScene("SceneWebView", new WEBVIEWPARAMS("Page", $"http://{silent.LocalEndpoint}/"));
        Assert.Contains("This page is on its way…", test.Texts);
        test.Back();
        test.RunUntil(() => !test.Texts.Contains("Page"));
    }

    void Open(string html) => test.AddScene("SceneWebView", new WEBVIEWPARAMS("Page", "http://localhost/news.html", html));
}
