using staticdata;

namespace Morvesk;

/// <summary>The names of lands and rivers, hidden close up, where there are enough others.</summary>
sealed class StoryAreaName
{
    readonly List<Name> names;

    public StoryAreaName(StoryMapContorller land, IEnumerable<StoryMap> places) => names = [.. places.Select(place => new Name(land, place))];

    public void Fade(float opacity) => names.ForEach(name => name.Fade(opacity));

    sealed class Name : OnTheLand
    {
        readonly Group look;

        public Name(StoryMapContorller land, StoryMap place) : base(land, $"Land_{place.ID}", DataStory.GetAreaNamePos(place))
        {
            look = new(Node) { Opacity = 0 };
            var words = Node.Label(place.gra_id, 46);
            (words.Tint, words.Outline) = (Colours.LacquerRed, new(Colours.Bone, 3));
        }

        public void Fade(float opacity) => look.Fade(opacity, 0.3f);
    }
}
