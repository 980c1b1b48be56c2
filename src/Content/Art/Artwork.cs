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
/// picture of the <see cref="PictureKit"/>. If a picture doesn't exist yet, a placeholder shows its name and
/// <paramref name="report"/> is called once.
/// </summary>
public sealed class Artwork(DATAPOOL data, Action<string>? report = null)
{
    /// <summary>The height that the home page leaves for its banners.</summary>
    const float HomeBannerHeight = 154;

    /// <summary>Priority of harmful states, whose icons get a red rim.</summary>
    const int AilmentPriority = 2;

    /// <summary>The mask name of pictures that are shown whole.</summary>
    const string NoMask = "NONE";

    readonly ConcurrentDictionary<string, bool> missing = new();

    /// <summary>
    /// A placeholder if the picture is missing. Null for an empty name, bundles without pictures, and masks: our pictures have their own opacity.
    /// </summary>
    public Painting? FindOrPlaceholder(string bundle, string asset)
    {
        if (asset is "" or NoMask || asset.EndsWith("_mask") || FindResolver(bundle.Split('@')[0]) is not { } resolve)
            return null;
        if ((PictureKit.Find(asset) ?? resolve(asset)) is { } picture)
            return picture;

        if (missing.TryAdd($"{bundle}/{asset}", true))
            report?.Invoke($"No picture yet: {asset} in {bundle}");
        return WidePictures.CreatePlaceholder(bundle, asset);
    }

    /// <summary>Whether a figure is the stocky one for the board, such as "10042_board".</summary>
    public static bool IsForBoard(string asset) => asset.EndsWith("_board");

    /// <summary>Whether a figure is a common soldier in the small size, such as "soldier-101".</summary>
    public static bool IsSmallSoldier(string asset) => asset.StartsWith("soldier-") && !IsForCloseUp(asset);

    /// <summary>Whether a figure is one for close-ups, such as "10042_scene" or "soldier-101_scene": larger than on the board.</summary>
    public static bool IsForCloseUp(string asset) => asset.EndsWith("_scene");

    /// <summary>The puppet of a card, such as "10042_puppet" or "10042_board", a common soldier, or a famous hero by name. Null for treasures.</summary>
    public PuppetLook? FindPuppetLook(string asset) => Soldiers.Find(Split(asset).Number) is { } soldier ? soldier
        : Split(asset) is (var number, "puppet" or "board" or "scene") ? FindCardArt(number)?.Figure is { } figure ? figure with { HasRods = IsForCloseUp(asset) } : null
        : (Heroes.Find(asset) is { } hero ? hero with { Horse = null, HasRods = true } : null);

    /// <summary>Stance and position of the figure on a card of 300 × 400. Null if there is none.</summary>
    public (Stance Stance, float X, float FeetY, float Scale)? FindPlacementOnCard(string asset)
    {
        if (Split(asset) is not (var number, "puppet") || FindCardArt(number) is not { Figure: { } look } card)
            return null;
        var (x, feetY, scale) = CardPicture.GetFigurePlacement(look, CardFace.GetPictureArea(Frames.GetCardArea(SKRect.Create(300, 400))));
        return (card.Stance, x, feetY, scale);
    }

