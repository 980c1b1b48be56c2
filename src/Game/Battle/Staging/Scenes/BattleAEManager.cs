namespace Morvesk;

/// <summary>Plays the banners of the battle. Those of its end stay until they are put away.</summary>
sealed class BattleAEManager : BattleComponent, IBattleAEManager
{
    /// <summary>Around the words of a balloon.</summary>
    const float Edge = 76, Narrowest = 190;

    readonly Dictionary<string, BattleBanner> banners;

    public BattleAEManager(Node node) : base(node)
    {
        Stage.Put<IBattleAEManager>(this);
        Stage.Put(this);
        banners = Banners.Build(node);
    }

    public async Task PlayAE(string name)
    {
        if (!banners.TryGetValue(name, out var banner))
            return;
        banner.Player.Reset();
        banner.Player.Node.Show();
        banner.Player.Play();
        await Until(() => !banner.Player.CheckPlay());
    }

    public void SetText(string name, int slot, string text) => banners.GetValueOrDefault(name)?.Texts.GetValueOrDefault(slot)?.Value = text;

    public void SetCutin(string name, int slot, UnitParams unit) =>
        banners.GetValueOrDefault(name)?.Cutins.GetValueOrDefault(slot)?.Show(unit.GetCardData(), right: true);

    public void FitImage(string name, int slot)
    {
        if (!banners.TryGetValue(name, out var banner) || !banner.Images.TryGetValue(slot, out var image) || !banner.Texts.TryGetValue(slot, out var text))
            return;
        image.Node.Active = text.Value.Length > 0;
        var (words, room) = (text.Measure(text.Value), text.Node.Size.X);
        image.Node.Size = image.Node.Size with { X = Math.Max(Narrowest, Math.Min(words.X, room) + Edge) };
    }

    public void ActiveAE(string name, bool on)
    {
        if (!banners.TryGetValue(name, out var banner))
            return;
        banner.Player.Node.Active = on;
        if (!on)
        {
            foreach (var cutin in banner.Cutins.Values)
                cutin.Leave();
        }
    }
}
