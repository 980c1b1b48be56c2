using static Morvesk.ItemKind;

namespace Morvesk;

/// <summary>The player's means of payment, and whether they cover a price.</summary>
public static class CostController
{
    extension(Stage stage)
    {
        /// <summary>How much the player has of a means of payment.</summary>
        /// <param name="cost_id">Tells tickets apart.</param>
        public int GetHeldCost(int cost_type, int cost_id) => cost_type switch
        {
            Copper => stage.DATA.pc?.cp ?? 0,
            Jade => stage.DATA.details?.hasCoins ?? 0,
            PackTickets => Array.Find(stage.DATA.gacha_ticket ?? [], ticket => ticket.ticket_id == cost_id)?.ticket_num ?? 0,
            Merit => stage.RPCPc.GetCurrentEP(),
            _ => 0,
        };

        public bool CostCheck(int cost_type, int cost_id, int cost_num) => stage.GetHeldCost(cost_type, cost_id) >= cost_num;

        /// <summary>Whether a price is in jade that the player lacks. The player is then led to where jade is sold.</summary>
        public bool MpInductionCheck(int cost_type, int cost_id, int cost_num) => cost_type == Jade && !stage.CostCheck(cost_type, cost_id, cost_num);

        /// <summary>Names the means of payment on a button.</summary>
        public void SetCostText(int cost_type, Text text)
        {
            var id = cost_type switch
            {
                Copper => "MESSAGE_GACHA_SELECT_COST_5",
                Jade => "MESSAGE_GACHA_SELECT_COST_2",
                PackTickets or Merit => "MESSAGE_GACHA_SELECT_COST_6",
                _ => "",
            };
            if (id.Length > 0)
                text.Value = stage.Data.TableText.GetHomeText(id);
        }

        /// <summary>The type of things to which a means of payment belongs; 0 for an unknown one.</summary>
        public int CostId2ItemType(int cost_id) => Array.Find(stage.SD.sd_ItemCost, row => row.ID == cost_id)?.type ?? 0;
    }
}
