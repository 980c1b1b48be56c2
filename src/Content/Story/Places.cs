using staticdata;

namespace Morvesk.Content.Story;

/// <summary>Where the stories happen, by longitude and latitude. A new place may go anywhere in the list.</summary>
static class Places
{
    // The land is drawn around 113° east and 35° north, in hundredths of a unit per degree.
    const float CentreLongitude = 113, CentreLatitude = 35, LongitudeScale = 123, LatitudeScale = 143;

    /// <summary>Signs are a unit wide, with a name below each. Any closer, those of one night would cover one another.</summary>
    public const int SignWidth = 100, SignHeight = 150;

    public static readonly StoryAreaMap[] All =
    [
        .. new (string Name, float Longitude, float Latitude)[]
        {
            // The fall of Qin, and the war for what was left
            ("Wu", 120.6f, 31.3f),
            ("Dingtao", 115.6f, 35.1f),
            ("Julu", 115.0f, 37.2f),
            ("Hong Gate", 109.5f, 34.4f),
            ("Xianyang", 108.3f, 35.1f),
            ("Pengcheng", 117.15f, 34.6f),
            ("Gaixia", 117.8f, 33.4f),
            ("Wujiang", 118.4f, 31.9f),
            ("Mangdang", 116.3f, 34.1f),
            ("Chencang", 107.3f, 34.4f),
            ("Hanzhong", 107.0f, 33.1f),
            ("Guangwu", 113.4f, 34.9f),

            // The first empire
            ("Handan", 113.8f, 36.5f),
            ("Daliang", 115.2f, 34.3f),
            ("Bolangsha", 113.2f, 34.7f),
            ("Shaqiu", 115.5f, 37.2f),
            ("Pingyu", 114.6f, 33.0f),
            ("Qinan", 116.6f, 33.5f),
            ("Pinyang", 109.8f, 35.7f),

            // The three kingdoms
            ("Luoyang", 112.5f, 34.7f),
            ("Xuchang", 113.9f, 33.6f),
            ("Wancheng", 112.5f, 33.0f),
            ("Guandu", 114.0f, 34.7f),
            ("Red Cliffs", 113.6f, 29.9f),
            ("Huarong", 112.1f, 30.3f),
            ("Longzhong", 112.1f, 32.0f),
            ("Baidi", 109.6f, 31.0f),
            ("Lu River", 102.9f, 28.0f),
            ("Xicheng", 105.6f, 34.1f),
            ("Wuzhang", 107.6f, 34.1f),
            ("Xincheng", 110.4f, 32.2f),
        }.Select((place, index) => new StoryAreaMap
        {
            ID = index + 1, symbol_name = place.Name,
            icon_posx = (int)MathF.Round((place.Longitude - CentreLongitude) * LongitudeScale),
            icon_posy = (int)MathF.Round((place.Latitude - CentreLatitude) * LatitudeScale),
        }),
    ];

    public static bool Overlap(StoryAreaMap one, StoryAreaMap other) =>
        one != other && Math.Abs(one.icon_posx - other.icon_posx) < SignWidth && Math.Abs(one.icon_posy - other.icon_posy) < SignHeight;
}
