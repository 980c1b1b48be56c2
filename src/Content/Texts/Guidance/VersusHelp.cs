namespace Morvesk.Content.Texts.Guidance;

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
            new("Boards", "Ranking, under Other, shows who has the most points. Ranked battles put you on your tier's board, most battles on the month's."),
            new("A new month", "At 5:00 on the first day of each month, all battle points on the boards go back to zero. You can still see last month's.")),
        new("When the connection breaks",
            new("Your own", $"The game tries to reconnect for {BattleTimes.Absence} seconds, in a room battle for {BattleTimes.RoomBattleAbsence}. Then the battle counts as lost."),
            new("Your opponent's", "Your clock stops, and when the countdown ends, you have won."),
            new("Leaving", "If you close the game or go to the title, you lose. Your next login tells you so."),
            new("Nobody is left", "If both players stay away, or the server stops, the battle does not count.")),
        new("Playing with friends",
            new("On one machine", "Close the game, and open three terminals in its folder: one for ./serve, one for ./play, and one for the line that ./serve prints."),
            new("In one house", "Close the game, and type ./serve, then ./play in a second terminal. Your friend types the line that ./serve has printed, in their own game's folder."),
            new("Over the internet",
                "Let your router forward port 5443 to your machine. Then name the host where others can reach you: ./serve --urls https://HOST:5443"),
            new("Invitations", "Open a room and send the invitation: its line leads your friend to your server and into the room.")),
        new("Good manners",
            new("Lines", "Tap your leader's face to say something. You can switch off what opponents say in the settings."),
            new("Friends", "Add players you liked meeting. Your friends are under Other.")));
}
