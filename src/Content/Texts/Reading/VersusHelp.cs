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
            new("Moving up", "With enough rank points the next rank is yours. Before a new tier a series of battles begins: win as many as it asks for."),
            new("Masters", "At the very top, master points decide who stands where."),
            new("Boards", "Ranking, under Other, tells who has the most points. Ranked battles bring you onto the board of your tier, most battles onto that of the month."),
            new("A new month", "On the first day of a month at 5:00 all battle points on the boards begin anew. The last month can still be seen.")),
        new("When the connection breaks",
            new("Your own", "The game tries to come back for 90 seconds, in a room battle for 3. Then the battle counts as lost."),
            new("Your opponent's", "Your clock stands, and when the countdown ends, you have won."),
            new("Who leaves", "Whoever closes the game or goes to the title has lost, and reads so at the next login."),
            new("Nobody is left", "If both players stay away, or the server stops, the battle does not count.")),
        new("Playing with friends",
            new("On one machine", "Close the game, and open three terminals in its folder: one for ./serve, one for ./play, and one for the line that ./serve prints."),
            new("In one house", "Close the game, and type ./serve, then ./play in a second terminal. Your friend types the line that ./serve has printed, in the folder of his own game."),
            new("Over the internet",
                "Let your router forward port 5443 to your machine. Then name the host by which others know you: ./serve --urls https://HOST:5443"),
            new("Invitations", "Open a room and send the invitation: its line leads your friend to your server and into the room.")),
        new("Good manners",
            new("Lines", "Tap your leader's face to say something. You can switch off what opponents say in the settings."),
            new("Friends", "Add players whom you liked to meet. You find them under Other.")));
}
