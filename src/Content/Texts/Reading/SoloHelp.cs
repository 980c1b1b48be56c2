namespace Morvesk.Content.Texts.Reading;

static class SoloHelp
{
    public static readonly HelpMenu Menu = new("Playing alone",
        new("Stories",
            new("A night", "Each story tells how one leader saw the wars, in scenes and battles on a map. Whoever has heard it to its end may hear the next."),
            new("Battles", "You fight with a deck of the story's leader. The sentence above the map tells the battle's own rule. You can try again as often as you like."),
            new("Golden words", "Touch a golden word, and it explains itself.")),
        new("Puzzles",
            new("One turn", "Bring down the enemy leader before your turn ends. All that you need stands on the board or lies in your hand, and the name is a hint."),
            new("One way", "There is exactly one way, and it never needs luck. Look at whatever seems to be of no use."),
            new("Rewards", "You have as much time and as many tries as you like. Whatever you solve for the first time brings a present.")));
}
