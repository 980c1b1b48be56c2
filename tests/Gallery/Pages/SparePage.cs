using Morvesk.Tests;

namespace Morvesk.Gallery;

/// <summary>Screens that nothing in the game leads to.</summary>
static class SparePage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.DATA.pc = new() { cp = 420 };
        stage.DATA.user_decks = [];
        stage.BattleSettings.Initialize();
        stage.BattleSettings.deckplayer = 1;
        var column = page.Column();
        Add("Decks", SceneName.SceneSelectDeck);
        Add("Deck", SceneName.SceneSelectDeckConfirm);
        Add("Text", SceneName.SceneTextViewer, new SceneTextViewer.TextViewerParams("Of war", 24, string.Join("\n\n", Enumerable.Repeat(
            "War is a matter of vital importance to the state; a matter of life and death, the road either to survival or to ruin.", 12))));

        var packs = stage.SD.sd_ShopGacha;
        var server = new ScriptedServer { Result = _ => $$"""{"shop_data":[{{string.Join(',', packs.Select(static pack => $$"""{"shop_item_id":{{pack.shop_item_id}}}"""))}}]}""" };
        stage.Register(new HttpClient(server));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        Add("Packs", SceneName.SceneShopGachaList);
        Add("Number", SceneName.SceneHomeShopPackConfirm, new SceneHomeShopPackConfirm.GachaData(packs[0].shop_item_id, 1, 1, 1, packs[0].cost_num[1],
            (_, _, number) => stage.Log.Write("bought", $"{number} packs")));

        void Add(string name, string screen, object? argument = null) =>
            column.DarkButton($"Button_{name}", name, "", () => stage.Instance<SceneManager>().AddScene(screen, argument));
    }
}
