namespace Morvesk;

/// <summary>Plays the banners of the battle. The final ones stay until they are removed.</summary>
sealed class BattleAEManager : BattleComponent, IBattleAEManager
{
    /// <summary>Space around a balloon's text, and its minimum size.</summary>
    const float Padding = 76, MinWidth = 190, MinHeight = 120;

    /// <summary>Seconds to wait for a picture. After that, the battle would seem to hang.</summary>
    const float LoadTimeout = 2;

    /// <summary>Each banner is created when first needed: their backgrounds are large, and most battles use only one.</summary>
    readonly Dictionary<string, BattleBanner?> banners = [];

    public BattleAEManager(Node node) : base(node)
    {
        Stage.Register<IBattleAEManager>(this);
        Stage.Register(this);
    }

    public async Task PlayAE(string name)
    {
        if (Find(name) is not { } banner)
            return;
        await Within(LoadTimeout, Run(() => Until(() => !Stage.Assets.IsLoading)));
        banner.Player.Reset();
        banner.Player.Node.Show();
        banner.Player.Play();
        await Until(() => banner.Player.IsGone || !banner.Player.CheckPlay());
    }

    public void SetText(string name, int slot, string text) => Find(name)?.Texts.GetValueOrDefault(slot)?.Value = text;

    public void SetCutin(string name, int slot, UnitParams unit) =>
        Find(name)?.Cutins.GetValueOrDefault(slot)?.Show(unit.GetCardData(), facesRight: true);

    public void FitImageToText(string name, int slot)
    {
        if (Find(name) is not { } banner || !banner.Images.TryGetValue(slot, out var image) || !banner.Texts.TryGetValue(slot, out var text))
            return;
        image.Node.Active = text.Value.Length > 0;
        var room = text.Node.Size.X;
        image.Node.Size = new(
            Math.Max(MinWidth, Math.Min(text.PreferredWidth, room) + Padding), Math.Max(MinHeight, text.GetPreferredHeight(room) + Padding * 0.7f));
    }

    public void ActiveAE(string name, bool on)
    {
        if (on)
            Find(name)?.Player.Node.Active = true;
        else if (banners.Remove(name, out var banner))
            banner?.Player.Node.Destroy();
    }

    BattleBanner? Find(string name)
    {
        if (!banners.TryGetValue(name, out var banner))
            banners[name] = banner = Banners.Build(name, Node);
        return banner;
    }
}
