using Lib;

namespace Morvesk;

public sealed class Matching : BaseParam
{
    public MatchKind battle_type;
    public string matcing_pass = ""; // room number; empty for a new room
}

public sealed class BattleStartParam : BaseParam
{
    public string room_name = "";
    public int use_default; // 1 = the game provides the deck
}

public sealed class SingleParam : BaseParam
{
    public BattleKind battle_type;
    public int deck_no;
    public int enemy_deck_no; // EnemyDeck id
    public int board_type;
    public int stage_id;
    public int use_default;
    public int difficulty; // how well the computer plays, from 1 to 3; 0 = the deck's default
}

public sealed class StoryParam : BaseParam
{
    public int deck_no;
    public int battle_id; // SingleStage id
    public int use_default;
}

public sealed class TsumeParam : BaseParam
{
    public int tsumesyogi_id; // setting_id of TsumeSyogi
}
