namespace Morvesk;

/// <summary>A row with another player. A tap opens their details.</summary>
sealed class FriendItem : ScrollItemBase
{
    const float Width = 608, Height = 110, RowHeight = 116;

    readonly Node button;
    readonly Text nameText;
    readonly Text loginText;
    readonly Text battleTypeText;
    readonly Image emblemImage;
    readonly Image titleImage;
    readonly Image rankImage;
    readonly Func<int, FollowParams> getEntry;
    FollowParams? shown;

    /// <param name="show">Called with the player who was tapped.</param>
    public FriendItem(Node list, Func<int, FollowParams> getEntry, Action<FollowParams> show) : base(list.Box(Width, RowHeight, "Friend"))
    {
        this.getEntry = getEntry;
        button = Node.Box(Width, Height, "Button");
        _ = new HitArea(button);
        _ = new Button(button) { PressedLook = new() { Scale = 0.98f } };
        button.OnTap(() => show(shown!));
        var row = button.Panel("row-dark", Ground.Kind.Lacquer);
        emblemImage = row.Picture(92, 92).At(Anchor.Left, 14, 2);
        nameText = row.Label("", 29).AsPlainText().FitWidth(256).At(Anchor.TopLeft, 122, -14);
        titleImage = row.Picture(256, 47).At(Anchor.BottomLeft, 116, 12);
        rankImage = row.Picture(88, 88).At(Anchor.Left, 382, 2);
        loginText = row.Label("", 22).FitWidth(118).At(Anchor.Right, -16, 2);
        battleTypeText = row.Label("", 20).FitWidth(118).At(Anchor.Right, -16, -16);
    }

    public override async Task AwakeItem(int num)
    {
        var other = shown = getEntry(num);
        var isFollow = other.type < 0;
        button.Name = $"{(isFollow ? "Button_F_" : "Button_H_")}{num}";
        nameText.Value = other.name;
        loginText.Value = isFollow ? FormatLastLogin(TimeUtil.GetCurrentTime() - other.time) : TimeUtil.DayFormat(TimeUtil.Unix2DateTime(other.time));
        loginText.Node.Position = loginText.Node.Position with { Y = isFollow ? 2 : 18 };
        battleTypeText.Value = (BattleKind)other.type switch
        {
            BattleKind.FREE_MATCHI => GetHomeText("MATCH_TYPE_FREE"),
            BattleKind.RANK_MATCHI => GetHomeText("MATCH_TYPE_RANK"),
            BattleKind.ROOM_MATCHI => GetHomeText("MATCH_TYPE_ROOM"),
            _ => "",
        };
        await All<bool>(emblemImage.SetEmblemAsync(other.emblem), titleImage.SetTitleAsync(other.title), rankImage.SetRankIconAsync(other.rank));
    }

    string FormatLastLogin(int seconds)
    {
        const int minute = 60, hour = 60 * minute, day = 24 * hour;
        return seconds switch
        {
            <= 59 * minute => GetHomeText("FRIEND_LOGINTIME_M", CountUnits(minute)),
            <= 23 * hour => GetHomeText("FRIEND_LOGINTIME_H", CountUnits(hour)),
            _ => GetHomeText("FRIEND_LOGINTIME_D", CountUnits(day)),
        };

        int CountUnits(int unit) => (Math.Max(0, seconds) + unit - 1) / unit;
    }
}
