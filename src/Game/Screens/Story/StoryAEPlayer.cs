namespace Morvesk;

/// <summary>A short animation over the map. Its texts and pictures can be replaced before it is played.</summary>
public sealed class StoryAEPlayer : GameComponent
{
    readonly AEPlayer player;
    readonly Text[] replaceTextObj;
    readonly Image[] replaceImageObj;

    /// <param name="build">Fills the layers, and returns the replaceable elements.</param>
    public StoryAEPlayer(Node parent, string name, AESettings settings, Func<AEPlayer, (Text[] Texts, Image[] Pictures)> build) : base(new(name, parent) { Active = false })
    {
        player = new(Node, settings);
        (replaceTextObj, replaceImageObj) = build(player);
        player.Initialize();
    }

    public void ReplaceText(int id, string message) => replaceTextObj[id].Value = message;

    public async Task ReplaceWithMaskImage(int id, string assetname, string assetbundle) => await replaceImageObj[id].Load(assetbundle, assetname);

    /// <summary>Completes when the animation ends.</summary>
    public Task Play() => player.PlayAndHide();
}
