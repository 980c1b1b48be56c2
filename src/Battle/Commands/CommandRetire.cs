using QaGameLib.BattleCore;

namespace Morvesk;

sealed class CommandRetire(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        GameManager.GetLeader(actor).SetUnitStatus(UNIT_STATUS.DESTROY);
        GameManager.SetEnd(!IsMine);
        await NextFrame;
    }
}
