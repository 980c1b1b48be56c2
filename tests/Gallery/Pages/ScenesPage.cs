using Morvesk.Content.Story;

namespace Morvesk.Gallery;

/// <summary>Every scene of the stories by its id, for those who write them.</summary>
static class ScenesPage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        // As for a player who knows the game, and so has all buttons.
        stage.DATA.pc ??= new() { tutorial_id = 403 };
        var book = StoryBook.Read(stage.SD);
        var list = page.Parchment().ScrollList();
        foreach (var line in book.SceneIds.Chunk(3))
        {
            var row = list.Row();
            foreach (var id in line)
                row.FlatButton($"Button_{id}", id, "", () => Play(id), width: 165, height: 64);
        }

        void Play(string id)
        {
            stage.DATA.adventure_data = book.FindScene(id);
            stage.Instance<SceneManager>().AddScene(SceneName.SceneAdventure, new AdvParts(id, null, null, issingle: true, maskalpha: 0.4f));
        }
    }
}
