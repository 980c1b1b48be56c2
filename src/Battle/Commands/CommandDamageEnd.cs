namespace Morvesk;

sealed class CommandDamageEnd(Node node) : BattleCommandBase(node)
{
    public override async Task LogCoroutineCommand()
    {
        if (BattleData.battleScene)
            await BattleManager.PlayBattle(BattleData);
        CameraUtil.ResetCamera();
        BattleData.ResetBattleScene();
        await Seconds(0.034f);
    }
}
