using System.Numerics;

namespace Morvesk;

/// <summary>
/// Opens the packs that were just bought: first the stage, then the sealed cards, which the player turns over. The player already owns the cards,
/// so everything can be skipped. The hints are random unless the argument sets them.
/// </summary>
public sealed partial class SceneHomeShopPackPerform : SceneBase
{
    const int PackSleeveId = 1;

    /// <summary>Positions for one pack, two and so on, from the middle of the canvas.</summary>
    static readonly Vector2[][] packPositions =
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
    Tween? darkening;
    bool isDealt;
    bool isOver;

    public IReadOnlyList<int> GetAllCard() => [.. (DATA.buy_result?.card_list ?? []).SelectMany(pack => pack.card_ids)];

    protected override Task BeforeInitializeScreen() => SoundManager.LoadSeReady(Data.Sound.GetBattleSeSheetName());

    protected override void InitializeScreen()
    {
        _ = new QuietMusic(Node);
        RunGuarded(async () =>
        {
            try
            {
                await Perform();
            }
            catch (Exception error) when (error is not RoutineEndedException)
            {
                // The player must see the cards in any case.
                Stage.Log.Error("opening packs", error);
                ResultScene();
            }
        });
    }

    void OpenAllOrContinue()
    {
        if (isDealt && !PackTurnUpCheck())
            RunGuarded(PullUpAll);
        else
            Continue();
    }

    void Continue()
    {
        if (isDealt && PackTurnUpCheck())
            ResultScene();
    }

    async Task Perform()
    {
        var ids = GetAllCard();
        if (ids.Count == 0)
        {
            ResultScene();
            return;
        }
        packObjectList = [.. ids.Select(id => new PackResultObject(packParent, id, ids.Count == 1 ? SinglePackWidth : PackWidth, () => ++pullUpCount))];
        foreach (var pack in packObjectList)
        {
            pack.Lifted += Arrange;
            pack.Node.Hide();
        }
        // The pictures load while the stage is shown.
        var pictures = packObjectList.ConvertAll(pack => pack.Run(() => pack.Load(PackSleeveId)));
        var signs = Argument as PackSigns? ?? PackSigns.SetKakuhenRate(packObjectList.Max(static pack => pack.rarity), Stage.Random.Next(100));
        await packPerform.Play(signs);
        await Until(() => pictures.TrueForAll(static picture => picture.IsDone));
        packPerform.DimStage();
        await Deal();
        await Until(PackTurnUpCheck);
        SetGuideText(true);
    }

    async Task Deal()
    {
        const float pause = 0.02f;
        SetGuideText(LocalStore.GetPackAutoPerform());
        _ = cardGroup.Fade(1, 0.4f);
        var positions = packPositions[Math.Min(packObjectList.Count, packPositions.Length) - 1];
        foreach (var (index, (pack, position)) in packObjectList.Zip(positions).Index())
        {
            _ = RunGuarded(async () =>
            {
                await Seconds(pause * index);
                SoundManager.PlaySE(SE.CardDealt);
                (pack.Node.Position, pack.Node.Angle) = (new(0, -760), 30);
                pack.Node.Show();
                _ = pack.Node.Move(position, 0.3f, Ease.OutCubic);
                _ = pack.Node.RotateTo(default, 0.3f);
            });
        }
        await Seconds(pause * packObjectList.Count + 0.3f);
        cardGroup.CatchesPointer = isDealt = true;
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
        afterGuideText.Value = GetHomeText(istap ? "GACHA_GUIDE_TEXT_3" : "GACHA_GUIDE_TEXT_2");
        if (istap && isDealt)
        {
            // All cards are open, so nothing is left to skip.
            skipButton.Node.Hide();
            openAllButton.At(Anchor.Bottom, 0, 14);
        }
        openAllButton.Label = istap ? "Go on" : packObjectList.Count == 1 ? "Open it" : "Open all";
    }

    /// <summary>Moves an epic card to the front, unless another one is there, and darkens the rest for a moment.</summary>
    void Arrange(PackResultObject lifted)
    {
        if (lifted.rarity == RaritySigns.Epic)
        {
            if (!packObjectList.Exists(static pack => pack.FrontPosition is not null))
                lifted.FrontPosition = ShopPackPerform.WheelPosition;
            darkening?.Kill();
            darkening = shadeBehindEpics.Sequence().Then(shadeBehindEpics.Fade(0.75f, 0.4f)).Pause(1.7f).Then(shadeBehindEpics.Fade(0, 0.5f));
        }
        UpdateDrawOrder();
    }

    /// <summary>Draws rare cards above common ones, and later above earlier ones. Epic cards are above the shade, those in front above all.</summary>
    void UpdateDrawOrder()
    {
        var packs = packObjectList.OrderBy(static pack => pack.FrontPosition is not null).ThenBy(static pack => pack.DrawOrder)
            .ToLookup(static pack => pack is { ispullup: true, rarity: RaritySigns.Epic });
        foreach (var pack in packs[false])
            pack.Node.MoveToFront();
        shadeBehindEpics.Node.MoveToFront();
        foreach (var epic in packs[true])
            epic.Node.MoveToFront();
    }

    void ResultScene()
    {
        // The skip button and the last card may be tapped at the same time.
        if (isOver)
            return;
        isOver = true;
        Stage.ShopItemList.SetPackResult(GetAllCard());
        RunGuarded(async () =>
        {
            await SceneManager.AddSceneCoroutine(SceneName.SceneHomeShopPackResult);
            await Until(() => SceneManager.GetCurrentScene() is { IsCompleteInitialize: true });
            // The result now covers the stage.
            Node.Hide();
        });
    }
}
