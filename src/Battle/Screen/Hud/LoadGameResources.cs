using staticdata;

namespace Morvesk;

/// <summary>Brings small pictures before they are needed. They stay for the whole battle, so whoever shows them has them at once.</summary>
sealed class LoadGameResources : BattlePart, ILoadGameResources
{
    readonly HashSet<string> known = [];

    public LoadGameResources(Node node) : base(node)
    {
        Stage.Put<ILoadGameResources>(this);
        Stage.Put(this);
    }

    public Task LoadStateIcon(AbilityContents state) => Load(state.AssetBundleStateIcon(), state.icon);

    /// <summary>The signs of all formations that the cards of this battle can call.</summary>
    public Task LoadFormation() => All(
        GameManager.game.data.allCards.SelectMany(card => card.formations).Select(formation => formation.sdata).Distinct()
            .Select(formation => Load(formation.AssetBundle(), formation.AssetIcon())));

    async Task Load(string bundle, string name)
    {
        if (name.Length > 0 && known.Add(name))
            await this.Run(() => Stage.Assets.Load<Sprite>(bundle, name));
    }
}
