namespace Morvesk;

partial class SceneHome
{
    const int EmbersWidth = 640, EmbersHeight = 900, EmberCount = 7;
    const float EmbersTime = 14;

    static readonly AESettings EmberAnimation = new()
    {
        playtime = EmbersTime, width = EmbersWidth, height = EmbersHeight, layerdetail = [.. Enumerable.Range(0, EmberCount).Select(CreateEmber)],
    };

    readonly SceneBase[] scenes;
    readonly AEPlayer player;

    public SceneHome(Node node) : base(node)
    {
        player = AddEmbers(node);
        scenes =
        [
            new SceneHomeMyPage(AddTab(SceneName.SceneHomeMyPage)), new SceneHomeSoloPlay(AddTab(SceneName.SceneHomeSoloPlay)),
            new SceneHomeMulti(AddTab(SceneName.SceneHomeMulti)), new SceneHomeCard(AddTab(SceneName.SceneHomeCard)),
            new SceneHomeShop(AddTab(SceneName.SceneHomeShop)), new SceneHomeOther(AddTab(SceneName.SceneHomeOther)),
            new SceneHomeMultiRoom(AddTab(SceneName.SceneHomeMultiRoom)),
        ];

        Node AddTab(string id)
        {
            var tab = new Node(id, node).Fill();
            tab.Hide();
            return tab;
        }
    }

    /// <summary>The lamp's sparks, which rise behind all tabs.</summary>
    internal static AEPlayer AddEmbers(Node node)
    {
        var embers = new AEPlayer(node.Box(0, 0, "Embers"), EmberAnimation);
        for (var i = 0; i < EmberCount; i++)
            embers.GetLayer($"ember{i}").Picture("spark", 30, 30);
        return embers;
    }

    static AELayerDetail CreateEmber(int number)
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
