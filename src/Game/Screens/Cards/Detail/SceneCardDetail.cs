using QaGameLib.BattleCore;
using R3;
using staticdata;

namespace Morvesk;

/// <summary>
/// All about one card. Its argument is the tile that was tapped, or the id of a card. In the collection and the book, the player can go on to the next
/// cards.
/// </summary>
public sealed partial class SceneCardDetail : SceneBase
{
    const int MaxShownCount = 999;

    readonly MenuSendData menuSendData = new() { sceneid = SceneName.SceneDeckChange };

    CardParam cardParam = null!;
    (Toggle Tab, Node Panel)[] tabs = [];
    bool isDestroy;

    Card Card => cardParam.carddata!;

    CardListBase? Grid => SceneManager.GetScene<CardListBase>();

    protected override async Task BeforeInitializeScreen()
    {
        var tile = Argument as CardInformation;
        cardParam = RPCCard.GetCardParam(tile?.GetCardID() ?? Argument as int? ?? 0)!;
        if (cardParam?.carddata is null)
            throw new Failure($"SceneCardDetail({Argument})");
        cardInfo.SetDetailViewNumber(false);
        cardInfo.Initialize(cardParam.ID, my_card: true);
        cardInfo.SetBookmark();

        var (isCollection, isBook) = (SceneManager.CheckScene(SceneName.SceneCardList), SceneManager.CheckScene(SceneName.SceneCardBook));
        var isOwned = isCollection || (isBook && RPCCard.GetUserCard(cardParam.ID) is { card_num: > 0 }) || tile is { mycard: true };
        var canBookmark = isCollection || isBook ? isOwned && cardInfo.usebookmark : tile is { usebookmark: true };
        var hasNumber = isCollection || isBook ? isOwned : tile is { viewnumber4detail: true };
        canBrowse = isCollection || isBook;
        (previousButton.Node.Active, nextButton.Node.Active) = (canBrowse, canBrowse);
        (previousButton.Interactable, nextButton.Interactable) = (Grid?.CheckPrevCardDetail(cardParam.ID) ?? false, Grid?.CheckNextCardDetail(cardParam.ID) ?? false);
        if (isOwned)
            ClearNewMark();

        ShowDetails();
        FillPanels();
        ShowSaleOptions(isCollection, isBook && !isOwned);
        bookmark.Node.Active = canBookmark;
        countText.Node.Active = hasNumber && Card.attribute != SoldierKind.Leader && cardParam.number.Value > 0;
        countText.Value = cardParam.number.Value > MaxShownCount ? $"x{MaxShownCount}+" : $"x{cardParam.number.Value}";
        cardParam.bookmark.Subscribe(UpdateBookmark).DisposeWith(this);

        new RarityGlow(CardPosition, Card, CardWidth).Node.MoveToBack();
        backdrop.Node.Show();
        SceneManager.DelayOpeningUntil(backdrop.Load());
        var picture = cardInfo.SetCardAsync();
        // Don't wait: until its picture is loaded, the card looks as it did on its tile.
        if (tile?.GetSprite() is not null)
            cardInfo.SetCopySprite(tile);
        else
            await picture;
    }

    protected override void InitializeScreen()
    {
        if (Argument is CardInformation tile)
            FlyInFromTile(tile);
        // Load the neighbouring cards in advance.
        foreach (var card in canBrowse ? Grid!.GetNeighbours(cardParam.ID) : [])
            Run(() => Stage.Assets.Load<Sprite>(card.carddata!.AssetBundleCard(), $"{card.carddata!.AssetCard()}_large", owner: this));
        Run(async () =>
        {
            // Don't load the figures of cards that the player only leafs past.
            await Seconds(0.3f);
            await animatedCard.Show(Card);
        });
    }

    public override async Task OnBack()
    {
        if (isZoomed)
        {
            await ViewCard();
            return;
        }
        SoundManager.StopVoice();
        Cancel();
    }

    async Task ToggleProtection()
    {
        if (cardParam.number.Value == 0)
            return;
        var isProtected = cardParam.bookmark.Value != 0;
        SoundManager.PlaySE(isProtected ? SE.Cancel : SE.Accept);
        await RPCCard.ProtectionCardAsync(cardParam.ID, !isProtected);
    }

