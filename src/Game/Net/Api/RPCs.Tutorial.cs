using Lib;

namespace Morvesk;

public sealed partial class RPCs
{
    /// <summary>Says that a step of the tutorial is done. The server names the next one.</summary>
    public Routine NextTutorial(int compstep) => Call("Tutorial/next", new BaseParam { tstep = compstep }, RPCPc.OnUpdatePC);

    /// <summary>Says that the player has read a page of tips, so that it comes no more.</summary>
    public Routine ReadTips(int readid) => Call("Tutorial/makeTipsRead", new TutorialTipsParam { tips_id = readid });

    public sealed class TutorialTipsParam : BaseParam
    {
        public int tips_id;
    }
}
