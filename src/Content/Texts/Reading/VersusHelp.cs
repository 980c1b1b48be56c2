namespace Morvesk.Content.Texts.Reading;

static class VersusHelp
{
    public static readonly HelpMenu Menu = new("Other players",
        new("Kinds of battle",
            new("Free battle", "Against the computer, with the leader, the field and the difficulty that you choose."),
            new("Player battle", "Against anybody who is looking for a battle too. Your rank is not at stake."),
            new("Ranked battle", "Against players of about your rank. Victories bring rank points, defeats may cost some."),
            new("Room battle", "Open a room and tell a friend its number, or send an invitation.")),
        new("Ranks",
            new("Moving up", "With enough rank points a series of battles begins. Win as many as it asks for, and the next rank is yours."),
            new("Masters", "At the very top, master points decide who stands where."),
            new("Boards", "Ranking, under Other, tells who has the most points. Ranked battles bring you onto the board of your tier, all battles onto that of the month."),
            new("A new month", "On the first day of a month at 5:00 all battle points on the boards begin anew. The last month can still be seen.")),
        new("When the connection breaks",
            new("Your own", "The game tries to come back. If it takes too long, the battle counts as lost."),
            new("Your opponent's", "A countdown starts. When it ends, you have won.")),
        new("Good manners",
            new("Lines", "Tap your leader to say something. You can switch off what opponents say in the settings."),
            new("Friends", "Add players whom you liked to meet. You find them under Other.")));
}
