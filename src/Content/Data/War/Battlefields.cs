using Morvesk.Content.Data.Writing;
using staticdata;

namespace Morvesk.Content.Data.War;

/// <summary>Stages and the boards that they offer.</summary>
static class Battlefields
{
    // Boards as PLAYER, whose side is at the bottom, sees them: L is the leader, S the sub-leader, w marsh, # rock, T tent, f fire. The other side
    // has the same start cells, turned by 180°, so the ground must look alike from both ends.
    static readonly LayoutSet Open = new(
        Small: [new(541, ".....", ".....", ".....", ".SL..")],
        Medium: [new(551, ".....", ".....", ".....", ".....", ".SL..")],
        Large: [new(561, ".....", ".....", ".....", ".....", ".....", ".SL..")]);

    static readonly LayoutSet River = new(
        Small: [new(542, ".....", "w....", "....w", ".SL..")],
        Medium: [new(552, ".....", ".....", "w...w", ".....", ".SL.."), new(553, ".....", "...w.", ".....", ".w...", ".SL..")],
        Large: [new(562, ".....", ".....", "ww...", "...ww", ".....", ".SL.."), new(563, ".....", "....w", ".....", ".....", "w....", ".SL..")]);

    static readonly LayoutSet Rocks = new(
        Small: [new(543, ".....", "#....", "....#", ".SL..")],
        Medium: [new(554, ".....", "#....", ".....", "....#", ".SL.."), new(555, ".....", ".....", "#.#.#", ".....", ".SL..")],
        Large: [new(564, ".....", ".....", ".#...", "...#.", ".....", ".SL.."), new(565, ".....", ".....", "w...#", "#...w", ".....", ".SL..")]);

    /// <summary>The stage of the puzzles. Nobody can stay behind an enemy for long here, so the far row gives no points.</summary>
    public const int SandTable = 13010;
    public const int SandTableWidth = 5, SandTableHeight = 4;

    static readonly LayoutSet Table = new(Small: [new(540, ".....", ".....", ".....", "..L..") { HasNoBonusPoints = true }], Medium: [], Large: []);

    /// <summary>Tents stand here and there. Battles here use only the small board.</summary>
    static readonly LayoutSet Camp = new(Small: [new(544, ".....", ".T..T", "T..T.", ".SL..")], Medium: [], Large: []);

    /// <summary>A river that has left its bed.</summary>
    static readonly LayoutSet Flood = new(
        Small: [new(571, ".....", "www..", "..www", ".SL..")],
        Medium: [new(572, ".....", ".....", ".www.", ".....", ".SL..")],
        Large: [new(573, ".....", ".....", ".www.", ".www.", ".....", ".SL..")]);

    /// <summary>It burns on one side alone, so a battle here must say who begins.</summary>
    static readonly LayoutSet Ablaze = new(
        Small: [new(574, ".....", ".....", "f...f", ".SL..")],
        Medium: [new(575, ".....", ".....", "f...f", ".f.f.", ".SL..")],
        Large: [new(576, ".....", ".....", ".....", "f...f", ".f.f.", ".SL..")]);

    static readonly (int Id, string Name, int Weather, LayoutSet Layouts, int Picture)[] Fields =
    [
        (11010, "Plains of Julu", WeatherTypes.Clear, Open, 1),
        (11020, "Red Cliffs", WeatherTypes.Breeze, River, 2),
        (11030, "Wuzhang Plains", WeatherTypes.Gale, Open, 3),
        (11040, "Changping Valley", WeatherTypes.Clear, Rocks, 4),
        (11050, "Gaixia by Night", WeatherTypes.Night, Open, 5),
        (11060, "Wei River Ford", WeatherTypes.Fog, River, 6),
        (11070, "Northern Pass", WeatherTypes.Snow, Rocks, 7),
        (11080, "Pengcheng", WeatherTypes.Sand, Rocks, 8),
        (11090, "Xiang River", WeatherTypes.Rain, River, 9),
        (11100, "Storm at Guandu", WeatherTypes.Storm, Open, 10),
    ];

