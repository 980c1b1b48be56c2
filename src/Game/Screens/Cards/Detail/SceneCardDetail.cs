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
    (Toggle Tab, Node Panel)[] tabs = [];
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

    public override async Task OnBack()
    {
        if (isviewcard)
        {
            await ViewCard();
            return;
        }
        SoundManager.StopVoice();
        Cancel();
    }

    async Task Protect()
    {
        if (cardparam.number.Value == 0)
            return;
        var isProtected = cardparam.bookmark.Value != 0;
        SoundManager.PlaySE(isProtected ? SE.Cancel : SE.Accept);
        await RPCCard.ProtectionCardAsync(cardparam.ID, !isProtected);
    }

    async Task Greet()
    {
        SoundManager.StopVoice();
        SoundManager.PlayVoice(cardparam.ID, Stage.Random.Next(2) == 0 ? Says.Name : Says.Greeting);
        await living.Greet();
    }

    void ExplainSkills()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneGameMenuSkill, menusenddata);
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
            new AbilityInformation(skills, TextWidth, ExplainSkills, Letters).Initialize(id, isDeckEdit: false);
        if (skills.Children.Count == 0)
            panelability.Sentence(Home("CARDDETAIL_NO_ABILITY"));

        var formations = panelformation.Scroll();
        foreach (var id in Card.formation.Where(id => id != 0).Distinct())
            new AbilityInformation(formations, TextWidth, ExplainSkills, Letters).InitializeFormation(id);
        if (formations.Children.Count == 0)
            panelformation.Sentence(Home("CARDDETAIL_NO_FORMATION"));

        moveposition.SetPosition(Card.attribute);
        var tale = paneldetail.Scroll();
        tale.Label(Card.name_yomi, 27);
        tale.Sentence(Card.flavortext, TextWidth, Letters).Aligned(TextAlign.Center);

        tabs = MakeTabs(Soldier.IsTreasure(Card.attribute)
            ? [("Button_Ability2", "Effect", panelability), ("Button_Detail2", "Tale", paneldetail)]
            :
            [
                ("Button_Ability", "Skills", panelability), ("Button_Formation", "Formation", panelformation),
                ("Button_Move", "Movement", panelmove), ("Button_Detail", "Tale", paneldetail),
            ]);
        ShowPanel(panelability);
    }

    void Turn(Node panel)
    {
        if (panel.Active)
            return;
        SoundManager.PlaySE(SE.Choose);
        ShowPanel(panel);
    }

    void ShowPanel(Node shown)
    {
        foreach (var panel in (Node[])[panelability, panelformation, panelmove, paneldetail])
            panel.Active = panel == shown;
        foreach (var (tab, panel) in tabs)
            tab.IsOn.Value = panel == shown;
    }
}
