namespace Morvesk;

/// <summary>A list of all titles. Those that the player has not earned yet are unreadable.</summary>
public sealed class SceneSelectTitle : HonourChoice
{
    /// <summary>The id of the title whose picture stands in for those not earned yet.</summary>
    const int LockedTitleId = 99999;

    public SceneSelectTitle(Node node) : base(node, "Choose a title") =>
        scrollcontroller = ToggleGrid(Content.RemainingSpace(), line => new(line, 360, 66));

    protected override ScrollController scrollcontroller { get; }

    protected internal override int LINE_NUM => 1;

    protected override async Task InitializeScreenCoroutine()
    {
        var titles = Data.Profile.GetTitleList().FindAll(title => title.ID != LockedTitleId);
        var owned = Data.Profile.GetUserTitleList() ?? [];
        var lockedPicture = Data.Profile.GetTitleData(LockedTitleId)?.Asset() ?? "";
        var currentIndex = titles.FindIndex(title => title.ID == RPCPc.GetPC().title.Value);
        await ToggleScrollerInitialize(
        [
            .. titles.Select((title, index) =>
            {
                var isOwned = owned.Contains(title.ID);
                return new ToggleScrollerItemParam
                {
                    index = index, ID = title.ID, assetbundlename = title.AssetBundle(),
                    graphicname = isOwned ? title.Asset() : lockedPicture, selectable = isOwned,
                };
            }),
        ], Math.Max(0, currentIndex));
        await UpdateScrollPosition();
    }

    protected override Task SaveChoice(int id) => RPCPc.UpdateTitleAsync(id);
}
