using QaGameLib.BattleCore;

namespace Morvesk.Arena;

static class BattleEndings
{
    public static string Name(int code) => code switch
    {
        ResultCode.DeckEmpty => "an empty deck",
        ResultCode.Retire => "a retreat",
        ResultCode.LeaderDead => "a fallen leader",
        ResultCode.TurnLimit => "the turn limit",
        ResultCode.NetworkWin => "a lost connection",
        ResultCode.Cheat => "cheating",
        _ => $"code {code}",
    };
}
