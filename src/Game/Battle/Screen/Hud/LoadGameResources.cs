using staticdata;

namespace Morvesk;

sealed class LoadGameResources : BattlePart, ILoadGameResources
{
    public LoadGameResources(Node node) : base(node)
    {
        Stage.Put<ILoadGameResources>(this);
        Stage.Put(this);
    }

    public Task LoadStateIcon(AbilityContents state) => Task.CompletedTask;
}
