using SkiaSharp;

namespace Morvesk.Tests;

public sealed class SceneInformationTests : IDisposable
{
    const int Update = 1, Event = 8, Notice = 10, Week = 604800;

    readonly HomeGame game = new(static data => data.sd_HomeBanner = []);
    readonly TestStage test;

    public SceneInformationTests() => test = game.Test;

    public void Dispose() => game.Dispose();

    [Fact]
    public void News_is_new_for_a_week_and_sorted_by_kind()
    {
        // The pictures may take a while to come, and a minute is much more.
        Open((1, Update, 0), (2, Update, -Week), (3, Event, 60 - Week), (4, Notice, 3600), (5, 77, -3600));
        Assert.Equal(["News 1 NEW", "News 2", "News 5 NEW"], GetVisibleNews());
        test.Tap("Button_Event");
        Assert.Equal(["News 3 NEW"], GetVisibleNews());
        test.Tap("Button_Event");
        test.Tap("Button_Other");
        Assert.Equal(["News 4"], GetVisibleNews());
        Assert.Equal(2, test.Sounds.Count(sound => sound == "effect 2007"));
    }

    [Fact]
    public void An_article_opens_over_the_list_and_is_new_no_longer()
    {
        Open((7, Update, 0));
        game.Answers["Information/getInformationDetail"] = """{"information":{"detail":{"info_body":"<p>Hear, hear!</p>"}}}""";
        test.Tap("Button_Information_7");
        game.WaitFor("SceneWebView");
        Assert.Contains("Hear, hear!", test.Texts);
        test.Back();
        game.WaitFor("SceneInformation");
        Assert.Equal(["News 7"], GetVisibleNews());
    }

    [Fact]
    public void Pictures_can_be_paged_through_and_open_their_articles()
    {
        using var picture = new SKBitmap(2, 1);
        game.Pictures["2"] = game.Pictures["3"] = picture.Encode(SKEncodedImageFormat.Png, quality: 100).ToArray();
        Open((1, Update, 0), (2, Update, 0), (3, Update, 0));
        test.RunUntil(() => test.Root.GetAllInChildren<ScrollSnapItem>().Any(page => page.IsActive));
        Assert.Equal(["Button_Index_1", "Button_Index_2"], test.Root.GetAllInChildren<ScrollSnapItem>().Select(page => page.button.Name).Order());

        test.Tap("Button_Next");
        test.RunSeconds(1);
        test.Tap("Button_Index_2");
        game.WaitFor("SceneWebView");
        Assert.Equal(3, game.GetSentValue("Information/getInformationDetail", "info_id"));
    }

    [Fact]
    public void Without_news_it_says_so()
    {
        Open();
        Assert.Contains("Nothing new here.", test.Texts);
    }

    /// <param name="news">Number, kind, and in how many seconds it begins; negative in the past.</param>
    void Open(params (int Id, int Kind, int Start)[] news)
    {
        game.GoHome();
        var list = news.Select(item => $$"""{"info_id":{{item.Id}},"info_category_id":{{item.Kind}},"info_title":"News {{item.Id}}","start":{{HomeGame.Now + item.Start}}}""");
        // Where there are none, the lists move up at some point, perhaps between a test's finger and its tap.
        var pictures = game.Pictures.Count == 0 ? [] : news.Select(item => $$"""{"info_id":{{item.Id}},"info_image_url":"http://localhost/{{item.Id}}"}""");
        game.Answers["Information/getInformation"] = $$$"""
            {"common":{"time":{{{HomeGame.Now}}}},"information":{"list":[{{{string.Join(',', list)}}}],"banner":[{{{string.Join(',', pictures)}}}]}}
            """;
        test.SceneManager.AddScene(SceneName.SceneInformation);
        game.WaitFor("SceneInformation");
        // It has a button of the same name.
        test.Find("PartsMenu").Hide();
    }

    IEnumerable<string> GetVisibleNews() =>
        from row in test.Root.GetAllInChildren<InformationItem>()
        where row.IsActive
        select row.Node.GetAllInChildren<Text>().First().Value + (row.IsNew ? " NEW" : "");
}
