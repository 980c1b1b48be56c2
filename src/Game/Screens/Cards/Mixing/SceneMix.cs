using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Spends copies of treasures for a chance to raise one to the next level. Its argument is the treasure's id.</summary>
public sealed partial class SceneMix : SceneBase
{
    const int MaxRate = 10000, MaxLevel = 3;

    enum Phase { Choice, Request, Animation, Result }

    readonly Dictionary<int, PartsMixMaterial> materials = [];
    Phase phase;
    int baseId;
    int resultId;
    int nextLevel;
    int currentRate;

    bool CheckMaterial => materials.Values.Any(row => row.GetCount() > 0);

    DestroyCards[] ChosenMaterials =>
        [.. materials.Where(row => row.Value.GetCount() > 0).Select(row => new DestroyCards { card_id = row.Key, card_num = row.Value.GetCount() })];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(GetHomeText("TITLE_MIX_MAIN"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());

        baseId = Argument as int? ?? 0;
        if (RPCCard.GetCardParam(baseId) is not { carddata: { } card } entry)
            throw new Failure($"SceneMix({Argument})");
        if (LocalStore.isNew(NEWID.CARD, baseId))
        {
            LocalStore.RemoveNew(NEWID.CARD, baseId);
            LocalStore.SaveNewParams(NEWID.CARD);
            entry.isnew.Value = false;
        }
        nextLevel = card.houmotsu_lv + 1;
        show.Card.Initialize(baseId, my_card: true);
        show.Card.SetButtonClickEvent();
        await show.Card.SetCardAsync();

        var next = RPCCard.GetMixCardID(baseId);
        preview.Active = next != 0;
        if (next != 0)
        {
            nextCard.Initialize(next, my_card: false);
            await nextCard.SetCardAsync();
        }
        foreach (var material in RPCCard.GetHoumotsuList(baseId, card.same_unit, card.houmotsu_lv))
        {
            var row = materials[material.ID] = new(content, OnCountChanged);
            row.Initialize(material.ID, baseId, card.houmotsu_lv);
        }
        if (materials.Count == 0)
            content.Parent!.Paragraph("You have no copies to spend on it.\nThe shop has more.", 480);
        UpdateMixButton();
    }

    /// <summary>A material may have been protected while its detail was open.</summary>
    public override void UpdateScene()
    {
        if (phase == Phase.Choice)
            UpdateMixButton();
    }

    public override bool AcceptTap(Node element) => phase is Phase.Choice or Phase.Result || element.Parent == skipButton.Node;

    /// <summary>Returns to the list of treasures.</summary>
    public override Task OnBack()
    {
        SoundManager.PlaySE(SE.Cancel);
        SceneManager.SetScene(SceneName.SceneMixBase);
        return Task.CompletedTask;
    }

    /// <summary>A tap on the treasure goes back, one on a material shows its detail.</summary>
    public override Task OnPointerClick(Node element) => element == show.Card.Node ? OnBack() : OnLongPress(element);

    public override Task OnLongPress(Node element)
    {
        if (phase == Phase.Choice && element.Get<CardInformation>() is { } tile)
            ShowDetail(tile);
        return Task.CompletedTask;
    }

    void ShowDetail(CardInformation card)
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.AddScene(SceneName.SceneCardDetail, card);
    }

    void ChooseOther()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.SetScene(SceneName.SceneMixBase);
    }

    void ReopenWithResult()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        SceneManager.SetScene(SceneName.SceneMix, resultId);
    }

    async Task OpenShop()
    {
        SoundManager.PlaySE(CheckMaterial ? SE.OpenMenu : SE.Tap);
        if (!CheckMaterial || await DialogManager.SetCommonAsync("MIX_CARDS_WARNING") == DialogChoice.Right)
            SceneManager.GoHome(PARTSMENUTYPE.SHOP);
    }

    void ConfirmMix()
    {
        SoundManager.PlaySE(CheckMaterial ? SE.OpenMenu : SE.Cancel);
        if (CheckMaterial)
            SceneManager.AddScene(SceneName.SceneMixConfirm, new MixConfirmParams { cards = ChosenMaterials, baseId = baseId, rate = currentRate, action = _ => RunGuarded(MixCard) });
    }

    void Skip()
    {
        SoundManager.PlaySE(SE.Tap);
        isSkipped = true;
    }

    void OnCountChanged()
    {
        SoundManager.PlaySE(SE.TurnPage);
        UpdateMixButton();
    }

    void UpdateMixButton()
    {
        mixButton.Interactable = CheckMaterial;
        currentRate = Math.Min(MaxRate, materials.Values.Sum(row => row.GetRate()));
        successRate.Value = $"{currentRate / 100}%";
        gauge.TweenToRate(currentRate / (float)MaxRate, 0.2f);
        show.Orbs.Show(materials.Values.Sum(row => row.GetCount()));
    }

    async Task MixCard()
    {
        var cards = ChosenMaterials;
        phase = Phase.Request;
        try
        {
            await RPCCard.MixCardAsync(baseId, cards);
        }
        catch (ReportedFailure failure)
        {
            // Without an answer, a retry could spend the same copies twice. The next login shows what happened.
            if (!failure.IsRefusal)
                SceneManager.SetScene(SceneName.SceneTitle);
            phase = Phase.Choice;
            return;
        }
        phase = Phase.Animation;
        await PlayAnimation(cards.Sum(material => material.card_num));
    }
}
