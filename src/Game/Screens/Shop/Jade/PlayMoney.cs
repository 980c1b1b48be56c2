namespace Morvesk;

/// <summary>A reminder on every page that seems to ask for real money.</summary>
static class PlayMoney
{
    public const float Height = 64;

    public static void AddPlayMoneyNotice(this Node parent) =>
        parent.Panel("panel-red", Ground.Kind.Lacquer).Heading("Play money. It costs you nothing.").At(0, 4).Size = 20; // the board's shadow is below it
}
