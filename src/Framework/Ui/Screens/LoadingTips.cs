using staticdata;

namespace Morvesk;

/// <summary>Advice during loading, from the first home screen until the title.</summary>
sealed class LoadingTips : GameComponent
{
    readonly Image picture;
    readonly Text title;
    readonly Text message;
    bool isOn;
    bool isFirst = true;

    public LoadingTips(Node parent) : base(new("LoadingTips", parent) { Size = new(560, 560) })
    {
        var sheet = Node.Parchment().Column(gap: 14);
        picture = sheet.Picture(468, 288);
        title = sheet.Heading();
        message = sheet.Paragraph(width: 460);
        Hide();
    }

    /// <summary>Some screens turn the tips on or off for all later changes.</summary>
    public void UpdateEnabled(string next) => isOn = next switch
    {
        SceneName.SceneBoot or SceneName.SceneTitle or SceneName.SceneLoading => false,
        SceneName.SceneHome or SceneName.SceneURLMatching => true,
        _ => isOn,
    };

    public void Hide() => Node.Hide();

    public async Task Show()
    {
        if (!isOn)
            return;
        if (Choose() is not { } tip || !await picture.Load(tip.AssetBundle(), tip.Asset()))
        {
            // Without a picture the tips stay off until the next home screen.
            isOn = false;
            return;
        }
        (title.Value, message.Value) = (tip.name, tip.message);
        Node.Show();
    }

    Tips? Choose()
    {
        var tip = isFirst ? Data.Tips.GetLoading1stTips() : Data.Tips.GetRandomLoadingTips();
        isFirst = false;
        return tip;
    }
}
