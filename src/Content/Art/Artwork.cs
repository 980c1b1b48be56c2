using System.Collections.Concurrent;
using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Battle;
using Morvesk.Content.Art.Cards;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Art.Puppets;
using Morvesk.Content.Art.Scenery;
using Morvesk.Content.Texts.Shop;
using SkiaSharp;

namespace Morvesk.Content.Art;

/// <summary>
/// Finds the pictures that the game's data name, by bundle and asset, as the screens ask for them. A record may name any
/// picture of the <see cref="Kit"/>. If a picture doesn't exist yet, a placeholder shows its name and
/// <paramref name="report"/> is called once.
/// </summary>
public sealed class Artwork(DATAPOOL data, Action<string>? report = null)
{
    /// <summary>The height that the home page leaves for its banners.</summary>
    const float HomeBannerHeight = 154;

    /// <summary>Priority of harmful states, whose icons get a red rim.</summary>
    const int Ailment = 2;

    /// <summary>The mask name of pictures that are shown whole.</summary>
    const string NoMask = "NONE";

    readonly ConcurrentDictionary<string, bool> missing = new();

    /// <summary>Null for masks, since our pictures have their own opacity, and for bundles without pictures.</summary>
    public Painting? Find(string bundle, string asset)
    {
        if (asset is "" or NoMask || asset.EndsWith("_mask") || Shelf(bundle.Split('@')[0]) is not { } shelf)
            return null;
        if ((Kit.Find(asset) ?? shelf(asset)) is { } picture)
            return picture;

        if (missing.TryAdd($"{bundle}/{asset}", true))
            report?.Invoke($"No picture yet: {asset} in {bundle}");
        return Vistas.Missing(bundle, asset);
    }

    /// <summary>Whether a figure is the stocky one for the board, such as "10042_board".</summary>
    public static bool IsForBoard(string asset) => asset.EndsWith("_board");

    /// <summary>Whether a figure is a common soldier in the small size, such as "soldier-101".</summary>
    public static bool IsForTroop(string asset) => asset.StartsWith("soldier-") && !IsForScene(asset);

    /// <summary>Whether a figure is one for close-ups, such as "10042_scene" or "soldier-101_scene": larger than on the board, and with its rods.</summary>
    public static bool IsForScene(string asset) => asset.EndsWith("_scene");

    /// <summary>The puppet of a card, such as "10042_puppet" or "10042_board", a common soldier, or a famous hero by name. Null for treasures.</summary>
    public PuppetLook? FindPuppet(string asset) => Soldiers.Find(Split(asset).Number) is { } soldier ? soldier
        : Split(asset) is (var number, "puppet" or "board" or "scene") ? CardOf(number)?.Figure is { } figure ? figure with { HasRods = IsForScene(asset) } : null
        : (Heroes.Find(asset) is { } hero ? hero with { Horse = null, HasRods = true } : null);

    /// <summary>Stance and position of the figure on a card of 300 × 400. Null if there is none.</summary>
    public (Stance Stance, float X, float Feet, float Scale)? FindPortrait(string asset)
    {
        if (Split(asset) is not (var number, "puppet") || CardOf(number) is not { Figure: { } look } card)
            return null;
        var (x, feet, scale) = CardPicture.StandOf(look, CardFace.Window(Frames.CardIn(SKRect.Create(300, 400))));
        return (card.Stance, x, feet, scale);
    }

