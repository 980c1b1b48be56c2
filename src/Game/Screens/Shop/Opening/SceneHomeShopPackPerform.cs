using System.Numerics;

namespace Morvesk;

/// <summary>
/// Opens the packs that were just bought: first the stage, then the sealed cards, which the player turns over. The cards are his before it
/// begins, so all of it can be skipped.
/// </summary>
public sealed partial class SceneHomeShopPackPerform : SceneBase
{
    const int SleeveOfPacks = 1;

    /// <summary>Where one pack or more lie, from the middle of the canvas.</summary>
    static readonly Vector2[][] packposArray =
    [
        [new(0, 25)],
        [new(120, 25), new(-120, 25)],
        [new(145, -100), new(-145, -100), new(0, 175)],
        [new(140, 160), new(-140, 160), new(140, -110), new(-140, -110)],
        [new(155, 175), new(-155, 175), new(155, -125), new(-155, -125), new(0, 25)],
        [new(95, 215), new(-95, 215), new(95, -165), new(-95, -165), new(190, 25), new(-190, 25)],
        [new(95, 215), new(-95, 215), new(95, -165), new(-95, -165), new(190, 25), new(-190, 25), new(0, 25)],
        [new(150, 200), new(-150, 200), new(150, -155), new(-150, -155), new(225, 25), new(-225, 25), new(0, 235), new(0, -185)],
        [new(165, 215), new(-165, 215), new(165, -165), new(-165, -165), new(225, 25), new(-225, 25), new(0, 250), new(0, -200), new(0, 25)],
        [new(0, 425), new(0, 190), new(0, -45), new(0, -280), new(197, 307), new(197, 72), new(197, -163), new(-197, 307), new(-197, 72), new(-197, -163)],
    ];

    List<PackResultObject> packObjectList = [];
    int pullUpCount;
    bool isdealt;
    bool isover;

    public IReadOnlyList<int> GetAllCard() => [.. (DATA.buy_result?.card_list ?? []).SelectMany(pack => pack.card_ids)];

    protected override async Task BeforeInitializeScreen()
    {
        await SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName());
        var ids = GetAllCard();
        var width = ids.Count == 1 ? WidthOfOne : WidthOfMany;
        packObjectList = [.. ids.Select(id => new PackResultObject(packParent, id, width, () => ++pullUpCount))];
        foreach (var pack in packObjectList)
        {
            pack.Lifted += Arrange;
            pack.Node.Hide();
        }
    }

    protected override void InitializeScreen()
    {
        _ = new QuietMusic(Node);
        Launch(Perform);
    }

    public override Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "SkipButton":
                ResultScene();
                break;
            case "PullUpAll" when isdealt && !PackTurnUpCheck():
                Launch(PullUpAll);
                break;
            case "Touch" or "PullUpAll" when isdealt && PackTurnUpCheck():
                ResultScene();
                break;
        }
        return Task.CompletedTask;
    }

    async Task Perform()
    {
        if (packObjectList.Count == 0)
        {
            ResultScene();
            return;
        }
        // They are painted while the lamp is lit.
        var pictures = packObjectList.ConvertAll(pack => pack.Run(() => pack.Load(SleeveOfPacks)));
        var best = GetAllCard().Max(id => Data.Card.GetCardData(id)?.rarity ?? 0);
        await shoppackperform.Play(PackSigns.SetKakuhenRate(best, Stage.Random.Next(100)));
        await Until(() => pictures.TrueForAll(static picture => picture.IsDone));
        shoppackperform.MakeRoom();
        await Deal();
        await Until(PackTurnUpCheck);
        SetGuideText(true);
    }

    async Task Deal()
    {
        SetGuideText(LocalStore.GetPackAutoPerform());
        _ = aftercgroup.Fade(1, 0.4f);
        var places = packposArray[Math.Min(packObjectList.Count, packposArray.Length) - 1];
        foreach (var (pack, place) in packObjectList.Zip(places))
        {
            SoundManager.PlaySE(SE.CardDealt);
            (pack.Node.Position, pack.Node.Angle) = (new(0, -760), 30);
            pack.Node.Show();
            _ = pack.Node.Move(place, 0.3f, Ease.OutCubic);
            _ = pack.Node.Turn(default, 0.3f);
            await Seconds(0.03f);
        }
        await Seconds(0.3f);
        aftercgroup.BlocksInput = isdealt = true;
    }

    async Task PullUpAll()
    {
        foreach (var pack in packObjectList.Where(static pack => !pack.ispullup).ToArray())
        {
            pack.PullUp();
            await Seconds(0.2f);
        }
    }

    bool PackTurnUpCheck() => packObjectList.TrueForAll(static pack => pack.GetIsTurnUp());

    void SetGuideText(bool istap)
    {
        afterGuideText.Value = Home(istap ? "GACHA_GUIDE_TEXT_3" : "GACHA_GUIDE_TEXT_2");
        if (istap && isdealt)
        {
            // There is nothing left to skip.
            skip.Node.Hide();
            pullupall.At(Anchor.Bottom, 0, 14);
        }
        pullupall.Label = istap ? "Go on" : packObjectList.Count == 1 ? "Turn it over" : "Turn them all";
    }

    /// <summary>Around an epic card the others go dark for a moment.</summary>
    void Arrange(PackResultObject lifted)
    {
        foreach (var pack in packObjectList.OrderBy(static pack => pack.Order))
            pack.Node.MoveToFront();
        if (lifted.rarity != RaritySigns.Epic)
            return;
        dark.Node.MoveToFront();
        lifted.Node.MoveToFront();
        dark.Sequence().Then(dark.Fade(0.7f, 0.4f)).Pause(0.7f).Then(dark.Fade(0, 0.5f));
    }

    void ResultScene()
    {
        // The skip button and the tap on the last card may come together.
        if (isover)
            return;
        isover = true;
        Stage.ShopItemList.SetPackResult(GetAllCard());
        Launch(async () =>
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneHomeShopPackResult);
            // Nobody sees the stage any more.
            Node.Hide();
        });
    }
}
