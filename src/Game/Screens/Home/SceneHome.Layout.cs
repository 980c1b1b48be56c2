namespace Morvesk;

partial class SceneHome
{
    const int EmbersWidth = 640, EmbersHeight = 900, EmberCount = 7;
    const float EmbersTime = 14;

    static readonly AESettings Rising = new()
    {
        playtime = EmbersTime, width = EmbersWidth, height = EmbersHeight, layerdetail = [.. Enumerable.Range(0, EmberCount).Select(Ember)],
    };

    readonly SceneBase[] scenes;
    readonly AEPlayer player;

    public SceneHome(Node node) : base(node)
    {
        player = Embers(node);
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

    /// <summary>The lamp's sparks, which rise behind all tabs.</summary>
    internal static AEPlayer Embers(Node node)
    {
        var embers = new AEPlayer(node.Place(0, 0, "Embers"), Rising);
        for (var i = 0; i < EmberCount; i++)
            embers.Layer($"ember{i}").Picture("spark", 30, 30);
        return embers;
    }

    static AELayerDetail Ember(int number)
    {
        var (start, x) = (number * EmbersTime / (2 * EmberCount), 50 + number * 223 % (EmbersWidth - 100));
        var end = start + EmbersTime / 2;
        return new($"ember{number}", 30, 30)
        {
            starttime = start,
            position = AETrack.Of(
                [(0, x), (start, x), ((start + end) / 2, x + 34, Ease.InOutSine), (end, x - 10, Ease.InOutSine)],
                [(0, EmbersHeight), (start, EmbersHeight), (end, 200, Ease.OutSine)]),
            alpha = AETrack.Of((0, 0), (start, 0), (start + 1, 60), (end - 2, 45), (end, 0)),
        };
    }
}
