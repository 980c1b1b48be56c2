using Morvesk.Content.Art;
using Morvesk.Content.Data;
using Xunit;

namespace Morvesk.Content.Tests.Art;

public class ArtworkTests
{
    readonly List<string> reports = [];
    readonly Artwork artwork;

    public ArtworkTests() => artwork = new(new DATAPOOL
    {
        sd_Card = [new() { ID = 1, gra_id = 10042, name = "Guan Yu", attribute = 101, rarity = 4 }, new() { ID = 2, gra_id = 10043, name = "Seal of State", attribute = 9999 }],
        sd_ItemSleeve = [new() { ID = 3, gra_id = "sleeve_a" }],
        sd_RankTable = [new() { ID = 1, gra_id = "rank_a" }],
        sd_Weather = [new() { ID = 1, icon = "weather_a", name = "Rain" }],
        sd_Stage = [new() { ID = 1, gra_id = 10, asset_name = "stage_10", weather = 1 }],
        sd_Leader = [new() { ID = 1, card_id = 1, deck_gra_id = "deck_a" }],
        sd_ShopCategory = [new() { category_gra = 7 }],
    }, reports.Add);

    [Theory]
    [InlineData("card-bundle@v3", "10042")]
    [InlineData("card-bundle@v3", "10042_small")]
    [InlineData("card-bundle@v3", "10042_hand")]
    [InlineData("card-bundle@v3", "10043")]
    [InlineData("card-icon@v3", "10042")]
    [InlineData("card-cutin@v1", "10042_c")]
    [InlineData("card-cutin@v1", "10043_c")]
    [InlineData("deck-general@v1", "deck_a")]
    [InlineData("user-bundle@v1", "sleeve_a")]
    [InlineData("user-bundle@v1", "rank_a")]
    [InlineData("user-bundle@v1", "icon-coin")]
    [InlineData("stage-bundle@v0", "weather_a")]
    [InlineData("stage-bundle@v5", "image_stage_10")]
    [InlineData("stage-bundle@v5", "image_stage_10L")]
    [InlineData("shop-category@v1", "img_category_007")]
    [InlineData("bg@v0", "img_bg005")]
    [InlineData("banner-home@v1", "banner_100002")]
    public void Pictures_named_in_the_data_are_painted(string bundle, string asset)
    {
        using var pixels = artwork.FindOrPlaceholder(bundle, asset)!.Paint(0.25f);
        Assert.Contains(pixels.Pixels, pixel => pixel.Alpha > 0);
        Assert.Empty(reports);
    }

    [Fact]
    public void A_picture_still_to_paint_has_a_placeholder_and_is_reported_once()
    {
        Assert.NotNull(artwork.FindOrPlaceholder("help-image@v1", "help_a"));
        Assert.NotNull(artwork.FindOrPlaceholder("help-image@v1", "help_a"));
        Assert.Single(reports);
    }

    [Fact]
    public void Every_battle_finds_its_pictures_and_figures()
    {
        var data = GameData.Build();
        var painter = new Artwork(data, reports.Add);
        IEnumerable<(string Bundle, string Asset)> names =
        [
            .. data.sd_Stage.SelectMany(stage => new[] { stage.asset_name, $"stage_bs_{stage.ID}", stage.Asset(), stage.AssetLarge() }.Concat(stage.tile)
                .Select(asset => (stage.AssetBundle(), asset))),
            .. new[] { "frame_54", "frame_55", "frame_56", "bounceblue", "bouncered" }.Select(asset => ("stage-bundle@v0", asset)),
            .. data.sd_BoardObject.SelectMany(ground => new[] { ground.Asset(), ground.Asset_Elapsed() }.Select(asset => (ground.AssetBundle(), asset))),
            .. data.sd_AbilityContents.SelectMany(state => new[] { (state.AssetBundleStateIcon(), state.icon), (state.AssetBundleStateText(), state.state_text) }),
            .. data.sd_Weather.Select(weather => (weather.AssetBundleWeatherIcon(), weather.icon)),
            .. data.sd_Formation.SelectMany(formation => formation.fpos_c.Append(formation.icon).Select(asset => (formation.AssetBundle(), asset))),
        ];
        Assert.DoesNotContain(names, name => name.Asset.Length > 0 && painter.FindOrPlaceholder(name.Bundle, name.Asset) is null);
        Assert.Empty(reports);

        var figures = data.sd_Model.SelectMany(model => new[] { model.player_unit, model.enemy_unit, model.scene_player, model.scene_enemy }).Where(figure => figure.Length > 0);
        Assert.DoesNotContain(figures, figure => painter.FindPuppetLook(figure) is null);
    }

    [Theory]
    [InlineData("card-cutin@v1", "10042_c_mask")]
    [InlineData("user-bundle@v1", "NONE")]
    [InlineData("card-icon@v1", "")]
    [InlineData("unit-bundle@v1", "unit_7")]
    [InlineData("sound-bgm@v1", "MainBGM")]
    public void Masks_and_assets_other_than_pictures_are_not_found(string bundle, string asset)
    {
        Assert.Null(artwork.FindOrPlaceholder(bundle, asset));
        Assert.Empty(reports);
    }
}
