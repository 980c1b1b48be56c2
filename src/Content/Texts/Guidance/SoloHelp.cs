namespace Morvesk.Content.Texts.Guidance;

static class SoloHelp
{
    public static readonly HelpMenu Menu = new("Playing alone",
        new("Stories",
            new("A night", "Each story tells how one leader saw the wars, in scenes and battles on a map. Hear one to the end, and you may hear the next."),
            new("Battles", "You fight with a deck led by the story's leader. The sentence above the map gives the battle's own rule. You can try again as often as you like."),
            new("Golden words", "Touch a golden word, and it explains itself.")),
        new("Puzzles",
            new("One turn", "Bring down the enemy leader before your turn ends. All that you need is on the board or in your hand, and the name is a hint."),
            new("One way", "There is exactly one way, and it never needs luck. Look at whatever seems useless."),
            new("Rewards", "You have as much time and as many tries as you like. Each puzzle brings a present the first time you solve it.")));
}
