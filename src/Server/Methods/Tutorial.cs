using Lib;

namespace Morvesk.Server;

/// <summary>Takes new players through the tutorial, step by step.</summary>
static class Tutorial
{
    const int VictoryTickets = 10;

    /// <summary>
    /// Completes a step. Repeated reports are accepted, steps that aren't due are refused. So is the step with the packs: only opening some completes
    /// it.
    /// </summary>
    public static Answer Next(Call call, BaseParam param)
    {
        var step = call.Player.TutorialId;
        if (param.tstep > step || param.tstep == step && step == TutorialStep.GACHA)
            throw new Refusal(ErrorCode.Tutorial);
        if (param.tstep == step)
            CompleteStep(call);
        return new Answer().WithPlayer(call);
    }

    public static Answer MarkAsRead(Call call, TutorialTipsParam param)
    {
        if (!call.Data.sd_DialogTips.Any(page => page.ID == param.tips_id))
            throw new Refusal(ErrorCode.Tutorial);
        call.Player.TipsRead = [.. call.Player.TipsRead.Union([param.tips_id])];
        return new Answer().WithPlayer(call);
    }

    /// <summary>Completes the step with the packs if it is due. Only for a player who has just opened some.</summary>
    public static void CompletePackStep(Call call)
    {
        if (call.Player.TutorialId == TutorialStep.GACHA)
            CompleteStep(call);
    }

    static void CompleteStep(Call call)
    {
        var step = Array.Find(call.Data.sd_TutorialProgress, row => row.ID == call.Player.TutorialId) ?? throw new Refusal(ErrorCode.Tutorial);
        if (step.ID == TutorialStep.BATTLE_3RD_STEP)
            call.Player.Presents.Add("For your first victories", ItemKind.PackTickets, ItemKind.PackTickets, VictoryTickets, call.Time);
        call.Player.TutorialId = step.next;
    }
}
