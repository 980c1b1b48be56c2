using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

partial class RPCBattle
{
    public sealed class Matching : BaseParam
    {
        public MatchKind battle_type;
        public string matcing_pass = "";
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
        public int enemy_deck_no;
        public int board_type;
        public int stage_id;
        public int use_default;
        public int difficulty; // the computer's skill; 0 = as its deck says
    }

    public sealed class StoryParam : BaseParam
    {
        public int deck_no;
        public int battle_id;
        public int use_default;
    }

    public sealed class TsumeParam : BaseParam
    {
        public int tsumesyogi_id;
    }

    public sealed class TurnEndParam : BaseParam
    {
        public string battleId = "";
        public ReportLog report = new();
        public QaArchive archive;
    }

    public sealed class ResultParam : BaseParam
    {
        public string battle_id = "";
        public BattleKind battle_type;
        public int general_id;
        public string outcome = "";
        public string opponent_uid = "";
        public QaMission achieve = new();
        public string[] deckhash = [];
        public int turn;
        public int resultcode;
    }
}