    Func<string, Painting?>? Shelf(string kind) => kind switch
    {
        "card-bundle" => CardBundle,
        "card-icon" => CardIcon,
        "card-cutin" => CardCutin,
        "deck-general" => LeaderDeck,
        "user-bundle" => UserItem,
        "stage-bundle" => Stage,
        "formation" => Formation,
        "state-icon" => asset => data.sd_AbilityContents.FirstOrDefault(row => row.icon == asset || row.state_text == asset) is { } row
            ? row.icon == asset ? Signs.Disc(asset, Signs.OfState(row.name, row.contents), row.priority == Ailment ? Palette.Vermilion.Lighter(0.2f) : null)
                : Insignia.Title(asset, row.ID, row.name)
            : null,
        "ability-icon" => asset => data.sd_AbilityTarget.Any(row => row.icon == asset) ? Signs.Disc(asset, Signs.Match(asset, Icon.Star)) : null,
        "bg" => Ground,
        "terrain-bundle" or "adventure-emote" => _ => null, // all of them belong to the kit
        "particle-bundle" => asset => Kit.Find(asset switch { "shield" => "fx-shield", "BodyGuard" => "fx-guard", _ => "" }),
        "banner-home" => HomeBanner,
        "banner-shop" => asset => data.sd_ShopGacha.FirstOrDefault(row => row.gra_id == asset || row.large_gra_id == asset) is not { } row ? HomeBanner(asset)
            : row.large_gra_id == asset ? Offers.Picture(asset, HeroesIn(row))
            : Offers.Banner(asset, HeroesIn(row), row.name),
        "shop-category" => asset => data.sd_ShopCategory.FirstOrDefault(row => asset == $"img_category_{row.category_gra:000}") is { } row
            ? Signs.Disc(asset, Signs.Match(row.category_text, Icon.Shop))
            : null,
        "tutorial-tips" or "help-image" => Tip,
        "story-map" => asset => StoryLand.Quarters.FirstOrDefault(quarter => quarter.Name == asset),
        "loginbonus" => asset => data.sd_LoginBonus.Any(row => row.bg_id == asset) ? Kit.Find(asset) : null,
        "product-detail" => asset => data.sd_ShopItem.FirstOrDefault(row => row.gra_id == asset || asset == $"img_product_{row.detail_image}") is { } row
            ? DeckForSale(row, asset) ?? Tip(asset) ?? Vistas.Tip(asset, Signs.Match(row.name, Icon.Shop))
            : null,
        _ => null,
    };

    /// <summary>"10042" is the card without numbers, "10042_small" the same for narrow places, "10042_large" for the detail; "10042_ground" is all behind the figure, "10042_front" all in front of it, "10042_hand" without plates, "10042_art" without a frame.</summary>
    Painting? CardBundle(string asset)
    {
        var (number, kind) = Split(asset);
        if (CardOf(number) is not { } card)
            return null;

        return kind switch
        {
            "" => new(asset, 300, 400, (canvas, box) => CardFace.Paint(canvas, Frames.CardIn(box), card, hasNumbers: false)),
            "small" => new(asset, 300, 400, (canvas, box) => canvas.At(0, 0, 2, () => CardFace.Paint(canvas, Frames.CardIn(SKRect.Create(150, 200)), card, hasNumbers: false))),
            "large" => new(asset, 600, 800, (canvas, box) => CardFace.Paint(canvas, Frames.CardIn(box), card, hasNumbers: false)),
            "ground" => new(asset, 600, 800, (canvas, box) => CardPicture.Ground(canvas, CardFace.Window(Frames.CardIn(box)), card)),
            "front" => new(asset, 600, 800, (canvas, box) =>
            {
                CardFrame.Paint(canvas, Frames.CardIn(box), card.Rarity, card.IsLeader, card.Treasure is not null);
                CardFace.PaintFront(canvas, Frames.CardIn(box), card, hasNumbers: false);
            }),
            "hand" => new(asset, 180, 240, (canvas, box) => CardFace.PaintBare(canvas, Frames.CardIn(box), card)),
            "art" => new(asset, 600, 800, (canvas, box) => CardPicture.Portrait(canvas, box, card)),
            _ => null,
        };
    }

    /// <summary>"10042" is the face in a square frame, "10042_own" and "10042_other" the same in the ring of a side.</summary>
    Painting? CardIcon(string asset)
    {
        var (number, kind) = Split(asset);
        if (CardOf(number) is not { } card)
            return null;

        return kind switch
        {
            "" => new(asset, 128, 128, (canvas, box) => Portraits.Square(canvas, Lacquer.Shrink(box, 5), card)),
            "own" => new(asset, 128, 128, (canvas, box) => Portraits.Round(canvas, box, card, Palette.Vermilion, Palette.GoldLight)),
            "other" => new(asset, 128, 128, (canvas, box) => Portraits.Round(canvas, box, card, Palette.Indigo, Palette.Silver, mirrored: true)),
            _ => null,
        };
    }

