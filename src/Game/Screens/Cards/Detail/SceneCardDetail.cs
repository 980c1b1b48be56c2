using QaGameLib.BattleCore;
using R3;
using staticdata;

namespace Morvesk;

/// <summary>All about one card. Its argument is the tile that was tapped, or the id of a card. Over a grid it leads to the cards beside it.</summary>
public sealed partial class SceneCardDetail : SceneBase
{
    const int MostCopies = 999;

    readonly MenuSendData menusenddata = new() { sceneid = SceneName.SceneDeckChange };

    CardParam cardparam = null!;
    Toggle[] tabs = [];
    bool isDestroy;

    Card Card => cardparam.carddata!;

    CardListBase? Grid => SceneManager.GetScene<CardListBase>();

    protected override async Task BeforeInitializeScreen()
    {
        var tile = Argument as CardInformation;
        cardparam = RPCCard.GetCardParam(tile?.GetCardID() ?? Argument as int? ?? 0)!;
        if (cardparam?.carddata is null)
            throw new Failure($"SceneCardDetail({Argument})");
        cardinfo.SetDetailViewNumber(false);
        cardinfo.Initialize(cardparam.ID, my_card: true);
        cardinfo.SetBookmark();

        var (isList, isBook) = (SceneManager.CheckScene(SceneName.SceneCardList), SceneManager.CheckScene(SceneName.SceneCardBook));
        var isOwned = isList || (isBook && RPCCard.GetUserCard(cardparam.ID) is not null) || tile is { mycard: true };
        var hasMark = isList || isBook ? isOwned && cardinfo.usebookmark : tile is { usebookmark: true };
        var hasNumber = isList || isBook ? isOwned : tile is { viewnumber4detail: true };
        useflick = isList || isBook;
        (buttonprev.Node.Active, buttonnext.Node.Active) = (useflick, useflick);
        (buttonprev.Interactable, buttonnext.Interactable) = (Grid?.CheckPrevCardDetail(cardparam.ID) ?? false, Grid?.CheckNextCardDetail(cardparam.ID) ?? false);
        if (isOwned)
            ForgetNew();

        Tell();
        ShowPanels();
        ShowSale(isList, isBook && !isOwned);
        bookmark.Node.Active = hasMark;
        textnumber.Node.Active = hasNumber && Card.attribute != Soldier.Leader && cardparam.number.Value > 0;
        textnumber.Value = cardparam.number.Value > MostCopies ? $"x{MostCopies}+" : $"x{cardparam.number.Value}";
        cardparam.bookmark.Subscribe(UpdateBookmark).EndWith(this);

        new CardShine(CardPosition, Card, CardWidth).Node.MoveToBack();
        ground.Node.Show();
        SceneManager.OpenWith(ground.Load());
        var picture = cardinfo.SetCardAsync();
        // A tap is answered at once: on its way the card is seen as it lay there.
        if (tile?.GetSprite() is not null)
            cardinfo.SetCopySprite(tile);
        else
            await picture;
    }

    protected override void InitializeScreen()
    {
        if (Argument is CardInformation tile)
            ComeForward(tile);
        // The next card shall be there as soon as it is wanted.
        foreach (var card in useflick ? Grid!.Neighbours(cardparam.ID) : [])
            Run(() => Stage.Assets.Load<Sprite>(card.carddata!.AssetBundleCard(), $"{card.carddata!.AssetCard()}_large", owner: this));
        Run(async () =>
        {
            // Whoever leafs through cards does not wait for their figures.
            await Seconds(0.3f);
            await living.Show(Card);
        });
    }

    public override async Task OnPointerClick(Node element)
    {
        switch (element.Name)
        {
            case "Button_Back" or "Button_Close" when isviewcard:
            case "Button_Card" or "CardMask":
                await ViewCard();
                break;
            case "Button_Back" or "Button_Close":
                SoundManager.StopVoice();
                Cancel();
                break;
            case "Button_Bookmark" when cardparam.number.Value > 0:
                var isProtected = cardparam.bookmark.Value != 0;
                SoundManager.PlaySE(isProtected ? SE.Cancel : SE.Accept);
                await RPCCard.ProtectionCardAsync(cardparam.ID, !isProtected);
                break;
            case "Button_Destroy" when isDestroy:
                AskToSell();
                break;
            case "Button_Voice":
                SoundManager.StopVoice();
                SoundManager.PlayVoice(cardparam.ID, Stage.Random.Next(2) == 0 ? 110 : 120);
                await living.Greet();
                break;
            case "Button_Next":
                SetNext();
                break;
            case "Button_Prev":
                SetPrev();
                break;
            case var name when (name == panelformation.Name && menusenddata.formation.Length > 0)
                || name.StartsWith("Button_Ability_", StringComparison.Ordinal) || name.StartsWith("Button_Formation_", StringComparison.Ordinal):
                SoundManager.PlaySE(SE.Tap);
                SceneManager.AddScene(SceneName.SceneGameMenuSkill, menusenddata);
                break;
            default:
                ChooseTab(Array.Find(tabs, tab => tab.Node == element));
                break;
        }
    }

