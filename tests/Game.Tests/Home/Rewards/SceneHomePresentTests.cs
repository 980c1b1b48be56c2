namespace Morvesk.Tests;

public sealed class SceneHomePresentTests : IDisposable
{
    const int Copper = 1, Note = 9999;

    readonly HomeGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_oldest_hundred_are_taken_together()
    {
        Open([new() { item_type = Note }, .. Enumerable.Range(1, 199).Reverse().Select(id => CreatePresent(id))]);
        Assert.Contains("Only the latest 200 are shown.", game.Test.Texts);

        SetAnswer([CreatePresent(199)], new() { items = [new() { item_type = Copper, item_id = Copper, item_num = 1000 }] });
        game.Test.Tap("Summing");
        game.WaitFor("SceneHomePresentConfirm");
        Assert.Equal(Enumerable.Range(1, 100), game.GetSentArray("Present/receiveUserPresent", "present_ids"));
        game.Test.Tap("Button_Accept");
        game.WaitFor("SceneHomePresent");
        Assert.Equal(["Present 199"], GetPresents());
    }

    [Fact]
    public void An_expired_present_disappears_with_a_notice()
    {
        Open([CreatePresent(1), CreatePresent(2)]);
        SetAnswer([CreatePresent(2)], new() { expire = 1 });
        game.Test.Tap("PresentReceipt1");
        game.Test.WaitForDialog();
        Assert.Contains("Too late", game.Test.Texts);
        game.Test.Tap("Button_C");
        game.Test.RunUntil(() => GetPresents().SequenceEqual(["Present 2"]));
        game.Test.RunSeconds(0.5);
        game.Test.Tap("HistoryView");
        game.Test.RunSeconds(0.5);
        Assert.Contains("You have not taken any presents yet.", game.Test.Texts);
    }

    void Open(user_present[] presents)
    {
        game.Answers["Present/getUserPresentList"] = Json.Write(new DATAPOOL { user_present = presents, user_present_history = [] });
        game.GoHome();
        game.Test.Tap("Button_Present");
        game.WaitFor("SceneHomePresent");
    }

    void SetAnswer(user_present[] remaining, received_items received) =>
        game.Answers["Present/receiveUserPresent"] = Json.Write(new DATAPOOL { user_present = remaining, user_present_history = [], received_items = received });

    static user_present CreatePresent(int id) => new() { present_id = id, present_text = $"Present {id}", item_type = Copper, item_id = Copper, item_num = 10 };

    IEnumerable<string> GetPresents() => game.Test.Texts.Where(static text => text.StartsWith("Present "));
}
