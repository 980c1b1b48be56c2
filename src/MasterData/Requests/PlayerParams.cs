using Lib;

namespace Morvesk;

public sealed class HomeIndexParam : BaseParam
{
    public int login_bonus_flag; // 1 to claim today's
}

public sealed class InfoParam : BaseParam
{
    public int info_id;
}

public sealed class TutorialTipsParam : BaseParam
{
    public int tips_id;
}

public sealed class PlayerNameParam : BaseParam
{
    public string name = "";
}

public sealed class EmblemParam : BaseParam
{
    public int emblem;
}

public sealed class TitleParam : BaseParam
{
    public int title;
}

public sealed class OtherUID : BaseParam
{
    public string other_uid = "";
}

public sealed class FollowUID : BaseParam
{
    public string target_uid = "";
}

public sealed class RankingInfo : BaseParam
{
    public int genre; // RankingKind
    public int around; // 1 from the top, 2 around the player
    public int season; // 1 = current, 2 = previous
    public int general_id; // Card id of a leader
}

public sealed class PresentReceipt : BaseParam
{
    public int[] present_ids = [];
}

public sealed class MissionReceipt : BaseParam
{
    public int[] mission_ids = [];
}
