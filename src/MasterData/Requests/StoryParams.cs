using Lib;

namespace Morvesk;

public sealed class UserStory : BaseParam
{
    public int type;
}

public sealed class ProceedStory : BaseParam
{
    public int story_id; // SingleStage id
    public int exec_type; // 0 starts a stage, 1 continues it
}

public sealed class AdventureParam : BaseParam
{
    public string adventure_id = "";
}
