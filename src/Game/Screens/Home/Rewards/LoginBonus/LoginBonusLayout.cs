using LoginBonus = staticdata.LoginBonus;

namespace Morvesk;

/// <summary>A sheet with a cell for each day: four in a row for a week, otherwise five. Past days have a seal.</summary>
public sealed class LoginBonusLayout : GameComponent
{
    const int NormalRows = 2;
    const float Width = 624, CellWidth = 114, CellHeight = 143, FrameHeight = 60;

    readonly LoginBonus loginBonusData;
    readonly int currentDay;
    readonly Node[] dayCells;

    /// <param name="currentDay">The current day, counted from 1; 0 on a sheet that begins tomorrow.</param>
    /// <param name="counttomorrow">Tomorrow's day; 0 if it is not on this sheet.</param>
    public LoginBonusLayout(Node parent, LoginBonus data, int currentDay, int counttomorrow) : base(new("Sheet", parent))
    {
        (loginBonusData, this.currentDay) = (data, currentDay);
        var count = data.item_id.Length - 1;
        var columns = count <= 8 ? 4 : 5;
        var rows = (count + columns - 1) / columns;
        Node.Size = new(Width, rows * CellHeight + FrameHeight);
        // Longer sheets are scaled down.
        Node.Scale = new(Math.Min(1, (NormalRows * CellHeight + FrameHeight) / Node.Size.Y));
        var sheet = Node.Panel("panel-parchment", Ground.Kind.Parchment);
        dayCells =
        [
            .. Enumerable.Range(0, count).Select(day =>
                sheet.Box(106, 134, $"Day_{day + 1}").At(Anchor.Top, GetColumnOffset(day, columns, count) * CellWidth, -26 - day / columns * CellHeight)),
        ];
        cursortommorow = counttomorrow > currentDay ? new(dayCells[counttomorrow - 1].Picture("cursor", 124, 152).Node) : null;
        cursortommorow?.canvasgroup.Opacity = 0;
    }

    /// <summary>Frames tomorrow's cell.</summary>
    public PartsCommon? cursortommorow { get; }

    /// <summary>Throws on a sheet that begins tomorrow.</summary>
    public Node TodayCell => dayCells[currentDay - 1];

    public Task Initialize() => All(dayCells.Select((cell, index) => FillCell(cell, index + 1)));

    /// <summary>Distance from the middle, in cell widths. A week's last row is centred; longer sheets look like calendars.</summary>
    static float GetColumnOffset(int day, int columns, int count) =>
        day % columns - ((columns == 4 && day >= columns ? count - columns : columns) - 1) / 2f;

    Task FillCell(Node cell, int day)
    {
        var (isPast, isToday) = (day < currentDay, day == currentDay);
        cell.Picture(isPast ? "day-taken" : isToday ? "day-today" : "day", 106, 134).Node.MoveToBack();
        var icon = cell.Picture(isPast ? 50 : 62, isPast ? 50 : 62).At(0, 4);
        var number = cell.Label($"{loginBonusData.item_num[day]}", 26).At(Anchor.Bottom, 0, 8);
        var label = cell.Label($"{day}", 21).At(Anchor.TopLeft, 11, -6);
        label.Tint = Colours.Vermilion;
        if (isToday)
            foreach (var text in (Text[])[number, label])
                (text.Tint, text.Outline) = (Colours.Bone, new(Colours.Ink, 3));
        if (isPast)
            cell.Picture("seal-received", 72, 79).At(0, 4).Node.Angle = day * 7 % 12 - 6;
        return Data.Item.SetItemIcon(loginBonusData.item_type[day], icon);
    }
}