    async Task PlayGreeting()
    {
        SoundManager.StopVoice();
        SoundManager.PlayVoice(cardParam.ID, Stage.Random.Next(2) == 0 ? VoiceLine.Name : VoiceLine.Greeting);
        await animatedCard.PlayGreetingAnimation();
    }

    void ExplainSkills()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneGameMenuSkill, menuSendData);
    }

    void ClearNewMark()
    {
        if (!LocalStore.isNew(NEWID.CARD, cardParam.ID))
            return;
        LocalStore.RemoveNew(NEWID.CARD, cardParam.ID);
        LocalStore.SaveNewParams(NEWID.CARD);
        cardParam.isnew.Value = false;
    }

    /// <summary>Fills in the details beside the card.</summary>
    void ShowDetails()
    {
        var isTreasure = SoldierKind.IsTreasure(Card.attribute);
        nameText.Value = Card.name;
        readingText.Value = Card.name_yomi;
        readingText.Node.Active = Card.name_yomi.Length > 0 && Card.name_yomi != Card.name;
        var clan = Array.Find(SD.sd_Clan, clan => clan.ID == Card.belonging);
        clanText.Value = clan?.name ?? "";
        clanText.Node.Parent!.Active = clan is not null;
        clanImage.Show("", $"glyph-clan-{clan?.ID ?? 0}");
        soldierTypeText.Value = Data.Card.GetSolderTypeName(Card.attribute);
        soldierTypeImage.Show("", $"icon-{Card.GetSoldierTypeIconName()}-dark@34");
        soldierSpecialText.Value = Data.Card.GetSolderTypeSpecial(Card.attribute);
        soldierSpecialText.Node.Active = !isTreasure;
        voicePanel.Active = !isTreasure && Card.voice != 0;
        voiceActorText.Value = Data.Sound.GetVoiceData(Card.voice)?.actor_name ?? "";
    }

    void FillPanels()
    {
        menuSendData.ability = Card.Abilities(SDataPool.Of(SD));
        menuSendData.formation = Card.Formations(SDataPool.Of(SD));
        var skills = abilityPanel.ScrollList();
        foreach (var id in Card.ability.Where(id => id != 0))
            new AbilityInformation(skills, TextWidth, ExplainSkills, FontSize).Initialize(id, isDeckEdit: false);
        if (skills.Children.Count == 0)
            abilityPanel.Paragraph(GetHomeText("CARDDETAIL_NO_ABILITY"));

        var formations = formationPanel.ScrollList();
        foreach (var id in Card.formation.Where(id => id != 0).Distinct())
            new AbilityInformation(formations, TextWidth, ExplainSkills, FontSize).InitializeFormation(id);
        if (formations.Children.Count == 0)
            formationPanel.Paragraph(GetHomeText("CARDDETAIL_NO_FORMATION"));

        movePosition.SetPosition(Card.attribute);
        var tale = talePanel.ScrollList();
        tale.Label(Card.name_yomi, 27);
        tale.Paragraph(Card.flavortext, TextWidth, FontSize).Aligned(TextAlign.Center);

        tabs = CreateTabs(SoldierKind.IsTreasure(Card.attribute)
            ? [("Button_Ability2", "Effect", abilityPanel), ("Button_Detail2", "Tale", talePanel)]
            :
            [
                ("Button_Ability", "Skills", abilityPanel), ("Button_Formation", "Formation", formationPanel),
                ("Button_Move", "Movement", movePanel), ("Button_Detail", "Tale", talePanel),
            ]);
        ShowPanel(abilityPanel);
    }

    void SelectPanel(Node panel)
    {
        if (panel.Active)
            return;
        SoundManager.PlaySE(SE.Choose);
        ShowPanel(panel);
    }

    void ShowPanel(Node shown)
    {
        foreach (var panel in (Node[])[abilityPanel, formationPanel, movePanel, talePanel])
            panel.Active = panel == shown;
        foreach (var (tab, panel) in tabs)
            tab.IsOn.Value = panel == shown;
    }
}
