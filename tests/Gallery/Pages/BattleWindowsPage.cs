using RoomRx;

namespace Morvesk.Gallery;

/// <summary>What lies over a battle that the computer plays unseen: its log, the lost connection, the wait for a slow opponent.</summary>
static class BattleWindowsPage
{
    public static void Build(Node page)
    {
        var stage = page.Stage;
        var start = PracticeBattles.Create(3);
        stage.DATA.common = new() { uid = start.uid };
        stage.DATA.pc = new() { tutorial_id = int.MaxValue };
        stage.BattleSettings.battle_type = BattleKind.FREE;
        stage.BattleSettings.Solo();
        stage.Instance<RoomServiceManager>().offlineMode();
        BattleStub.RegisterAll(stage, takesTime: true);

        var choices = page.Bottom(70).Row();
        var log = new BattleLogTableViewController(page);
        var waiting = new WaitMariganView(page);
        var disconnectView = new DisconnectView(page);
        Add("Log", log.ShowOrHide);
        Add("Connection", () => page.Run(ShowConnectionLoss));
        Add("Waiting", () => page.Run(ShowWaiting));

        page.Run(async () =>
        {
            var run = new BattleRun(page, start);
            _ = new AutomaticPlayer(page);
            await run.Load();
            log.Initialize();
            run.Begin();
            await run.Play();
        });

        void Add(string name, Action open) => choices.FlatButton($"Button_{name}", name, "", open, width: 190);

        async Task ShowConnectionLoss()
        {
            disconnectView.Show("Your connection is lost.");
            for (var left = 3; left > 0; left--)
            {
                disconnectView.SetTime($"{left} s left");
                await Platform.Wait.Seconds(1);
            }
            disconnectView.Hide();
        }

        async Task ShowWaiting()
        {
            waiting.UpdateWaitMarigan(true);
            await Platform.Wait.Seconds(3);
            waiting.UpdateWaitMarigan(false);
        }
    }
}
