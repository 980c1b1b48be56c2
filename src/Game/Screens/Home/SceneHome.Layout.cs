namespace Morvesk;

partial class SceneHome
{
    readonly SceneBase[] scenes;
    readonly AEPlayer aeplayer;

    public SceneHome(Node node) : base(node)
    {
        aeplayer = Embers(node);
        scenes =
        [
            new SceneHomeMyPage(Tab(SceneName.SceneHomeMyPage)), new SceneHomeSoloPlay(Tab(SceneName.SceneHomeSoloPlay)),
            new SceneHomeMulti(Tab(SceneName.SceneHomeMulti)), new SceneHomeCard(Tab(SceneName.SceneHomeCard)),
            new SceneHomeShop(Tab(SceneName.SceneHomeShop)), new SceneHomeOther(Tab(SceneName.SceneHomeOther)),
            new SceneHomeMultiRoom(Tab(SceneName.SceneHomeMultiRoom)),
        ];

        Node Tab(string id)
        {
            var tab = new Node(id, node).Fill();
            tab.Hide();
            return tab;
        }
    }

    /// <summary>Sparks of the lamp that rise behind all tabs.</summary>
    static AEPlayer Embers(Node node)
    {
        const int width = 640, height = 900, count = 7;
        const float time = 14;
        var embers = new AEPlayer(node.Place(width, height, "Embers"), new()
        {
            playtime = time, width = width, height = height,
            layerdetail = [.. Enumerable.Range(0, count).Select(Ember)],
        });
        for (var i = 0; i < count; i++)
            embers.Layer($"ember{i}").Picture("spark", 30, 30);
        return embers;

        static AELayerDetail Ember(int number)
        {
            var (start, x) = (number * time / (2 * count), 50 + number * 223 % (width - 100));
            var end = start + time / 2;
            return new($"ember{number}", 30, 30)
            {
                starttime = start,
                position = AETrack.Of(
                    [(0, x), (start, x), ((start + end) / 2, x + 34, Ease.InOutSine), (end, x - 10, Ease.InOutSine)],
                    [(0, height), (start, height), (end, 200, Ease.OutSine)]),
                alpha = AETrack.Of((0, 0), (start, 0), (start + 1, 60), (end - 2, 45), (end, 0)),
            };
        }
    }
}
