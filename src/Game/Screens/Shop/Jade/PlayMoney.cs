namespace Morvesk;

/// <summary>The line that stands on every page on which something seems to be paid.</summary>
static class PlayMoney
{
    public const float Height = 64;

    public static void PlayMoneyLine(this Node place)
    {
        var line = place.Covered("panel-red", Ground.Kind.Lacquer).Row(10);
        line.Position = new(0, 4); // the board's shadow lies below it
        line.Heading("Play money. It costs you nothing.").Size = 20;
    }
}
