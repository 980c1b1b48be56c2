using staticdata;

namespace Morvesk;

/// <summary>The login bonus of a day: its host hands the gift over, then shows what waits tomorrow. Its argument is a <see cref="login_bonus"/>.</summary>
public sealed partial class SceneLoginBonusNormal : SceneBase
{
    LoginBonus loginbonusdata = null!;
    GiftDisc? viewitemtoday;
    GiftDisc? viewitemtomorrow;
    bool viewtomorrow;
    bool changesheet;

    protected override async Task BeforeInitializeScreen()
    {
        var bonus = Argument as login_bonus ?? throw new Failure("LoginBonusParam:NULL");
        loginbonusdata = Find(bonus.id);
        text.Value = loginbonusdata.title;
        (messagetoday.Value, messagetomorrow.Value) = (loginbonusdata.text.ElementAtOrDefault(0) ?? "", loginbonusdata.text.ElementAtOrDefault(1) ?? "");

        var next = bonus.next is { id: not 0 } tomorrow && tomorrow.count != bonus.count ? tomorrow : null;
        viewtomorrow = next is not null;
        changesheet = next?.count < bonus.count;
        layouttoday = new(sheettoday, loginbonusdata, bonus.count, changesheet ? 0 : next?.count ?? 0);
        viewitemtoday = new(parentviewitem, isLit: true);
        imagebg.Show(loginbonusdata.AssetBundle(), loginbonusdata.Asset());
        if (Data.Card.GetCardData(loginbonusdata.card_id) is { } card)
            WaitFor(imagecharacter.Show(card, right: true));
        List<Task> loading = [layouttoday.Initialize(), Fill(viewitemtoday, loginbonusdata, bonus.count)];
        AddStamp(layouttoday.Today);
        if (next is not null)
        {
            var row = Find(next.id);
            if (changesheet)
                loading.Add(new LoginBonusLayout(sheettomorrow, row, 0, next.count).Initialize());
            var preview = new GiftDisc(parentnextviewitem, isLit: false);
            preview.Node.Scale = new(LoginBonusClips.NextSize);
            viewitemtomorrow = new(parentviewitem, isLit: false);
            viewitemtomorrow.Node.Hide();
            loading.AddRange([Fill(preview, row, next.count, "Tomorrow"), Fill(viewitemtomorrow, row, next.count, "Tomorrow")]);
        }
        await All(loading);
        loginbonusplayer.Initialize();
    }

    protected override Task InitializeScreenCoroutine()
    {
        Run(TodayBonus);
        return Task.CompletedTask;
    }

    /// <summary>There is only one way.</summary>
    public override Task OnBack()
    {
        if (buttonnext.Active)
            GoOn();
        return Task.CompletedTask;
    }

    void GoOn()
    {
        if (!viewtomorrow)
        {
            SceneManager.RemoveScene(SceneID);
            return;
        }
        viewtomorrow = false;
        SoundManager.PlaySE(SE.Tap);
        buttonnext.Hide();
        Run(TommorowBonus);
    }

    async Task TodayBonus()
    {
        await Until(() => !SceneManager.isLock()); // nobody would see the seal fall behind the curtain
        loginbonusplayer.Play();
        SoundManager.PlaySE(SE.CountEnds);
        await Seconds(1);
        Speak(0);
        await Seconds(1);
        buttonnext.Show();
        layouttoday?.cursortommorow?.canvasgroup.Fade(1, 0.3f);
    }

    async Task TommorowBonus()
    {
        loginbonusplayer.PlayTomorrow(changesheet);
        await Seconds(1.5f);
        Speak(1);
        viewitemtoday?.Node.Destroy();
        viewitemtomorrow?.Node.Show();
        await Seconds(1);
        buttonnext.Show();
    }

    /// <summary>With a single voice, the host is silent on both occasions.</summary>
    void Speak(int line)
    {
        imagecharacter.Stance = line == 0 ? "Skill" : "Idle";
        if (loginbonusdata.voice is { Length: >= 2 } voices && voices[line] != 0)
            SoundManager.PlayVoice(loginbonusdata.card_id, voices[line]);
    }

    LoginBonus Find(int id) => Data.LoginBonus.GetLoginBonus(id) ?? throw new Failure("LoginBonusData:NULL");

    static Task Fill(GiftDisc gift, LoginBonus row, int day, string label = "") =>
        gift.InitializeAsync(row.item_type[day], row.item_id[day], row.item_num[day], label);
}
