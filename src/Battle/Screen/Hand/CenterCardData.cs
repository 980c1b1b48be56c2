using System.Numerics;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A card from the hand, shown large in the middle, with its abilities and the button that plays it.</summary>
sealed class CenterCardData : BattlePart
{
    const float Scale = 0.9f, OpenSeconds = 0.2f, TextWidth = 516;

    /// <summary>Size of the painted card, and positions from its upper left corner.</summary>
    static readonly Vector2 CardSize = new(300, 400), CostPosition = new(43, 51), AttackPosition = new(43, 361), HealthPosition = new(257, 361);

    readonly Group CenterCardCG;
    readonly Node card;
    readonly Image cardImage, sign, abilityRange, abilityTypeImage;
    readonly StatPlate costText, atkText, hpText, abilityCostText, abilityAtkText, abilityHpText;
    readonly Text reason, leaderName, abilityName, abilityText, pageNumber;
    readonly ScrollView text;
    readonly Node otherCard;
    readonly PushButton deploy, use, nextButton;
    CardPage[] ability = [];
    int abilityIndex;
    UnitParams? shown;

    public CenterCardData(Node parent) : base(new Node("CenterCard", parent) { Active = false })
    {
        CenterCardCG = new(Node);
        var veil = new Node("Card_Veil", Node) { Size = new(2000) };
        _ = new Image(veil) { Tint = Colours.Lacquer with { A = 0.66f } };
        veil.OnTap(() =>
        {
            if (!Stage.Pointer.IsStray) // a double tap on a treasure opens it
                PutBack();
        });

        card = new Node("Card", Node) { Size = CardSize, Position = new(0, 238), Scale = new(Scale) };
        cardImage = new(new Node("Picture", card).Fill());
        (costText, atkText, hpText) = (CreatePlate("stat-cost", CostPosition), CreatePlate("stat-attack", AttackPosition),
            CreatePlate("stat-health", HealthPosition));

        var sheet = Node.Box(580, 262);
        sheet.Position = new(0, -84);
        var content = sheet.Parchment();
        var header = content.Top(40);
        sign = header.Picture(38, 38).At(Anchor.Left);
        abilityName = header.Label("", 25).Aligned(TextAlign.Left).FitWidth(330);
        leaderName = header.Note("", 150).Aligned(TextAlign.Right).At(Anchor.Right);
        var footer = content.Bottom(34, gap: 4);
        otherCard = footer.Row(4).At(Anchor.Left);
        abilityTypeImage = otherCard.Picture(34, 34);
        (abilityCostText, abilityAtkText, abilityHpText) = (new(otherCard, "stat-cost", 40), new(otherCard, "stat-attack", 40), new(otherCard, "stat-health", 40));
        pageNumber = footer.Note("", 90).Aligned(TextAlign.Right).At(Anchor.Right, -46, -4);
        var rest = content.RemainingSpace();
        text = new(rest);
        abilityText = text.Content.Paragraph("", TextWidth, 21).Aligned(TextAlign.Left);
        abilityText.LineHeight = 1.25f; // fits four lines
        _ = new Column(text.Content);
        _ = new FitContent(text.Content) { Width = false };
        abilityRange = sheet.Picture(120, 120);

        nextButton = Node.RoundButton("DataChange", "next", TurnPage, size: 72);
        nextButton.Node.Position = new(262, -188);
        Node.DarkButton("Card_Cancel", "Back", "", PutBack, width: 220).Node.Position = new(-170, -270);
        reason = Node.Label("", 24);
        reason.Node.Position = new(110, -266);
        deploy = AddPlayButton("CARD_DEPARTURE", "solo");
        use = AddPlayButton("CARD_USE", "star");

        PushButton AddPlayButton(string textId, string icon)
        {
            var button = Node.GoldButton("Card_Departure", GetGameText(textId), icon, Play, width: 310);
            button.Node.Position = new(110, -270);
            return button;
        }

        StatPlate CreatePlate(string picture, Vector2 position) =>
            new(card, picture) { Position = new(position.X - CardSize.X / 2, CardSize.Y / 2 - position.Y), Node = { Scale = new(3) } };
    }

