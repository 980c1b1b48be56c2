using Morvesk.Arena.Telling;
using Morvesk.Content.Data;
using QaGameAI;

namespace Morvesk.Arena.Commands;

/// <summary>Describes one battle so that a person can follow it.</summary>
static class ShowCommand
{
    public static int Run(Arguments arguments)
    {
        var matchmaker = new Matchmaker(GameData.Build(), arguments.Seed);
        var match = matchmaker.Pair(0, arguments.Names);
        Storyteller teller = null!;
        var play = new SelfPlay(matchmaker, match.Start, _ => teller.TellNews());
        teller = new(play.Battle, Console.Out);
        teller.Introduce();
        play.Finish();
        return 0;
    }
}
