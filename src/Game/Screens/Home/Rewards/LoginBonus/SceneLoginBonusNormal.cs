using staticdata;

namespace Morvesk;

/// <summary>The login bonus of a day: its host presents today's gift, then shows tomorrow's. Its argument is a <see cref="login_bonus"/>.</summary>
public sealed partial class SceneLoginBonusNormal : SceneBase
{
    LoginBonus loginBonusData = null!;
    GiftDisc? itemToday;
    GiftDisc? itemTomorrow;
    bool isTomorrowPending;
    bool hasNewSheetTomorrow;

    protected override async Task BeforeInitializeScreen()
    {
        var bonus = Argument as login_bonus ?? throw new Failure("LoginBonusParam:NULL");
        loginBonusData = GetLoginBonus(bonus.id);
        text.Value = loginBonusData.title;
        (messageToday.Value, messageTomorrow.Value) = (loginBonusData.text.ElementAtOrDefault(0) ?? "", loginBonusData.text.ElementAtOrDefault(1) ?? "");

        var next = bonus.next is { id: not 0 } tomorrow && tomorrow.count != bonus.count ? tomorrow : null;
        isTomorrowPending = next is not null;
        hasNewSheetTomorrow = next?.count < bonus.count;
        layoutToday = new(sheetToday, loginBonusData, bonus.count, hasNewSheetTomorrow ? 0 : next?.count ?? 0);
        itemToday = new(itemParent, isHighlighted: true);
        backgroundImage.Show(loginBonusData.AssetBundle(), loginBonusData.Asset());
        if (Data.Card.GetCardData(loginBonusData.card_id) is { } card)
            DelayOpeningUntil(characterImage.Show(card, facesRight: true));
        List<Task> loading = [layoutToday.Initialize(), FillGift(itemToday, loginBonusData, bonus.count)];
        AddStamp(layoutToday.TodayCell);
        if (next is not null)
        {
            var row = GetLoginBonus(next.id);
            if (hasNewSheetTomorrow)
                loading.Add(new LoginBonusLayout(sheetTomorrow, row, 0, next.count).Initialize());
            var preview = new GiftDisc(nextItemParent, isHighlighted: false);
            preview.Node.Scale = new(LoginBonusClips.PreviewScale);
            itemTomorrow = new(itemParent, isHighlighted: false);
            itemTomorrow.Node.Hide();
            loading.AddRange([FillGift(preview, row, next.count, "Tomorrow"), FillGift(itemTomorrow, row, next.count, "Tomorrow")]);
        }
        await All(loading);
        loginBonusPlayer.Initialize();
    }

    protected override Task InitializeScreenCoroutine()
    {
        Run(TodayBonus);
        return Task.CompletedTask;
    }

    /// <summary>The Back key continues too.</summary>
    public override Task OnBack()
    {
        if (nextButton.Active)
            Continue();
        return Task.CompletedTask;
    }

    void Continue()
    {
        if (!isTomorrowPending)
        {
            SceneManager.RemoveScene(SceneID);
            return;
        }
        isTomorrowPending = false;
        SoundManager.PlaySE(SE.Tap);
        nextButton.Hide();
        Run(TomorrowBonus);
    }

    async Task TodayBonus()
    {
        await Until(() => !SceneManager.isLock()); // the curtain would hide the falling seal
        loginBonusPlayer.Play();
        SoundManager.PlaySE(SE.Success);
        await Seconds(1);
        Speak(0);
        await Seconds(1);
        nextButton.Show();
        layoutToday?.cursortommorow?.canvasgroup.Fade(1, 0.3f);
    }

    async Task TomorrowBonus()
    {
        loginBonusPlayer.PlayTomorrow(hasNewSheetTomorrow);
        await Seconds(1.5f);
        Speak(1);
        itemToday?.Node.Destroy();
        itemTomorrow?.Node.Show();
        await Seconds(1);
        nextButton.Show();
    }

    /// <summary>A host with only one voice line doesn't speak at all.</summary>
    void Speak(int line)
    {
        characterImage.Stance = line == 0 ? "Skill" : "Idle";
        if (loginBonusData.voice is { Length: >= 2 } voices && voices[line] != 0)
            SoundManager.PlayVoice(loginBonusData.card_id, voices[line]);
    }

    LoginBonus GetLoginBonus(int id) => Data.LoginBonus.GetLoginBonus(id) ?? throw new Failure("LoginBonusData:NULL");

    static Task FillGift(GiftDisc gift, LoginBonus row, int day, string label = "") =>
        gift.InitializeAsync(row.item_type[day], row.item_id[day], row.item_num[day], label);
}
