using QaGameLib.BattleCore;

namespace Morvesk.Gallery;

/// <summary>Cut-scenes and banners of a battle, each by its button.</summary>
static class CutscenesPage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        BattleStub.RegisterAll(stage);
        var game = new QaGameManager(stage.Get<IStaticDataPool>(), PracticeBattles.Create(3));
        var leaders = game.data.players.Select(player => new UnitParams(player.leader, null, new(Actor.PLAYER, 6))).ToArray();

        var choices = page.Bottom(300).Grid(190, 56, columns: 3, gap: 6);
        var effects = new Node("Shows", page);
        var scenes = new CutsceneAnimator(effects, page);
        var banners = new BattleAEManager(effects);

        Add("Opening", async () =>
        {
            foreach (var (slot, leader) in ((int, UnitParams)[])[(0, leaders[0]), (4, leaders[1])])
            {
                scenes.SetCutin(CutsceneName.Opening, slot, leader, facesRight: slot == 0);
                scenes.SetText(CutsceneName.Opening, slot == 0 ? 4 : 5, leader.GetCardData().name);
            }
            scenes.SetText(CutsceneName.Opening, 2, game.data.stage.sdata.name);
            scenes.SetText(CutsceneName.Opening, 3, "All shots do 1 less damage.");
            scenes.SetImage(CutsceneName.Opening, 8, "", "icon-fog");
            scenes.SetObjectVisible(CutsceneName.Opening, 2, false);
            _ = stage.Run(() => scenes.PlayCutscene(CutsceneName.Opening));
            await scenes.PlayOpeningCutscene(game.data.stage.sdata, static () => { });
        });
        Add("Order", () =>
        {
            var sleeve = game.data.players[Actor.PLAYER].Sleeve!;
            scenes.SetImage(CutsceneName.TurnOrder, 0, sleeve.AssetBundle(), sleeve.Asset());
            scenes.SetImage(CutsceneName.TurnOrder, 1, sleeve.AssetBundle(), sleeve.Asset());
            scenes.SetParameter(CutsceneName.TurnOrder, "Player", 1);
            return scenes.PlayCutscene(CutsceneName.TurnOrder);
        });
        Add("Turn", () => PlayTurnChange(isOwn: true, isLast: false));
        Add("Last turns", () => PlayTurnChange(isOwn: false, isLast: true));
        Add("Call", () =>
        {
            scenes.SetBattleImage(CutsceneName.FormationCall, 0, leaders[0], player: true);
            scenes.SetText(CutsceneName.FormationCall, 0, "Form up! Leave no gap!");
            return scenes.PlayCutscene(CutsceneName.FormationCall);
        });
        Add("Great card", () =>
        {
            scenes.SetCutin(CutsceneName.SummonEpic, 0, leaders[1], facesRight: true);
            return scenes.PlayCutscene(CutsceneName.SummonEpic);
        });
        Add("Victory", () => PlayEnding("94900_win"));
        Add("Defeat", () => PlayEnding("94900_lose"));
        Add("Deck out", () => banners.PlayAE("90550_deckout"));

        void Add(string name, Func<Task> play) =>
            choices.FlatButton($"Button_{name.Replace(" ", "")}", name, "", play, width: 190, height: 56);

        Task PlayTurnChange(bool isOwn, bool isLast)
        {
            scenes.SetText(CutsceneName.TurnChange, 0, "4");
            scenes.SetText(CutsceneName.TurnChange, 1, isLast ? "3" : "5");
            scenes.SetParameter(CutsceneName.TurnChange, "PlayerTurn", isOwn ? 1 : 0);
            scenes.SetParameter(CutsceneName.TurnChange, "LastTurn", isLast ? 1 : 0);
            return scenes.PlayCutscene(CutsceneName.TurnChange);
        }

        async Task PlayEnding(string name)
        {
            banners.SetText(name, 0, "Heaven itself marches with me!");
            banners.SetText(name, 1, "Zhou Yu has felled Liu Bang.");
            banners.SetCutin(name, 1, leaders[0]);
            banners.FitImageToText(name, 0);
            await banners.PlayAE(name);
            await Wait.Seconds(2);
            banners.ActiveAE(name, false);
        }
    }
}
