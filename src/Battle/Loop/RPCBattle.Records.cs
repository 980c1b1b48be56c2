using Lib;
using QaGameLib.BattleCore;

namespace Morvesk;

partial class RPCBattle
{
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
