using Lib;

namespace Morvesk;

public sealed partial class RPCs
{
    /// <summary>Reports a step of the tutorial as done. The server names the next one.</summary>
    public Routine NextTutorial(int compstep) => Call("Tutorial/next", new BaseParam { tstep = compstep }, RPCPc.OnUpdatePC);

    /// <summary>Reports a page of tips as read, so that it no longer appears. If that fails, it just appears once more.</summary>
    public Routine<bool> ReadTips(int readid) => Stage.RPCClient.RequestSilently("Tutorial/makeTipsRead", new TutorialTipsParam { tips_id = readid });
}
