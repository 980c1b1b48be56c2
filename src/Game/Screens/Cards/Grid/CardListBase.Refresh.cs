using System.Numerics;

namespace Morvesk;

// After a new filter, a sale or a new deck, cards that stay slide to their new places; others come in from the side.
partial class CardListBase
{
    const float SlideTime = 0.25f, EntryTime = 0.5f, EntryOffset = 800, LoadTimeout = 0.2f, FadeOutTime = 0.12f;

    readonly List<Tween> slides = [];
    Node? ghostLayer;
    int refreshVersion;

    /// <summary>Shows the current list. A newer call replaces those still running.</summary>
    public async Task UpdateSceneAsync()
    {
        UpdateFilterButton();
        var next = GetCardList();
        if (next.Select(card => card.ID).SequenceEqual(cardlist.Select(card => card.ID)))
            return;

        var version = ++refreshVersion;
        stopupdate = true;
        EndSlides();
        var layer = ghostLayer = scrollSnap.Node.Inset(0, 0, 0, 0, "Ghosts");
        var oldSheet = GetSheet(scrollSnap.Current);
        // Compares entries, not card ids: the book creates new entries, and so returns to its first page.
        var indices = next.Index().ToDictionary(entry => entry.Item, entry => entry.Index);
        var anchor = cardlist.Skip(scrollSnap.Current * MAX_PAGE_ITEM_NUM).Take(MAX_PAGE_ITEM_NUM).FirstOrDefault(indices.ContainsKey);
        var page = anchor is null ? 0 : indices[anchor] / MAX_PAGE_ITEM_NUM;
        var shown = oldSheet.Tiles.FindAll(tile => tile.GetCardID() != 0);
        var before = shown.ToDictionary(tile => tile.GetCardID(), GetPositionInSheet);
        // The old cards stay visible until the new pictures are loaded.
        var copies = shown.ConvertAll(tile => (ID: tile.GetCardID(), Copy: tile.GetMainPanel().CopyLook(layer)));

        cardlist = next;
        BuildPages(page);
        UpdateNoCard();
        var tiles = GetCurretPageList().FindAll(tile => tile.GetCardID() != 0);
        var start = -EntryOffset;
        foreach (var tile in tiles)
        {
            var panel = tile.GetMainPanel();
            if (before.TryGetValue(tile.GetCardID(), out var oldPosition))
                (panel.Position, start) = (oldPosition - GetPositionInSheet(tile), EntryOffset);
            else
                panel.Position = new(start, 0);
        }
        if (!tiles.TrueForAll(HasPicture))
        {
            scrollSnap.Content.Hide();
            await Within(LoadTimeout, Run(() => Until(() => tiles.TrueForAll(HasPicture))));
            if (version != refreshVersion)
                return;
            scrollSnap.Content.Show();
        }
        // The player can turn the page before all cards have reached their places.
        stopupdate = false;
        foreach (var (id, copy) in copies)
        {
            if (tiles.Exists(tile => tile.GetCardID() == id))
                copy.Destroy();
            else
                _ = copy.Get<Group>()!.Fade(0, FadeOutTime);
        }
        slides.AddRange(tiles.Select(tile => tile.GetMainPanel().Move(Vector2.Zero, before.ContainsKey(tile.GetCardID()) ? SlideTime : EntryTime)));
        await Seconds(tiles.TrueForAll(tile => before.ContainsKey(tile.GetCardID())) ? SlideTime : EntryTime);
        layer.Destroy();
    }

    static bool HasPicture(CardInformation tile) => tile.GetSprite() is not null;

    Vector2 GetPositionInSheet(CardInformation tile)
    {
        var position = tile.Node.WorldPosition - tile.Node.GetInParents<CardSheet>()!.Node.WorldPosition;
        return new(position.X, position.Y);
    }

    void EndSlides()
    {
        ghostLayer?.Destroy();
        scrollSnap.Content.Show();
        slides.ForEach(slide => slide.Kill());
        slides.Clear();
        foreach (var tile in GetCacheList())
            tile.GetMainPanel().Position = Vector2.Zero;
    }
}
