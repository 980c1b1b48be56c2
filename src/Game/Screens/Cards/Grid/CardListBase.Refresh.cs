using System.Numerics;

namespace Morvesk;

// After a new filter, a sale or a new deck, cards that stay slide to their new places; others come in from the side.
partial class CardListBase
{
    const float KnownTime = 0.25f, NewTime = 0.5f, Aside = 800, MostPatience = 0.2f, GoingTime = 0.12f;

    readonly List<Tween> slides = [];
    Node? ghosts;
    int refreshes;

    /// <summary>Shows the current list. A newer call replaces those still running.</summary>
    public async Task UpdateSceneAsync()
    {
        FollowFilter();
        var next = GetCardList();
        if (next.Select(card => card.ID).SequenceEqual(cardlist.Select(card => card.ID)))
            return;

        var refresh = ++refreshes;
        stopupdate = true;
        EndSlides();
        var layer = ghosts = scrollSnap.Node.Inside(0, 0, 0, 0, "Ghosts");
        var old = SheetOf(scrollSnap.Current);
        // Compares entries, not card ids: the book creates new entries, and so returns to its first page.
        var places = next.Index().ToDictionary(entry => entry.Item, entry => entry.Index);
        var anchor = cardlist.Skip(scrollSnap.Current * MAX_PAGE_ITEM_NUM).Take(MAX_PAGE_ITEM_NUM).FirstOrDefault(places.ContainsKey);
        var page = anchor is null ? 0 : places[anchor] / MAX_PAGE_ITEM_NUM;
        var shown = old.Tiles.FindAll(tile => tile.GetCardID() != 0);
        var before = shown.ToDictionary(tile => tile.GetCardID(), PlaceOf);
        // The old cards stay visible until the new pictures are loaded.
        var looks = shown.ConvertAll(tile => (ID: tile.GetCardID(), Look: tile.GetMainPanel().CopyLook(layer)));

        cardlist = next;
        SetPages(page);
        UpdateNoCard();
        var tiles = GetCurretPageList().FindAll(tile => tile.GetCardID() != 0);
        var start = -Aside;
        foreach (var tile in tiles)
        {
            var panel = tile.GetMainPanel();
            if (before.TryGetValue(tile.GetCardID(), out var place))
                (panel.Position, start) = (place - PlaceOf(tile), Aside);
            else
                panel.Position = new(start, 0);
        }
        if (!tiles.TrueForAll(HasPicture))
        {
            scrollSnap.Content.Hide();
            await Within(MostPatience, Run(() => Until(() => tiles.TrueForAll(HasPicture))));
            if (refresh != refreshes)
                return;
            scrollSnap.Content.Show();
        }
        // The player can turn the page before all cards have reached their places.
        stopupdate = false;
        foreach (var (id, look) in looks)
        {
            if (tiles.Exists(tile => tile.GetCardID() == id))
                look.Destroy();
            else
                _ = look.Get<Group>()!.Fade(0, GoingTime);
        }
        slides.AddRange(tiles.Select(tile => tile.GetMainPanel().Move(Vector2.Zero, before.ContainsKey(tile.GetCardID()) ? KnownTime : NewTime)));
        await Seconds(tiles.TrueForAll(tile => before.ContainsKey(tile.GetCardID())) ? KnownTime : NewTime);
        layer.Destroy();
    }

    static bool HasPicture(CardInformation tile) => tile.GetSprite() is not null;

    Vector2 PlaceOf(CardInformation tile)
    {
        var place = tile.Node.WorldPosition - tile.Node.GetAbove<CardSheet>()!.Node.WorldPosition;
        return new(place.X, place.Y);
    }

    void EndSlides()
    {
        ghosts?.Destroy();
        scrollSnap.Content.Show();
        slides.ForEach(slide => slide.Kill());
        slides.Clear();
        foreach (var tile in GetCacheList())
            tile.GetMainPanel().Position = Vector2.Zero;
    }
}