    /// <summary>The card that is currently shown.</summary>
    public UnitParams? Card => Node.Active ? shown : null;

    public void SetData(UnitParams up)
    {
        var (record, data) = (up.ShownRecord, up.GetCardData());
        shown = up;
        cardImage.Show(data.AssetBundleCard(), data.AssetCard());
        costText.Show(record.cost, data.cost, isCost: true);
        atkText.Show(record.ATK(), record.maxatk);
        hpText.Show(record.HP(), record.maxhp);
        atkText.Node.Active = hpText.Node.Active = !up.IsSpell;
        leaderName.Value = Array.Find(SD.sd_Clan, clan => clan.ID == data.belonging)?.name ?? "";
        ability = CardPage.Of(record, GameManager.game.master);
        ShowPage(0);
        Open();
    }

    /// <summary>Returns the card to the hand.</summary>
    public void PutBack() => Stage.Get<BattleInput>().CancelSelection();

    public void ResetCard() => Node.Active = false;

    /// <summary>A turn may begin or end while the card is open, which changes whether it can be played.</summary>
    protected override void OnUpdate()
    {
        if (shown!.GetUnitStatus() != UNIT_STATUS.HAND)
        {
            ResetCard(); // the opponent destroyed it
            return;
        }
        var isMyTurn = BattleData.turnPlayer == BattleData.myActor;
        var refusal = RefusalNote.GetReasonId(shown);
        var canPlay = isMyTurn && refusal.Length == 0 && !GameManager.IsTutorial();
        deploy.Node.Active = canPlay && !shown.IsSpell;
        use.Node.Active = canPlay && shown.IsSpell;
        reason.Node.Active = isMyTurn && refusal.Length > 0;
        if (reason.Node.Active)
            reason.Value = GetGameText(refusal);
    }

    void Play()
    {
        SoundManager.PlaySE(SE.Tap);
        Stage.Get<BattleInput>().PlayOrAskForCell(shown!);
    }

    /// <summary>Shows the next page; after the last, the first.</summary>
    void TurnPage()
    {
        SoundManager.PlaySE(SE.Tap);
        ShowPage(ability.Length == 0 ? 0 : (abilityIndex + 1) % ability.Length);
    }

    void Open()
    {
        Node.Active = true;
        OnUpdate();
        CenterCardCG.Opacity = 0;
        CenterCardCG.Fade(1, OpenSeconds);
        card.Scale = new(Scale * 0.8f);
        card.ScaleTo(Scale, OpenSeconds, Ease.OutBack);
    }

    void ShowPage(int index)
    {
        abilityIndex = index;
        nextButton.Node.Active = ability.Length > 1;
        pageNumber.Value = ability.Length > 1 ? $"{index + 1} / {ability.Length}" : "";
        var page = ability.Length > 0 ? ability[index] : new CardPage("", "");
        abilityName.Value = page.Name;
        abilityText.Value = page.Text;
        text.FractionFromBottom = 1;
        var isPicture = page.Sign is not null && page.Text.Length == 0;
        (sign.Node.Active, abilityRange.Node.Active) = (page.Sign is not null && !isPicture, isPicture);
        if (page.Sign is var (bundle, name))
            (isPicture ? abilityRange : sign).Show(bundle, name);
        (abilityName.Node.Anchor, abilityName.Node.Pivot, abilityName.Node.Position) = (Anchor.Left, new(0, 0.5f), new(sign.Node.Active ? 48 : 0, 0));
        otherCard.Active = page.Card is not null;
        if (page.Card is not { } other)
            return;
        abilityTypeImage.Show("", $"icon-{other.GetSoldierTypeIconName()}-dark@34");
        abilityCostText.Show(other.cost, other.cost);
        abilityAtkText.Show(other.atk, other.atk);
        abilityHpText.Show(other.hp, other.hp);
        abilityAtkText.Node.Active = abilityHpText.Node.Active = other.GetSoldierTypeIconName() != "treasure";
    }
}
