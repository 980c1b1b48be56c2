using Morvesk.Arena.Narration;
using Morvesk.Content.Data;
using QaGameAI;

namespace Morvesk.Arena.Commands;

/// <summary>Describes one battle so that a person can follow it.</summary>
static class ShowCommand
{
    public static int Run(Arguments arguments)
    {
        var matchFactory = new MatchFactory(GameData.Build(), arguments.Seed);
        var match = matchFactory.CreateMatch(0, arguments.Names);
        Storyteller storyteller = null!;
        var play = new SelfPlay(matchFactory, match.StartData, _ => storyteller.WriteNewEvents());
        storyteller = new(play.Battle, Console.Out);
        storyteller.WriteIntroduction();
        play.Run();
        return 0;
    }
}
