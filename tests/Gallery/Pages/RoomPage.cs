using System.Text.Json;
using Morvesk.Tests;
using RoomRx;

namespace Morvesk.Gallery;

/// <summary>The room of two friends: empty, with a guest, with one who is ready, and with the longest texts that can appear there.</summary>
static class RoomPage
{
    const string Uid = "1000001", GuestUid = "1000002";
    const int Guest = 2, PresetDeck = 1;

    const string Invitation = "./play --server \"192.168.1.20:5443/#3475a6f23284c5611aba4fc8fe6642fbbbe20e59ff32d4c9b03e85cac030e6f9\" invitation=48213";

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.Scenes.Define(SceneName.SceneHome, static node => new Redirect(node, "Room"));
        stage.Register(new HttpClient(new ScriptedServer { Result = static _ => $$"""{"schema":{"url":{{JsonSerializer.Serialize(Invitation)}}} }""" }));
        stage.DefineURL.GAMESERVER_URL = "http://localhost/";
        (stage.RPCClient.nativesettionid, stage.RPCClient.SSK) = (ScriptedServer.Session, ScriptedServer.Key);
        var column = page.Column(gap: 20);
        Add("Alone", null, deck: 0);
        Add("Guest", Player("Mei of Wu", message: -1), deck: 0);
        Add("Ready", Player("Mei of Wu", message: 1), deck: PresetDeck, isReady: true);
        Add("Longest", Player("Wwwwwwwwwwww", message: 7, win: 99), deck: PresetDeck, greeting: 7);

        void Add(string name, RoomPlayer? guest, int deck, int greeting = -1, bool isReady = false) =>
            column.DarkButton($"Button_{name}", name, "", () => Open(stage, guest, deck, greeting, isReady), width: 420);
    }

    static async Task Open(Stage stage, RoomPlayer? guest, int deck, int greeting, bool isReady)
    {
        stage.DATA.common!.uid = Uid;
        stage.DATA.pc = new() { name = "Liu", rank = 5, tutorial_id = int.MaxValue };
        (stage.RPCPc.GetPC().emblem.Value, stage.RPCPc.GetPC().title.Value) = (4, 10);
        stage.DATA.MatchingResponse = new() { matching_pass = "48213" };
        var (settings, rooms, client) = (stage.BattleSettings, stage.Instance<RoomServiceManager>(), new FakeRoomClient(guest));
        settings.Initialize();
        settings.Multi();
        rooms.CreateClient = () => client;
        rooms.SetRoomServiceSetting(settings.CreateRoomServiceSetting());
        await rooms.CreateRoomAsync(new() { ["o"] = Uid, ["board"] = 4, ["stage"] = settings.StageID!.Value });
        settings.deckplayer = deck == 0 ? 0 : stage.RPCDeck.GetDefaultDecksParam()[0].GetDeckID();
        (settings.roomemotion, settings.boardType) = (greeting, 4);
        stage.Instance<SceneManager>().SetScene(SceneName.SceneMultiRoom);
        if (isReady)
            _ = stage.Run(async () =>
            {
                await Until(() => !rooms.Player().IsReady && stage.Instance<SceneManager>().GetCurrentScene() is SceneMultiRoom { IsCompleteInitialize: true });
                client.Receive(new PlayerChanged(Guest, new() { ["ready"] = 1 }));
            });
    }

    static RoomPlayer Player(string name, int message, int win = 1) => new(Guest, name, new()
    {
        [RoomProperties.PlayerUid] = GuestUid, [RoomProperties.Emblem] = "17", [RoomProperties.Title] = "12", [RoomProperties.Rank] = "8", ["message"] = $"{message}", ["win"] = $"{win}",
    });
}
