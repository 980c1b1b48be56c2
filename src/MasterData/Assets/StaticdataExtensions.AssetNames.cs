namespace Morvesk;

/// <summary>
/// Names of pictures, models, effects and sounds, and of the bundles that hold them. Content packs them under the same
/// names. A picture's mask is named like the picture with "_mask" added.
/// </summary>
public static partial class StaticdataExtensions
{
    public static string AssetCard(this Card card) => $"{card.gra_id}";
    public static string AssetBundleCard(this Card card) => $"card-bundle@v{card.version}";
    public static string AssetCutin(this Card card) => $"{card.gra_id}_c";
    public static string AssetBundleCutin(this Card card) => $"card-cutin@v{card.version}";
    public static string AssetWidePicture(this Card card) => $"{card.gra_id}_band";
    public static string AssetPuppet(this Card card) => $"{card.gra_id}_puppet"; // animated figure, in the bundle of the cut-in
    public static string AssetScenePuppet(this Card card) => $"{card.gra_id}_scene"; // the same figure with its rods
    public static string AssetThumb(this Card card) => $"{card.gra_id}";
    public static string AssetFace(this Card card, bool isOwn) => $"{card.gra_id}_{(isOwn ? "own" : "other")}"; // portrait in the ring of its side
    public static string AssetBundleThumb(this Card card) => $"card-icon@v{card.version}";

    public static string Asset(this Leader leader) => leader.deck_gra_id;

    /// <summary>The version is that of the leader's card, which must exist.</summary>
    public static string AssetBundle(this Leader leader, IStaticDataPool data) =>
        $"deck-general@v{data.SD.sd_Card.Require(row => row.ID == leader.card_id, leader.card_id).version}";

    public static string Asset(this ItemSleeve sleeve) => sleeve.gra_id;
    public static string AssetBundle(this ItemSleeve sleeve) => $"user-bundle@v{sleeve.version}";

    public static string Asset(this ItemEmblem emblem) => emblem.gra_id;
    public static string AssetBundle(this ItemEmblem emblem) => $"user-bundle@v{emblem.version}";

    public static string Asset(this ItemTitle title) => title.gra_id;
    public static string AssetBundle(this ItemTitle title) => $"user-bundle@v{title.version}";

    public static string Asset(this RankTable rank) => rank.gra_id;
    public static string AssetMask(this RankTable rank) => $"{rank.gra_id}_mask";
    public static string AssetBundle(this RankTable rank) => $"user-bundle@v{rank.version}";

    public static string Asset(this ItemType type) => type.gra_id;
    public static string AssetBundle(this ItemType type) => $"user-bundle@v{type.version}";

    public static string Asset(this ItemCost cost) => cost.gra_id;
    public static string AssetBundle(this ItemCost cost) => $"user-bundle@v{cost.version}";

    public static string Asset(this Stage stage) => $"image_stage_{stage.gra_id}";
    public static string AssetMask(this Stage stage) => "image_stage_mask";
    public static string AssetLarge(this Stage stage) => $"image_stage_{stage.gra_id}L";
    public static string AssetModel(this Stage stage) => $"stage_{stage.gra_id}";
    public static string AssetFrame(this Stage stage) => $"frame_{stage.gra_id}";
    public static string AssetCutsceneBackground(this Stage stage) => $"stage_bs_{stage.ID}";
    public static string AssetBundle(this Stage stage) => $"stage-bundle@v{stage.version}";

    public static string AssetBundleWeatherIcon(this Weather _) => "stage-bundle@v0";

    public static string AssetIcon(this Formation formation) => formation.icon;

    /// <summary>The war banner of a member, in the colours of the side that calls the formation.</summary>
    public static string AssetBanner(this Formation formation, int member, bool isOwn) => formation.fpos_c[member] + (isOwn ? "" : "-other");

    public static string AssetBundle(this Formation formation) => $"formation@v{formation.ver}";
    public static string AssetBundleDirector(this Formation formation) => $"particledirector-bundle@v{formation.ver}";

    public static string Asset(this BoardObject terrain) => terrain.model;
    public static string Asset_Elapsed(this BoardObject terrain) => terrain.model_elapsed;
    public static string AssetBundle(this BoardObject terrain) => $"terrain-bundle@v{terrain.ver}";
    public static string AssetBundleDirector(this BoardObject terrain) => $"particledirector-bundle@v{terrain.ver}";

    public static string Asset(this AbilityEffect effect) => effect.asset;
    public static string AssetBundleDirector(this AbilityEffect _) => "particledirector-bundle@v1";

    public static string Asset(this AbilityContents state) => state.effect;
    public static string AssetBundleDirector(this AbilityContents _) => "particledirector-bundle@v1";
    public static string AssetBundleStateText(this AbilityContents _) => "state-icon@v1";
    public static string AssetBundleStateIcon(this AbilityContents _) => "state-icon@v1";

    public static string AssetBundleIcon(this AbilityTarget _) => "ability-icon@v1";

    public static string AssetBundle(this Model model) => $"unit-bundle@v{model.ver}";
    public static string AssetParticle(this Model _) => "particle-bundle@v1";

    public static string AssetBundle(this Bgm bgm) => $"sound-bgm@v{bgm.version}";

    public static string AssetBundle(this Se se) => $"sound-se@v{se.version}";

    public static string AssetBundle(this Voice voice) => $"sound-voice@v{voice.version}";

    public static string Asset(this ShopCategory category) => $"img_category_{category.category_gra:D3}";
    public static string AssetBundle(this ShopCategory category) => $"shop-category@v{category.version}";

    public static string Asset(this ShopTitle title) => title.gra_id;
    public static string AssetBundle(this ShopTitle title) => $"banner-shop@v{title.version}";

    public static string Asset(this ShopItem product) => product.gra_id;
    public static string AssetBundle(this ShopItem product) => $"product-detail@v{product.version}";
    public static string DetailAsset(this ShopItem product) => $"img_product_{product.detail_image}";
    public static string DetailAssetBundle(this ShopItem product) => $"product-detail@v{product.version}";

    public static string Asset(this ShopGacha gacha) => gacha.gra_id;
    public static string LargeAsset(this ShopGacha gacha) => gacha.large_gra_id;
    public static string AssetBundle(this ShopGacha gacha) => $"banner-shop@v{gacha.version}";

    public static string Asset(this HomeBanner banner) => banner.gra_id;
    public static string AssetBundle(this HomeBanner banner) => $"banner-shop@v{banner.version}";

    public static string FrontAsset(this AdventureEmotion emote) => emote.front;
    public static string BackAsset(this AdventureEmotion emote) => emote.back;
    public static string AssetBundle(this AdventureEmotion emote) => $"adventure-emote@v{emote.version}";

    public static string Asset(this Tips tip) => tip.gra_id;
    public static string AssetBundle(this Tips tip) => $"tutorial-tips@v{tip.version}";

    public static string Asset(this LoginBonus bonus) => bonus.bg_id;
    public static string AssetBundle(this LoginBonus bonus) => $"loginbonus@v{bonus.version}";

    public static string Asset(this Help help) => help.gra_id;
    public static string AssetBundle(this Help help) => $"help-image@v{help.version}";
}
