using Morvesk.Content.Art;
using Morvesk.Content.Data;
using staticdata;

namespace Morvesk.ArtSheets;

/// <summary>A small set of records that names one picture of each kind.</summary>
static class SampleData
{
    static readonly string[] Titles = ["Sword of the River", "Lamplighter", "Breaker of Gates"];
    static readonly string[] Weathers = ["Clear sky", "Heavy rain", "Snow", "Fog", "Gale", "Night"];
    static readonly (string Name, (int X, int Y)[] Cells)[] Shapes =
        [("Crane Wing", [(-1, 1), (1, 1)]), ("Long Snake", [(0, 1), (0, 2), (0, -1)]), ("Fish Scale", [(-1, 0), (1, 0), (0, 1)])];

    static readonly DATAPOOL Data = new()
    {
        sd_Card = [.. SampleCards.Soldiers, SampleCards.CreateHero("Guan Yu", 0), SampleCards.CreateHero("Xi Shi", 1), SampleCards.CreateHero("Liu Bang", 2)],
        sd_ItemSleeve = [.. Enumerable.Range(1, 12).Select(id => new ItemSleeve { ID = id, gra_id = $"sleeve{id}" })],
        sd_ItemEmblem = [.. Enumerable.Range(1, 24).Select(id => new ItemEmblem { ID = id, gra_id = $"emblem{id}" })],
        sd_ItemTitle = [.. Titles.Select((name, id) => new ItemTitle { ID = id, gra_id = $"title{id}", name = name })],
        sd_RankTable = [.. Enumerable.Range(0, 18).Select(id => new RankTable { ID = id, gra_id = $"rank{id}", point_min = id * 100, sub_rank = id % 3 + 1 })],
        sd_Weather = [.. Weathers.Select((name, id) => new Weather { ID = id, icon = $"weather{id}", name = name })],
        sd_Formation = [.. Shapes.Select((shape, id) => new Formation { ID = id, icon = $"formation{id}", name = shape.Name, fposID = id })],
        sd_FormationPos = [.. Shapes.Select((shape, id) => new FormationPos { fposID = id, pos = [.. shape.Cells.Select(cell => new FormationPos_pos { x = cell.X, y = cell.Y })] })],
        sd_Stage = [.. Enumerable.Range(1, 4).Select(id => new Stage { ID = id, gra_id = id, name = $"Field {id}", weather = id })],
        sd_Tips = [new() { gra_id = "tip_cards", name = "Cards", message = "Hold a card to read it." }, new() { gra_id = "tip_rain", name = "Weather", message = "Rain puts fires out." }],
    };

    /// <summary>The signs of all states, the banners of all formations and the pictures of all fields, as the game names them.</summary>
    public static IEnumerable<Painting> GamePictures
    {
        get
        {
            var data = GameData.Build();
            var artwork = new Artwork(data, Console.WriteLine);
            return data.sd_AbilityContents.Where(state => state.visible == 1).Select(state => artwork.FindOrPlaceholder("state-icon@v1", state.icon)! with { Name = state.name })
                .Concat(data.sd_Formation.SelectMany(formation => formation.fpos_c).Distinct().Select(banner => artwork.FindOrPlaceholder("formation@v1", banner)!))
                .Concat(data.sd_Stage.SelectMany(stage => new[] { stage.title_image, stage.title_image + "L" }).Distinct().Select(view => artwork.FindOrPlaceholder("stage-bundle@v1", view)!));
        }
    }

    public static IEnumerable<Painting> SamplePictures
    {
        get
        {
            var artwork = new Artwork(Data, Console.WriteLine);
            var names = Enumerable.Range(1, 12).Select(id => ("user-bundle@v1", $"sleeve{id}"))
                .Concat(Enumerable.Range(1, 24).Select(id => ("user-bundle@v1", $"emblem{id}")))
                .Concat(Enumerable.Range(0, 18).Select(id => ("user-bundle@v1", $"rank{id}")))
                .Concat(Enumerable.Range(0, 3).Select(id => ("user-bundle@v1", $"title{id}")))
                .Concat(Enumerable.Range(0, 6).Select(id => ("stage-bundle@v0", $"weather{id}")))
                .Concat(Enumerable.Range(0, 3).Select(id => ("formation@v1", $"formation{id}")))
                .Concat(Enumerable.Range(1, 4).Select(id => ("stage-bundle@v1", $"image_stage_{id}")))
                .Concat(Enumerable.Range(0, 3).Select(id => ("banner-home@v1", $"banner_10000{id}")))
                .Append(("tutorial-tips@v1", "tip_cards")).Append(("tutorial-tips@v1", "tip_rain")).Append(("help-image@v1", "nobody_painted_this"))
                .Concat(new[] { 500, 501, 502, 102, 103, 115, 165 }.SelectMany(id => new[]
                {
                    ("card-bundle@v1", $"{id}"), ("card-bundle@v1", $"{id}_small"), ("card-icon@v1", $"{id}"), ("card-cutin@v1", $"{id}_c"), ("card-cutin@v1", $"{id}_band"),
                }));
            return names.Select(name => artwork.FindOrPlaceholder(name.Item1, name.Item2)!);
        }
    }
}
