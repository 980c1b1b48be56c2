using QaGameLib.BattleCore;
using R3;
using RoomRx;

namespace Morvesk.Tests;

/// <summary>What leaders say to each other.</summary>
public sealed class EmoteTests : IDisposable
{
    const string XiangYuCardLine = "{0}, to my side!", ZhugeLiangTaunt = "As I expected.";

    readonly ScenarioScreen battle = new("""
        player
          "Zhuge Liang" c6
        enemy
          "Xiang Yu" c1
        """);

    readonly List<RoomEmotion> sentEmotes = [];

    public EmoteTests() => battle.Stage.Instance<RoomServiceManager>().ReceiveEmotionAsObservable().Subscribe(sentEmotes.Add);

    public void Dispose() => battle.Dispose();

    [Fact]
    public void A_line_is_said_once_however_quickly_it_is_tapped()
    {
        battle.Test.Tap("EmotionArea");
        battle.Test.WaitFor(SceneName.SceneGameEmotion);
        var line = battle.Test.Find("Icon03").Get<CustomButtonClickEvent>()!;
        line.OnClick(battle.Stage.Pointer);
        line.OnClick(battle.Stage.Pointer);
        battle.Test.RunSeconds(0.5);

        Assert.Equal("Emo_3", Assert.Single(sentEmotes).emoteTextId);
        Assert.Contains(ZhugeLiangTaunt, battle.Test.Texts);
        battle.Test.RunSeconds(3);
        Assert.DoesNotContain(ZhugeLiangTaunt, battle.Test.Texts);
    }

    [Theory]
    [InlineData("Guan Yu", "Guan Yu")]
    [InlineData("{1}<size=99>", "{1}<size=99>")]
    [InlineData("a\n\nb", "ab")]
    [InlineData("12345678901234567890123456789012345678901234567890", "1234567890123456789012345678901234567890")]
    public void A_name_from_elsewhere_is_shown_as_plain_text(string name, string shown)
    {
        Say(Actor.ENEMY, "Use_1", name);
        Assert.True(battle.Test.Root.GetAllInChildren<Text>().Single(text => text.IsActive && text.Value == XiangYuCardLine.Replace("{0}", shown)).IsPlain);
    }

    [Fact]
    public void At_most_one_of_the_opponents_lines_is_shown_per_second_and_none_if_the_player_wants_none()
    {
        Say(Actor.ENEMY, "Emo_1");
        Say(Actor.ENEMY, "Emo_3");
        Assert.Contains("Forward! Break them!", battle.Test.Texts);
        battle.Test.RunSeconds(1.1);
        Say(Actor.ENEMY, "Emo_3");
        Assert.Contains("Is that all you brought?", battle.Test.Texts);

        battle.Test.RunSeconds(4);
        battle.Stage.LocalStore.SetSetting(new SettingParams { emotion = 0 });
        Say(Actor.ENEMY, "Emo_1");
        Assert.DoesNotContain("Forward! Break them!", battle.Test.Texts);
        Say(Actor.PLAYER, "Emo_3");
        Assert.Contains(ZhugeLiangTaunt, battle.Test.Texts);
    }

    [Fact]
    public void A_player_who_does_nothing_for_half_a_minute_hears_about_it()
    {
        var emotes = battle.Stage.Get<EmotionManager>();
        emotes.WaitEmotion(Actor.PLAYER);
        battle.Test.RunSeconds(29);
        emotes.WaitEmotion(Actor.PLAYER);
        battle.Test.RunSeconds(29);
        Assert.Empty(sentEmotes);
        battle.Test.RunSeconds(2);
        Assert.Equal("Wait_1", Assert.Single(sentEmotes).emoteTextId);

        emotes.WaitEmotion(Actor.PLAYER);
        emotes.ResetWaitEmotion();
        battle.Test.RunSeconds(31);
        Assert.Single(sentEmotes);
    }

    void Say(Actor side, string text, string name = "") =>
        battle.Stage.Get<EmotionManager>().Play(battle.Manager.GetLeader(side).GetCardData().ID, text, side, 0, name);
}
