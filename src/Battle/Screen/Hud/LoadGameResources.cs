using staticdata;

namespace Morvesk;

/// <summary>Loads small pictures before they are needed, and keeps them for the whole battle, so that they appear at once.</summary>
sealed class LoadGameResources : BattlePart, ILoadGameResources
{
    readonly HashSet<string> requested = [];

    public LoadGameResources(Node node) : base(node)
    {
        Stage.Register<ILoadGameResources>(this);
        Stage.Register(this);
    }

    public Task LoadStateIcon(AbilityContents state) => Load(state.AssetBundleStateIcon(), state.icon);

    /// <summary>Loads the icons of all formations that the cards of this battle can call.</summary>
    public Task LoadFormationIcons() => All(
        GameManager.game.data.allCards.SelectMany(card => card.formations).Select(formation => formation.sdata).Distinct()
            .Select(formation => Load(formation.AssetBundle(), formation.AssetIcon())));

    async Task Load(string bundle, string name)
    {
        if (name.Length > 0 && requested.Add(name))
            await this.Run(() => Stage.Assets.Load<Sprite>(bundle, name));
    }
}