    void ForgetNew()
    {
        if (!LocalStore.isNew(NEWID.CARD, cardparam.ID))
            return;
        LocalStore.RemoveNew(NEWID.CARD, cardparam.ID);
        LocalStore.SaveNewParams(NEWID.CARD);
        cardparam.isnew.Value = false;
    }

    /// <summary>What stands beside the card.</summary>
    void Tell()
    {
        var isSpell = Soldier.IsTreasure(Card.attribute);
        textname.Value = Card.name;
        textkana.Value = Card.name_yomi;
        textkana.Node.Active = Card.name_yomi.Length > 0 && Card.name_yomi != Card.name;
        var clan = Array.Find(SD.sd_Clan, clan => clan.ID == Card.belonging);
        textforce.Value = clan?.name ?? "";
        textforce.Node.Parent!.Active = clan is not null;
        imageforce.Show("", $"glyph-clan-{clan?.ID ?? 0}");
        textattribute.Value = Data.Card.GetSolderTypeName(Card.attribute);
        imageattribute.Show("", $"icon-{Card.SoldierSign()}-dark@34");
        textspecial.Value = Data.Card.GetSolderTypeSpecial(Card.attribute);
        textspecial.Node.Active = !isSpell;
        panelvoice.Active = !isSpell && Card.voice != 0;
        textvoice.Value = Data.Sound.GetVoiceData(Card.voice)?.actor_name ?? "";
    }

    void ShowPanels()
    {
        menusenddata.ability = Card.Abilities(SDataPool.Of(SD));
        menusenddata.formation = Card.Formations(SDataPool.Of(SD));
        var skills = panelability.Scroll();
        foreach (var id in Card.ability.Where(id => id != 0))
            new AbilityInformation(skills, TextWidth, Letters).Initialize(id, isDeckEdit: false);
        if (skills.Children.Count == 0)
            panelability.Sentence(Home("CARDDETAIL_NO_ABILITY"));

        var formations = panelformation.Scroll();
        foreach (var id in Card.formation.Where(id => id != 0).Distinct())
            new AbilityInformation(formations, TextWidth, Letters).InitializeFormation(id, isDeckEdit: false);
        if (formations.Children.Count == 0)
            panelformation.Sentence(Home("CARDDETAIL_NO_FORMATION"));

        moveposition.SetPosition(Card.attribute);
        var tale = paneldetail.Scroll();
        tale.Label(Card.name_yomi, 27);
        tale.Sentence(Card.flavortext, TextWidth, Letters).Aligned(TextAlign.Center);

        tabs = MakeTabs(Soldier.IsTreasure(Card.attribute)
            ? [("Button_Ability2", "Effect"), ("Button_Detail2", "Tale")]
            : [("Button_Ability", "Skills"), ("Button_Formation", "Formation"), ("Button_Move", "Movement"), ("Button_Detail", "Tale")]);
        tabs[0].IsOn.Value = true;
        ShowPanel(tabs[0]);
    }

    void ChooseTab(Toggle? tab)
    {
        if (tab is null or { IsOn.Value: true })
            return;
        SoundManager.PlaySE(SE.Choose);
        foreach (var other in tabs)
            other.IsOn.Value = other == tab;
        ShowPanel(tab);
    }

    void ShowPanel(Toggle tab)
    {
        panelability.Active = tab.Node.Name is "Button_Ability" or "Button_Ability2";
        panelformation.Active = tab.Node.Name == "Button_Formation";
        panelmove.Active = tab.Node.Name == "Button_Move";
        paneldetail.Active = tab.Node.Name is "Button_Detail" or "Button_Detail2";
    }
}
