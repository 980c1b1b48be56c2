using System.Numerics;

namespace Morvesk.Tests;

/// <summary>The stage on which packs are opened, and the sealed cards on it.</summary>
public sealed class PackOpeningTests : IDisposable
{
    const int Common = 1, Rare = 3, Epic = 4;

    readonly TestStage test = GameStage.Start();

    public PackOpeningTests()
    {
        test.Define(SceneName.SceneShopGacha, static node => new EmptyScreen(node));
        test.Define(SceneName.SceneTitle, static node => new EmptyScreen(node));
    }

    public void Dispose() => test.Dispose();

    IEnumerable<PackResultObject> Packs => test.Root.DescendantsAndSelf().Select(node => node.Get<PackResultObject>()).OfType<PackResultObject>();

    [Fact]
    public void The_rarest_card_lies_over_those_that_were_turned_later()
    {
        Deal(Common, Epic, Common, Rare);
        foreach (var pack in (string[])["Pack_1", "Pack_2", "Pack_3", "Pack_4"])
        {
            test.Tap(pack);
            test.RunSeconds(3);
        }
        Assert.Equal([1, 3, 14, 102], Packs.Select(pack => pack.DrawOrder));
    }

    [Fact]
    public void A_finger_that_slides_over_packs_opens_them()
    {
        Deal([.. Enumerable.Repeat(Common, 10)]);
        test.Press("Pack_1");
        test.Move(new Vector2(0, -470), frames: 30);
        test.Release();
        Assert.Equal(3, Packs.Count(pack => pack.ispullup));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(false, 0.4)]
    [InlineData(false, 1.5)]
    [InlineData(true, 0.2)]
    [InlineData(true, 1.2)]
    [InlineData(true, 2.5)]
    public void The_stage_can_be_skipped_from_its_first_moment_on(bool isOrbSent, double seconds)
    {
        Open([.. Enumerable.Repeat(Common, 10)]);
        if (isOrbSent)
            SendOrb();
        test.RunSeconds(seconds);
        Skip();
    }

    [Theory]
    [InlineData("SceneHomeShopPackResult/Button_Back", SceneName.SceneShopGacha)]
    [InlineData("", SceneName.SceneTitle)]
    public void The_music_is_as_loud_afterwards_as_it_was_before(string exitButton, string next)
    {
        var sound = test.Stage.Instance<SoundManager>();
        var settings = test.Stage.LocalStore.GetSetting();
        settings.bgm = 5;
        test.Stage.LocalStore.SetSetting(settings);
        sound.SetBGMVolume(test.Stage.LocalStore.GetBGM());
        var before = sound.GetBGMVolume();

        Open(Common);
        test.RunSeconds(3);
        Assert.InRange(sound.GetBGMVolume(), 0, before * 0.3f);
        if (exitButton.Length > 0)
        {
            Skip();
            test.Tap(exitButton);
            test.WaitFor(next);
        }
        else
            test.SetScene(next);
        test.RunSeconds(2);
        Assert.Equal(before, sound.GetBGMVolume(), 4);
    }

    void Open(params int[] rarities)
    {
        var cards = test.Stage.SD.sd_Card.Where(card => card.pack != 0).ToLookup(card => card.rarity, card => card.ID);
        test.Stage.DATA.buy_result = new() { card_list = [.. rarities.Select(rarity => new pack_card_list { card_ids = [cards[rarity].First()] })] };
        test.SetScene(SceneName.SceneHomeShopPackPerform);
    }

    void SendOrb()
    {
        test.RunSeconds(2);
        test.Drag("Orb", new Vector2(0, 200));
    }

    void Deal(params int[] rarities)
    {
        Open(rarities);
        SendOrb();
        test.RunUntil(() => test.Root.Find("PullUpAll") is { } all && test.Stage.PaintOrder.HitTest(all.Bounds.Center)?.Node.IsDescendantOf(all.Parent!) == true);
    }

    void Skip()
    {
        test.Tap("SkipButton");
        test.WaitFor(SceneName.SceneHomeShopPackResult);
        Assert.Contains(test.Texts, static text => text is "x10" or "x1");
    }

    sealed class EmptyScreen(Node node) : SceneBase(node);
}
