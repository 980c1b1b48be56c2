namespace Morvesk.Tests;

public sealed class SceneHomeMissionTests : IDisposable
{
    const int Daily = 1, Achievement = 2, Copper = 1;

    readonly HomeGame game = new(static data => data.sd_Mission = [.. Enumerable.Range(1, 20).Select(id => new staticdata.Mission
    {
        ID = id, mission_type = id > 15 ? Daily : Achievement, description = $"Deed {id}", required_value = 5,
        reward_item_type = [Copper], reward_item_id = [Copper], reward_num = [10],
    })]);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Rewards_that_wait_are_taken_eleven_at_a_time()
    {
        Open(achievements: [.. Enumerable.Range(1, 15).Reverse().Select(id => Detail(id, status: 1))]);
        game.Test.Tap("Achievement");
        Claim("Summing", rewarded: [.. Enumerable.Range(1, 11)], opened: []);
        Assert.Equal(["Deed 12", "Deed 13", "Deed 14", "Deed 15"], GetDeeds());
        Claim("Summing", rewarded: [12, 13, 14, 15], opened: [Detail(2, status: 0)]);
        Assert.Equal(["Deed 2"], GetDeeds());
        Assert.Contains("0 / 5", game.Test.Texts);
    }

    [Fact]
    public void A_claim_that_comes_too_late_shows_the_new_day()
    {
        Open(cyclic: [Detail(16, status: 1)]);
        game.Answers["Mission/getMissionReward"] = """{"received_items":{"expire":1,"items":[]},"rewarded_mission_ids":[]}""";
        SetMissions(cyclic: [Detail(16, status: 0), Detail(17, status: 0)]);
        game.Test.Tap("MissionReceipt16");
        game.Test.AnswerDialog("Button_C");
        game.Test.RunUntil(() => GetDeeds().Count() == 2);
        Assert.False(game.Test.Find("Summing").Get<Button>()!.Interactable);
    }

    [Fact]
    public void A_player_who_gives_up_waiting_for_a_reward_returns_to_the_title()
    {
        Open(cyclic: [Detail(16, status: 1)]);
        game.Test.Define("SceneTitle", static node => new SampleScreen(node));
        game.Refuse();
        game.Test.Tap("MissionReceipt16");
        game.Test.WaitForDialog();
        game.Test.Tap("Button_C");
        game.WaitFor("SceneTitle");
    }

    void Open(mission_detail[]? cyclic = null, mission_detail[]? achievements = null)
    {
        SetMissions(cyclic, achievements);
        game.GoHome();
        game.Test.Tap("Button_Mission");
        game.WaitFor("SceneHomeMission");
    }

    void SetMissions(mission_detail[]? cyclic = null, mission_detail[]? achievements = null) =>
        game.Answers["Mission/getMissions"] = Json.Write(new DATAPOOL { mission = new() { cyclic = cyclic ?? [], achievements = achievements ?? [] } });

    void Claim(string button, int[] rewarded, mission_detail[] opened)
    {
        game.Answers["Mission/getMissionReward"] = Json.Write(new DATAPOOL
        {
            received_items = new() { items = [new() { item_type = Copper, item_id = Copper, item_num = 10 * rewarded.Length }] },
            rewarded_mission_ids = rewarded,
            mission = new() { opened_missions = opened },
        });
        game.Test.Tap(button);
        game.WaitFor("SceneHomeMissionConfirm");
        Assert.Contains($"Copper × {10 * rewarded.Length}", game.Test.Texts);
        game.Test.Back();
        game.WaitFor("SceneHomeMission");
        game.Test.RunSeconds(1);
    }

    static mission_detail Detail(int id, int status) => new() { mission_id = id, required_value = 5, progress = 5 * status, reward_status = status };

    IEnumerable<string> GetDeeds() => game.Test.Texts.Where(static text => text.StartsWith("Deed "));
}
