using Morvesk.Gallery;

namespace Morvesk.Tests;

public sealed class GalleryTests
{
    public static TheoryData<string> Pages => [.. PageList.All.Keys];

    [Theory, MemberData(nameof(Pages))]
    public void Every_page_of_the_gallery_runs_without_an_error(string page)
    {
        using var test = GameStage.Start();
        SceneGallery.Open(test.Stage, page);
        test.WaitFor(page);
        test.RunSeconds(5);
    }
}