    /// <summary>"10042_c" is the figure alone, "10042_band" the wide strip for a skill.</summary>
    Painting? CardCutin(string asset)
    {
        var (number, kind) = Split(asset);
        if (CardOf(number) is not { } card)
            return null;

        return kind switch
        {
            "c" => new(asset, 640, 760, (canvas, box) => CardPicture.Cutout(canvas, box, card)),
            "band" => new(asset, 640, 180, (canvas, box) => CardPicture.Band(canvas, box, card, overhead: 42, left: 0.3f)),
            _ => null,
        };
    }

    Painting? LeaderDeck(string asset) =>
        data.sd_Leader.FirstOrDefault(row => row.deck_gra_id == asset) is { } leader && data.sd_Card.FirstOrDefault(row => row.ID == leader.card_id) is { } card
            ? new(asset, 400, 180, (canvas, box) => CardPicture.Band(canvas, box, CardCasting.Cast(card), overhead: 42, left: 0.31f))
            : null;

    Painting? UserItem(string asset)
    {
        if (data.sd_ItemSleeve.FirstOrDefault(row => row.gra_id == asset) is { } sleeve)
            return new(asset, 300, 400, (canvas, box) => CardBack.Paint(canvas, Frames.BackIn(box), Sleeve.All.First(look => look.Id == sleeve.ID)));
        if (data.sd_ItemEmblem.FirstOrDefault(row => row.gra_id == asset) is { } emblem)
            return Insignia.Emblem(asset, emblem.ID);
        if (data.sd_ItemTitle.FirstOrDefault(row => row.gra_id == asset) is { } title)
            return Insignia.Title(asset, title.ID, title.name);
        if (data.sd_ItemType.FirstOrDefault(row => row.gra_id == asset) is { } type)
            return Kit.Find(IconOfItem(type.ID));
        if (data.sd_ItemCost.FirstOrDefault(row => row.gra_id == asset) is { } cost)
            return Kit.Find(IconOfItem(cost.type));
        return data.sd_RankTable.FirstOrDefault(row => row.gra_id == asset || row.rank_gra == asset) is { } rank
            ? Insignia.Rank(asset, rank.rank - 1, Math.Clamp(rank.sub_rank, 0, 5))
            : null;
    }

    static string IconOfItem(int itemType) => itemType switch
    {
        ItemKind.Copper => "icon-coin@128",
        ItemKind.Jade => "icon-jade-ring@128",
        ItemKind.Card or ItemKind.PremiumCard => "icon-cards@128",
        ItemKind.Sleeve => "icon-copy@128",
        ItemKind.Emblem => "icon-star@128",
        ItemKind.Deck => "icon-book@128",
        ItemKind.Title => "icon-ranking@128",
        ItemKind.Merit => "icon-mission@128",
        ItemKind.Note => "icon-letter@128",
        _ => "icon-ingot@128",
    };

    /// <summary>The sign of a formation, or the banner of a member, such as "banner-鋒".</summary>
    Painting? Formation(string asset) => asset.StartsWith("banner-")
        ? WarBanner.Of(asset)
        : data.sd_Formation.FirstOrDefault(row => row.icon == asset) is { } row ? FormationSigns.Sign(asset, ShapeOf(row.fposID)) : null;

    Painting? Stage(string asset)
    {
        if (data.sd_Weather.FirstOrDefault(row => row.icon == asset) is { } weather)
            return Signs.Disc(asset, Signs.Match(weather.name + " " + asset, Icon.Clear));
        if (data.sd_Stage.FirstOrDefault(row => asset == $"stage_bs_{row.ID}") is { } scenery)
            return Kit.Find($"scenery_{scenery.gra_id}");
        var stage = data.sd_Stage.FirstOrDefault(row => asset == $"image_stage_{row.gra_id}" || asset == $"image_stage_{row.gra_id}L");
        return stage is null || Kit.Find(stage.asset_name) is null ? null : Vistas.Stage(asset, stage.gra_id, asset.EndsWith('L'));
    }

