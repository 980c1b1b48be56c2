using System.Diagnostics;
using System.Text.Json;
using Morvesk.Desktop;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>
/// Turns the pages of a collection of 5,000 cards without rest. Goals: a frame at most three times an empty window's, none longer than 33 ms,
/// no garbage collection above generation 0, at most 5 ms of work for another filter, half a second until the card book is seen for the first
/// time, and 0.2 s from a tap to the card's page.
/// </summary>
static class CardFrames
{
    const int CardCount = 5000;
    const double Seconds = 10;

    public static async Task<int> Run(DirectoryInfo data)
    {
        await using var launch = new Launch();
        return MeasuredGame.Open(data, launch.Open, HomeFrames.ToHome, Measure, launch.Prepare);
    }

    static async Task<string> Measure(Stage stage)
    {
        AddCards(stage);
        // The first visit paints the pictures.
        var (first, second) = (await OpenBook(stage), await OpenBook(stage));
        var details = await OpenDetails(stage);
        var grid = stage.Instance<SceneManager>().GetScene<CardListBase>()!;

        GC.Collect();
        stage.FrameRate = 0;
        var (all, old) = (GC.CollectionCount(0), GC.CollectionCount(1));
        var turning = stage.Run(async () =>
        {
            while (true)
            {
                grid.NextPage();
                await Wait.Seconds(0.25f);
            }
        });
        var frames = await Frames.Measure(Seconds);
        (all, old) = (GC.CollectionCount(0) - all, GC.CollectionCount(1) - old);
        turning.Stop();
        var empty = await Frames.MeasureEmpty(stage, 2);

        var filters = new List<double>();
        for (var i = 0; i < 10; i++)
        {
            grid.GetCardListFilter().SetFilter(FilterSettings.Cost, [.. Enumerable.Range(0, 9).Select(cost => cost == i % 5 + 1 ? 1 : 0)]);
            var start = Stopwatch.GetTimestamp();
            grid.UpdateScene();
            filters.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            await Wait.Seconds(1);
        }
        return $"cards: {frames.Median():0.0} ms a frame, {frames.Median() / empty.Median():0.0} times an empty window's, the longest {frames.Max():0.0} ms; "
            + $"{all} garbage collections, {old} of them above generation 0; another filter {filters.Median():0.0} ms; "
            + $"the book is there after {first:0} ms, later after {second:0} ms; a card's page after {details.Median():0} ms, at most {details.Max():0} ms";
    }

    /// <returns>Milliseconds until all cards of its first page are seen.</returns>
    static async Task<double> OpenBook(Stage stage)
    {
        var scenes = stage.Instance<SceneManager>();
        var start = Stopwatch.GetTimestamp();
        scenes.SetScene(SceneName.SceneCardBook);
        await Wait.Until(() => scenes.GetCurrentScene() is CardListBase { SceneID: SceneName.SceneCardBook, Node.ActiveInTree: true } book
            && book.GetCurretPageList().TrueForAll(tile => tile.GetSprite() is not null));
        var elapsed = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        await Wait.Until(() => scenes.GetCurrentScene() is { IsCompleteInitialize: true } && !scenes.isLock());
        return elapsed;
    }

    /// <returns>Milliseconds from the tap on a card until its page is seen, for the cards of the book's first page.</returns>
    static async Task<List<double>> OpenDetails(Stage stage)
    {
        var scenes = stage.Instance<SceneManager>();
        var times = new List<double>();
        var book = scenes.GetScene<CardListBase>()!;
        foreach (var tile in book.GetCurretPageList())
        {
            var start = Stopwatch.GetTimestamp();
            await book.OnPointerClick(tile.Node);
            await Wait.Until(() => scenes.GetCurrentScene() is SceneCardDetail { Node.ActiveInTree: true });
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
            await Wait.Until(() => !scenes.isLock());
            scenes.RemoveScene(SceneName.SceneCardDetail);
            await Wait.Until(() => scenes.GetCurrentScene() == book && !scenes.isLock());
        }
        return times;
    }

    /// <summary>Adds copies of the game's cards under other ids.</summary>
    static void AddCards(Stage stage)
    {
        var originals = stage.SD.sd_Card.Where(card => card.illust_id != 0).ToArray();
        var options = new JsonSerializerOptions { IncludeFields = true };
        stage.SD.sd_Card =
        [
            .. stage.SD.sd_Card,
            .. Enumerable.Range(0, CardCount - originals.Length).Select(number =>
            {
                var card = JsonSerializer.Deserialize<staticdata.Card>(JsonSerializer.Serialize(originals[number % originals.Length], options), options)!;
                card.ID = 900_000 + number;
                return card;
            }),
        ];
    }
}