    /// <summary>Battlefields that only the stories use. They borrow the pictures of others.</summary>
    static readonly (int Id, string Name, int Weather, LayoutSet Layouts, int Picture)[] StoryFields =
    [
        (12010, "Dingtao in the Rain", WeatherTypes.Rain, Open, 9),
        (12020, "Wujiang", WeatherTypes.Clear, River, 6),
        (12030, "Mangdang", WeatherTypes.Clear, Rocks, 5),
        (12040, "Camp at Pengcheng", WeatherTypes.Clear, Camp, 8),
        (12410, "Daliang in the Flood", WeatherTypes.Rain, Flood, 9),
        (12420, "Bolangsha", WeatherTypes.Sand, Open, 8),
        (12430, "Palace of Xianyang", WeatherTypes.Clear, Open, 8),
        (12510, "Pingyu", WeatherTypes.Clear, Open, 3),
        (12520, "Qinan", WeatherTypes.Clear, River, 6),
        (12610, "Wancheng by Night", WeatherTypes.Night, Rocks, 5),
        (12620, "The Burning Fleet", WeatherTypes.Breeze, Ablaze, 2),
        (12710, "Red Cliffs in the Fog", WeatherTypes.Fog, River, 9),
        (12720, "Lu River", WeatherTypes.Clear, River, 4),
        (12810, "Xincheng", WeatherTypes.Clear, Rocks, 4),
        (12820, "Luoyang", WeatherTypes.Clear, Open, 1),
    ];

    public static void Fill(DATAPOOL pool)
    {
        LayoutSet[] layoutSets = [Open, River, Rocks, Table, Flood, Camp, Ablaze];
        pool.sd_GameBoardSize =
            [.. layoutSets.SelectMany(layouts => layouts.Small.Concat(layouts.Medium).Concat(layouts.Large)).Select(layout => layout.ToRecord())];
        pool.sd_Stage =
        [
            .. Fields.Select(field => CreateStage(field.Id, field.Name, field.Weather, field.Layouts, field.Picture, offered: 1)),
            .. StoryFields.Select(field => CreateStage(field.Id, field.Name, field.Weather, field.Layouts, field.Picture, offered: 0)),
            CreateStage(SandTable, "Sand Table", WeatherTypes.Clear, Table, picture: 1, offered: 0),
            // Used instead of the others if the player prefers a calm picture.
            CreateStage(111010, "Plain ground", WeatherTypes.Clear, Open, picture: 1, offered: 0),
            CreateStage(111020, "Plain ground in snow", WeatherTypes.Snow, Open, picture: 7, offered: 0),
        ];
    }

    static Stage CreateStage(int id, string name, int weather, LayoutSet layouts, int picture, int offered) => new()
    {
        ID = id, name = name, weather = weather, soundname = WeatherTypes.GetSounds(weather), version = 1,
        gra_id = picture, asset_name = $"stage_{picture}", title_image = $"image_stage_{picture}", cutscene = "stage-opening", tile = ["cell", "cell-dark"],
        cpu_stage = offered, room_stage = offered, rank_stage = offered, free_stage = offered,
        board54 = GetIds(layouts.Small), board75 = GetIds(layouts.Medium), board76 = GetIds(layouts.Large),
    };

    static int[] GetIds(Layout[] layouts) => [.. layouts.Select(layout => layout.Id)];

    /// <summary>Boards of 4, 5 and 6 rows.</summary>
    sealed record LayoutSet(Layout[] Small, Layout[] Medium, Layout[] Large);

    sealed record Layout(int Id, params string[] Rows)
    {
        public bool HasNoBonusPoints { get; init; }

        public GameBoardSize ToRecord() => new()
        {
            ID = Id, size_x = Rows[0].Length, size_y = Rows.Length,
            leader = new() { x = Find('L').X, y = Find('L').Y }, sub = Find('S') is { Y: >= 0 } sub ? [new() { x = sub.X, y = sub.Y }] : [],
            obj = [.. Rows.SelectMany(row => row).Select(mark => ToGround(mark).Number)],
            // An extra point for a unit in the opponent's home row, which hardly anybody holds, and on large fields in the one before it.
            pp = [.. Rows.Select((_, row) => HasNoBonusPoints ? 0 : row == 0 || row == 1 && Rows.Length == 6 ? 1 : 0)],
        };

        static Ground ToGround(char mark) => mark switch
        {
            'w' => Words.Marsh,
            'f' => Words.Fire,
            '#' => Words.Rock,
            'T' => Words.Tent,
            '.' or 'L' or 'S' => Words.Plain,
            _ => throw new InvalidDataException($"A board has the letter {mark}, which stands for no ground: give {nameof(ToGround)} a line for it."),
        };

        (int X, int Y) Find(char mark)
        {
            var y = Array.FindIndex(Rows, row => row.Contains(mark));
            return (y < 0 ? y : Rows[y].IndexOf(mark), y);
        }
    }
}
