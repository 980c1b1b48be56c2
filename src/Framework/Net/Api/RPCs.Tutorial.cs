using Lib;

namespace Morvesk;

public sealed partial class RPCs
{
    /// <summary>Says that a step of the tutorial is done. The server names the next one.</summary>
    public Routine NextTutorial(int compstep) => Call("Tutorial/next", new BaseParam { tstep = compstep }, RPCPc.OnUpdatePC);

    /// <summary>Says that the player has read a page of tips, so that it comes no more. If that fails he only sees it once again.</summary>
    public Routine<bool> ReadTips(int readid) => Stage.RPCClient.RequestQuietly("Tutorial/makeTipsRead", new TutorialTipsParam { tips_id = readid });

    public sealed class TutorialTipsParam : BaseParam
    {
        public int tips_id;
    }
}
