using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Copies of a treasure are spent so that it may rise to the next level. Its argument is the treasure's id.</summary>
public sealed partial class SceneMix : SceneBase
{
    const int Sure = 10000, HighestLevel = 3;
    const string Material = "Button_Material_", Minus = "Button_Material_M_", Plus = "Button_Material_P_";

    enum Phase { Choice, Call, Show, Result }

    readonly Dictionary<int, PartsMixMaterial> materials = [];
    Phase phase;
    int baseid;
    int newid;
    int nextlevel;
    int currentrate;

    bool CheckMaterial => materials.Values.Any(row => row.GetCount() > 0);

    RPCCard.DestroyCards[] Chosen =>
        [.. materials.Where(row => row.Value.GetCount() > 0).Select(row => new RPCCard.DestroyCards { card_id = row.Key, card_num = row.Value.GetCount() })];

    protected override async Task BeforeInitializeScreen()
    {
        await LoadPartsAsync();
        PartsTitle?.SetTitle(Home("TITLE_MIX_MAIN"));
        SceneManager.SetParts(SceneManager.PARTSTYPE.NO_MENU, SceneID);
        ground.Node.Show();
        SceneManager.OpenWith(ground.Load());

        baseid = Argument as int? ?? 0;
        if (RPCCard.GetCardParam(baseid) is not { carddata: { } card } entry)
            throw new Failure($"SceneMix({Argument})");
        if (LocalStore.isNew(NEWID.CARD, baseid))
        {
            LocalStore.RemoveNew(NEWID.CARD, baseid);
            LocalStore.SaveNewParams(NEWID.CARD);
            entry.isnew.Value = false;
        }
        nextlevel = card.houmotsu_lv + 1;
        show.Card.Initialize(baseid, my_card: true);
        show.Card.SetButtonClickEvent();
        await show.Card.SetCardAsync();

        var next = RPCCard.GetMixCardID(baseid);
        promise.Active = next != 0;
        if (next != 0)
        {
            cardnext.Initialize(next, my_card: false);
            await cardnext.SetCardAsync();
        }
        foreach (var material in RPCCard.GetHoumotsuList(baseid, card.same_unit, card.houmotsu_lv))
        {
            var row = materials[material.ID] = new(content);
            row.Initialize(material.ID, baseid, card.houmotsu_lv);
        }
        if (materials.Count == 0)
            content.Parent!.Sentence("You have no copies to spend on it. The shop has more.", 480);
        UpdateMixButton();
    }

    /// <summary>A material may have been protected in its detail.</summary>
    public override void UpdateScene()
    {
        if (phase == Phase.Choice)
            UpdateMixButton();
    }

    public override async Task OnPointerClick(Node element)
    {
        if (phase is Phase.Call or Phase.Show)
        {
            if (element.Name == "Button_Skip")
            {
                SoundManager.PlaySE(SE.Tap);
                isskip = true;
            }
            return;
        }
        switch (element.Name)
        {
            case "Button_Back" or "Button_CardBase" or "Button_Base":
                SoundManager.PlaySE(element.Name == "Button_Base" ? SE.OpenMenu : SE.Cancel);
                SceneManager.SetScene(SceneName.SceneMixBase);
                break;
            case "Button_Continue":
                SoundManager.PlaySE(SE.OpenMenu);
                SceneManager.SetScene(SceneName.SceneMix, newid);
                break;
            case "Button_Shop":
                SoundManager.PlaySE(CheckMaterial ? SE.OpenMenu : SE.Tap);
                if (!CheckMaterial || await DialogManager.SetCommonAsync("MIX_CARDS_WARNING") == DialogChoice.Right)
                    SceneManager.GoHome(PARTSMENUTYPE.SHOP);
                break;
            case "Button_Detail":
                SoundManager.PlaySE(SE.OpenMenu);
                SceneManager.AddScene(SceneName.SceneCardDetail, cardnext);
                break;
            case "Button_Mix":
                SoundManager.PlaySE(CheckMaterial ? SE.OpenMenu : SE.Cancel);
                if (CheckMaterial)
                    SceneManager.AddScene(SceneName.SceneMixConfirm, new MixConfirmParams { cards = Chosen, rate = currentrate, action = _ => Launch(MixCard) });
                break;
            case "Button_Change":
                show.Result.Change();
                break;
            case var name when name.NumberAfter(Minus) is { } material:
                Step(material, -1);
                break;
            case var name when name.NumberAfter(Plus) is { } material:
                Step(material, 1);
                break;
            case var name when name.StartsWith(Material, StringComparison.Ordinal):
                await OnLongPress(element);
                break;
        }
    }

    public override Task OnLongPress(Node element)
    {
        if (phase == Phase.Choice && element.Get<CardInformation>() is { } tile)
        {
            SoundManager.PlaySE(SE.OpenMenu);
            SceneManager.AddScene(SceneName.SceneCardDetail, tile);
        }
        return Task.CompletedTask;
    }

    void Step(int material, int step)
    {
        SoundManager.PlaySE(SE.TurnPage);
        materials[material].UpdateValue(step);
        UpdateMixButton();
    }

    void UpdateMixButton()
    {
        buttonmix.Interactable = CheckMaterial;
        currentrate = Math.Min(Sure, materials.Values.Sum(row => row.GetRate()));
        successrate.Value = $"{currentrate / 100}%";
        gauge.TweenToRate(currentrate / (float)Sure, 0.2f);
        show.Orbs.Show(materials.Values.Sum(row => row.GetCount()));
    }

    async Task MixCard()
    {
        var cards = Chosen;
        phase = Phase.Call;
        try
        {
            await RPCCard.MixCardAsync(baseid, cards);
        }
        catch (ReportedFailure failure)
        {
            // Without an answer another try could spend the same copies twice. The next login tells what has happened.
            if (!failure.IsRefusal)
                SceneManager.SetScene(SceneName.SceneTitle);
            phase = Phase.Choice;
            return;
        }
        phase = Phase.Show;
        await PlayAnimation(cards.Sum(material => material.card_num));
    }
}