    Func<string, Painting?>? FindResolver(string kind) => kind switch
    {
        "card-bundle" => FindCardPicture,
        "card-icon" => FindCardIcon,
        "card-cutin" => FindCardCutin,
        "deck-general" => FindLeaderDeckPicture,
        "user-bundle" => FindUserItemPicture,
        "stage-bundle" => FindStagePicture,
        "formation" => FindFormationPicture,
        "state-icon" => asset => data.sd_AbilityContents.FirstOrDefault(row => row.icon == asset || row.state_text == asset) is { } row
            ? row.icon == asset ? Signs.CreateDisc(asset, Signs.GetStateIcon(row.name, row.contents),
                    row.priority == AilmentPriority ? Palette.Vermilion.Lighter(0.2f) : null)
                : Insignia.CreatePlaque(asset, row.ID, row.name)
            : null,
        "ability-icon" => asset => data.sd_AbilityTarget.Any(row => row.icon == asset) ? Signs.CreateDisc(asset, Signs.GetIcon(asset, Icon.Star)) : null,
        "bg" => FindBackground,
        "terrain-bundle" or "adventure-emote" => _ => null, // all of them belong to the kit
        "particle-bundle" => asset => PictureKit.Find(asset switch { "shield" => "fx-shield", "BodyGuard" => "fx-guard", _ => "" }),
        "banner-home" => FindHomeBanner,
        "banner-shop" => asset => data.sd_ShopGacha.FirstOrDefault(row => row.gra_id == asset || row.large_gra_id == asset) is not { } row ? FindHomeBanner(asset)
            : row.large_gra_id == asset ? Offers.CreatePicture(asset, PickHeroes(row))
            : Offers.CreateBanner(asset, PickHeroes(row), row.name),
        "shop-category" => asset => data.sd_ShopCategory.FirstOrDefault(row => asset == $"img_category_{row.category_gra:000}") is { } row
            ? Signs.CreateDisc(asset, Signs.GetIcon(row.category_text, Icon.Shop))
            : null,
        "tutorial-tips" or "help-image" => FindTip,
        "story-map" => asset => StoryMapPainting.Quarters.FirstOrDefault(quarter => quarter.Name == asset),
        "loginbonus" => asset => data.sd_LoginBonus.Any(row => row.bg_id == asset) ? PictureKit.Find(asset) : null,
        "product-detail" => asset => data.sd_ShopItem.FirstOrDefault(row => row.gra_id == asset || asset == $"img_product_{row.detail_image}") is { } row
            ? FindDeckPicture(row, asset) ?? FindTip(asset) ?? WidePictures.CreateIconPicture(asset, Signs.GetIcon(row.name, Icon.Shop))
            : null,
        _ => null,
    };

    /// <summary>"10042" is the card without numbers, "10042_small" the same for narrow places, "10042_large" for the detail; "10042_ground" is all behind the figure, "10042_front" all in front of it, "10042_hand" without plates, "10042_art" without a frame.</summary>
    Painting? FindCardPicture(string asset)
    {
        var (number, kind) = Split(asset);
        if (FindCardArt(number) is not { } card)
            return null;

        return kind switch
        {
            "" => new(asset, 300, 400, (canvas, box) => CardFace.Paint(canvas, Frames.GetCardArea(box), card, hasNumbers: false)),
            "small" => new(asset, 300, 400, (canvas, box) => canvas.DrawAt(0, 0, 2, () => CardFace.Paint(canvas, Frames.GetCardArea(SKRect.Create(150, 200)), card, hasNumbers: false))),
            "large" => new(asset, 600, 800, (canvas, box) => CardFace.Paint(canvas, Frames.GetCardArea(box), card, hasNumbers: false)),
            "ground" => new(asset, 600, 800, (canvas, box) => CardPicture.PaintBackground(canvas, CardFace.GetPictureArea(Frames.GetCardArea(box)), card)),
            "front" => new(asset, 600, 800, (canvas, box) =>
            {
                CardFrame.Paint(canvas, Frames.GetCardArea(box), card.Rarity, card.IsLeader, card.Treasure is not null);
                CardFace.PaintNameAndBadges(canvas, Frames.GetCardArea(box), card, hasNumbers: false);
            }),
            "hand" => new(asset, 180, 240, (canvas, box) => CardFace.PaintPictureAndFrame(canvas, Frames.GetCardArea(box), card)),
            "art" => new(asset, 600, 800, (canvas, box) => CardPicture.PaintPortrait(canvas, box, card)),
            _ => null,
        };
    }

    /// <summary>"10042" is the face in a square frame, "10042_own" and "10042_other" the same in the ring of a side.</summary>
    Painting? FindCardIcon(string asset)
    {
        var (number, kind) = Split(asset);
        if (FindCardArt(number) is not { } card)
            return null;

        return kind switch
        {
            "" => new(asset, 128, 128, (canvas, box) => Portraits.PaintSquare(canvas, Lacquer.Shrink(box, 5), card)),
            "own" => new(asset, 128, 128, (canvas, box) => Portraits.PaintRound(canvas, box, card, Palette.Vermilion, Palette.GoldLight)),
            "other" => new(asset, 128, 128, (canvas, box) => Portraits.PaintRound(canvas, box, card, Palette.Indigo, Palette.Silver, isMirrored: true)),
            _ => null,
        };
    }

