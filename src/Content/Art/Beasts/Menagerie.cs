using Morvesk.Content.Art.Puppets;

namespace Morvesk.Content.Art.Beasts;

/// <summary>The four beasts of the sky as jointed figures, about 500 wide around the origin, facing right.</summary>
public static class Menagerie
{
    public static IEnumerable<string> Names => ["beast-dragon", "beast-bird", "beast-tiger", "beast-tortoise"];

    public static Puppet? Find(string name) => name switch
    {
        "beast-dragon" => Dragon.Build(),
        "beast-bird" => Bird.Build(),
        "beast-tiger" => Tiger.Build(),
        "beast-tortoise" => Tortoise.Build(),
        _ => null,
    };
}
