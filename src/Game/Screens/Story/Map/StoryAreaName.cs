using staticdata;

namespace Morvesk;

/// <summary>The names of lands and rivers, hidden close up, where there are enough others.</summary>
sealed class StoryAreaName
{
    readonly List<Name> names;

    public StoryAreaName(StoryMapContorller map, IEnumerable<StoryMap> regions) => names = [.. regions.Select(region => new Name(map, region))];

    public void FadeAll(float opacity) => names.ForEach(name => name.Fade(opacity));

    sealed class Name : MapObject
    {
        readonly Group group;

        public Name(StoryMapContorller map, StoryMap region) : base(map, $"Land_{region.ID}", DataStory.GetAreaNamePos(region))
        {
            group = new(Node) { Opacity = 0 };
            var label = Node.Label(region.gra_id, 46);
            (label.Tint, label.Outline) = (Colours.LacquerRed, new(Colours.Bone, 3));
        }

        public void Fade(float opacity) => group.Fade(opacity, 0.3f);
    }
}