    static Painting? Ground(string asset) => Kit.Find(asset switch
    {
        "img_bg001" => "ground-court",
        "img_bg002" => "ground-camp",
        "img_bg003" => "ground-river",
        "img_bg004" => "ground-study",
        "img_bg005" => "ground-market",
        "bg_pictorial book" => "ground-table",
        "img_bg999" => "title-stage",
        _ => "",
    });

    Painting? HomeBanner(string asset) => asset switch
    {
        "banner_100000" => Vistas.Banner(asset, "Xiang Yu", Scene.Camp, "Lead your clan to war", HomeBannerHeight),
        "banner_100001" => Vistas.Banner(asset, "Zhuge Liang", Scene.PlumBlossom, "Build a deck of heroes", HomeBannerHeight),
        "banner_100002" => Vistas.Banner(asset, "Guan Yu", Scene.BurningFleet, "Meet your match", HomeBannerHeight),
        _ when data.sd_HomeBanner.FirstOrDefault(row => row.gra_id == asset) is { } row => Vistas.Banner(asset, HeroOf(row.ID), Scene.Mountains, "Morvesk", HomeBannerHeight),
        _ => null,
    };

    /// <summary>A picture of the lessons, or a sign: "tip_horse-archer".</summary>
    Painting? Tip(string asset) =>
        LessonPictures.Find(asset, name => CardCasting.Cast(data.sd_Card.First(card => card.name == name)))
        ?? (from icon in Enum.GetValues<Icon>() where asset == $"tip_{Marks.Spelled(icon)}" select Vistas.Tip(asset, icon)).FirstOrDefault();

    (int X, int Y)[] ShapeOf(int formation) =>
        data.sd_FormationPos.FirstOrDefault(row => row.fposID == formation)?.pos.Select(cell => (cell.x, cell.y)).ToArray() ?? [];

    CardArt? CardOf(string number) =>
        int.TryParse(number, out var graphic) && data.sd_Card.FirstOrDefault(row => row.gra_id == graphic) is { } card ? CardCasting.Cast(card) : null;

    /// <summary>The leader of a finished deck in front of two of its best cards.</summary>
    Painting? DeckForSale(staticdata.ShopItem ware, string asset) =>
        asset.StartsWith("deck_") && data.sd_ConstructionDeck.FirstOrDefault(deck => deck.ID == ware.item_id[0]) is { } deck
            ? Offers.Deck(asset,
            [
                .. deck.deck_card_ids.Distinct().Select(id => data.sd_Card.FirstOrDefault(card => card.ID == id)).Append(data.sd_Card.FirstOrDefault(card => card.ID == deck.general_card_id))
                    .OfType<staticdata.Card>().OrderBy(card => card.ID == deck.general_card_id).ThenBy(card => card.rarity).TakeLast(3).Select(CardCasting.Cast),
            ])
            : null;

    /// <summary>Three of the best heroes in a pack, not the same for every pack.</summary>
    PuppetLook[] HeroesIn(staticdata.ShopGacha pack)
    {
        var dice = new Dice(pack.ID * 7919);
        return
        [
            .. data.sd_Card.Where(card => Packs.Suits(pack, card))
                .Select(card => (card.rarity, Place: dice.Below(1000), Art: CardCasting.Cast(card))).Where(card => card.Art.Figure is not null && Heroes.Find(card.Art.Name) is not null)
                .OrderByDescending(card => card.rarity).ThenBy(card => card.Place).Take(3).Reverse().Select(card => card.Art.Figure!),
        ];
    }

    static string HeroOf(int id) => Heroes.Names.ElementAt(new Dice(id).Below(Heroes.Names.Count));

    static (string Number, string Kind) Split(string asset) =>
        asset.Split('_', 2) is [var number, var kind] ? (number, kind) : (asset, "");
}