    /// <summary>"10042_c" is the figure alone, "10042_band" the wide strip for a skill.</summary>
    Painting? FindCardCutin(string asset)
    {
        var (number, kind) = Split(asset);
        if (FindCardArt(number) is not { } card)
            return null;

        return kind switch
        {
            "c" => new(asset, 640, 760, (canvas, box) => CardPicture.PaintCutout(canvas, box, card)),
            "band" => new(asset, 640, 180, (canvas, box) => CardPicture.PaintBand(canvas, box, card, headroom: 42, left: 0.3f)),
            _ => null,
        };
    }

    Painting? FindLeaderDeckPicture(string asset) =>
        data.sd_Leader.FirstOrDefault(row => row.deck_gra_id == asset) is { } leader && data.sd_Card.FirstOrDefault(row => row.ID == leader.card_id) is { } card
            ? new(asset, 400, 180, (canvas, box) => CardPicture.PaintBand(canvas, box, CardArtSelector.Choose(card), headroom: 42, left: 0.31f))
            : null;

    Painting? FindUserItemPicture(string asset)
    {
        if (data.sd_ItemSleeve.FirstOrDefault(row => row.gra_id == asset) is { } sleeve)
            return new(asset, 300, 400, (canvas, box) => CardBack.Paint(canvas, Frames.GetCardBackArea(box), Sleeve.All.First(look => look.Id == sleeve.ID)));
        if (data.sd_ItemEmblem.FirstOrDefault(row => row.gra_id == asset) is { } emblem)
            return Insignia.CreateEmblem(asset, emblem.ID);
        if (data.sd_ItemTitle.FirstOrDefault(row => row.gra_id == asset) is { } title)
            return Insignia.CreatePlaque(asset, title.ID, title.name);
        if (data.sd_ItemType.FirstOrDefault(row => row.gra_id == asset) is { } type)
            return PictureKit.Find(GetItemIconName(type.ID));
        if (data.sd_ItemCost.FirstOrDefault(row => row.gra_id == asset) is { } cost)
            return PictureKit.Find(GetItemIconName(cost.type));
        return data.sd_RankTable.FirstOrDefault(row => row.gra_id == asset || row.rank_gra == asset) is { } rank
            ? Insignia.CreateRankMedal(asset, rank.rank - 1, Math.Clamp(rank.sub_rank, 0, 5))
            : null;
    }

    static string GetItemIconName(int itemType) => itemType switch
    {
        ItemKind.Copper => "icon-coin@128",
        ItemKind.Jade => "icon-jade-ring@128",
        ItemKind.Card or ItemKind.PremiumCard => "icon-cards@128",
        ItemKind.Sleeve => "icon-copy@128",
        ItemKind.Emblem => "icon-star@128",
        ItemKind.Deck => "icon-book@128",
        ItemKind.Title => "icon-ranking@128",
        ItemKind.Merit => "icon-mission@128",
        ItemKind.MorePresentsNote => "icon-letter@128",
        _ => "icon-ingot@128",
    };

    /// <summary>The sign of a formation, or the banner of a member, such as "banner-鋒".</summary>
    Painting? FindFormationPicture(string asset) => asset.StartsWith("banner-")
        ? WarBanner.Create(asset)
        : data.sd_Formation.FirstOrDefault(row => row.icon == asset) is { } row ? FormationSigns.Create(asset, GetFormationCells(row.fposID)) : null;

    Painting? FindStagePicture(string asset)
    {
        if (data.sd_Weather.FirstOrDefault(row => row.icon == asset) is { } weather)
            return Signs.CreateDisc(asset, Signs.GetIcon(weather.name + " " + asset, Icon.Clear));
        if (data.sd_Stage.FirstOrDefault(row => asset == $"stage_bs_{row.ID}") is { } scenery)
            return PictureKit.Find($"scenery_{scenery.gra_id}");
        var stage = data.sd_Stage.FirstOrDefault(row => asset == $"image_stage_{row.gra_id}" || asset == $"image_stage_{row.gra_id}L");
        return stage is null || PictureKit.Find(stage.asset_name) is null ? null : WidePictures.CreateBattlefieldPicture(asset, stage.gra_id, asset.EndsWith('L'));
    }

    static Painting? FindBackground(string asset) => PictureKit.Find(asset switch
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

    Painting? FindHomeBanner(string asset) => asset switch
    {
        "banner_100000" => WidePictures.CreateBanner(asset, "Xiang Yu", BackdropKind.Camp, "Lead your clan to war", HomeBannerHeight),
        "banner_100001" => WidePictures.CreateBanner(asset, "Zhuge Liang", BackdropKind.PlumBlossom, "Build a deck of heroes", HomeBannerHeight),
        "banner_100002" => WidePictures.CreateBanner(asset, "Guan Yu", BackdropKind.BurningFleet, "Meet your match", HomeBannerHeight),
        _ when data.sd_HomeBanner.FirstOrDefault(row => row.gra_id == asset) is { } row => WidePictures.CreateBanner(asset, PickHeroName(row.ID), BackdropKind.Mountains, "Morvesk", HomeBannerHeight),
        _ => null,
    };

    /// <summary>A picture of the lessons, or a sign: "tip_horse-archer".</summary>
    Painting? FindTip(string asset) =>
        LessonPictures.Find(asset, name => CardArtSelector.Choose(data.sd_Card.First(card => card.name == name)))
        ?? (from icon in Enum.GetValues<Icon>() where asset == $"tip_{Overlays.ToKebabCase(icon)}" select WidePictures.CreateIconPicture(asset, icon)).FirstOrDefault();

    (int X, int Y)[] GetFormationCells(int formation) =>
        data.sd_FormationPos.FirstOrDefault(row => row.fposID == formation)?.pos.Select(cell => (cell.x, cell.y)).ToArray() ?? [];

    CardArt? FindCardArt(string number) =>
        int.TryParse(number, out var graphic) && data.sd_Card.FirstOrDefault(row => row.gra_id == graphic) is { } card ? CardArtSelector.Choose(card) : null;

    /// <summary>The leader of a ready-made deck in front of two of its best cards.</summary>
    Painting? FindDeckPicture(staticdata.ShopItem product, string asset) =>
        asset.StartsWith("deck_") && data.sd_ConstructionDeck.FirstOrDefault(deck => deck.ID == product.item_id[0]) is { } deck
            ? Offers.CreateDeckPicture(asset,
            [
                .. deck.deck_card_ids.Distinct().Select(id => data.sd_Card.FirstOrDefault(card => card.ID == id)).Append(data.sd_Card.FirstOrDefault(card => card.ID == deck.general_card_id))
                    .OfType<staticdata.Card>().OrderBy(card => card.ID == deck.general_card_id).ThenBy(card => card.rarity).TakeLast(3).Select(CardArtSelector.Choose),
            ])
            : null;

    /// <summary>Three of the best heroes in a pack, not the same for every pack.</summary>
    PuppetLook[] PickHeroes(staticdata.ShopGacha pack)
    {
        var dice = new Dice(pack.ID * 7919);
        return
        [
            .. data.sd_Card.Where(card => Packs.HoldsKindOf(pack, card))
                .Select(card => (card.rarity, Order: dice.Below(1000), Art: CardArtSelector.Choose(card))).Where(card => card.Art.Figure is not null && Heroes.Find(card.Art.Name) is not null)
                .OrderByDescending(card => card.rarity).ThenBy(card => card.Order).Take(3).Reverse().Select(card => card.Art.Figure!),
        ];
    }

    static string PickHeroName(int id) => Heroes.Names.ElementAt(new Dice(id).Below(Heroes.Names.Count));

    static (string Number, string Kind) Split(string asset) =>
        asset.Split('_', 2) is [var number, var kind] ? (number, kind) : (asset, "");
}
