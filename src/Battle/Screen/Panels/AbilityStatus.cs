using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>Names the triggered skill, with a picture of its owner. The battle doesn't wait for it.</summary>
sealed class AbilityStatus : BattlePart, IAbilityStatus
{
    /// <summary>The banner grows with its text.</summary>
    const float Width = 600, Height = 150, TextWidth = Width - PictureWidth - 3 * Padding, VerticalPadding = 78;

    const float MoveSeconds = 0.25f, SecondsToRead = 2;

    /// <summary>The picture shows a part of a wider band, in which the figure stands a third from the left.</summary>
    const float PictureWidth = 190, PictureHeight = 106, Padding = 20, BandWidth = 440, BandX = 0.33f;

    static readonly Vector2 ShownPosition = new(0, 370), HiddenPosition = new(0, 680);

    readonly Group abilityBG;
    readonly Image unitImage, treasureImage;
    readonly Text unitName, abilityName, abilityText;
    Sequence? abilitySeq;

    public AbilityStatus(Node node) : base(node)
    {
        Stage.Register<IAbilityStatus>(this);
        Stage.Register(this);
        var banner = new Node("AbilityStatus", node) { Size = new(Width, Height), Position = HiddenPosition };
        abilityBG = new(banner) { Opacity = 0, CatchesPointer = false };
        var page = banner.Panel("panel-lacquer", Ground.Kind.Lacquer);

        var window = page.Box(PictureWidth, PictureHeight);
        window.Position = new((PictureWidth - Width) / 2 + Padding, 3);
        _ = new Clip(window);
        unitImage = window.Picture(BandWidth, BandWidth * 9 / 32);
        unitImage.Node.Position = new(BandWidth * (0.5f - BandX), 0);
        treasureImage = window.Picture(89, PictureHeight);
        unitName = window.Label("", 20).FitWidth(PictureWidth - 16).At(Anchor.Bottom, 0, 2);
        unitName.Outline = new(Colours.Lacquer, 4);

        var texts = page.Inset(PictureWidth + 2 * Padding, 14, Padding, 20).Column(gap: 2);
        texts.Get<Column>()!.Align = new(0, 0.5f);
        abilityName = texts.Label("", 26).FitWidth(TextWidth);
        abilityName.Tint = Colours.Heading;
        abilityText = texts.Paragraph("", TextWidth, 19).Aligned(TextAlign.Left);
        abilityText.LineHeight = 1.25f;
    }

    public void SetAbilityData(UnitParams unit, Ability ability)
    {
        // The last banner's end would hide this one early.
        abilitySeq?.Kill();
        var card = unit.GetCardData();
        unitName.Value = card.name;
        unitImage.Show(card.AssetBundleCutin(), card.AssetWidePicture());
        treasureImage.Node.Active = unit.IsSpell;
        if (unit.IsSpell)
            treasureImage.Show(card.AssetBundleCutin(), card.AssetCutin());
        var entry = Array.Find(SD.sd_AbilityList, row => row.ID == ability.detail_id);
        // A treasure's skill has the card's name.
        unitName.Node.Active = entry?.name != card.name;
        var text = entry?.description ?? ability.text;
        if (unit.Owner == BattleData.enemyActor)
            text = GetGameText("SKILL_OF_ENEMY", InsertLeaderName(text));
        (abilityName.Value, abilityText.Value) = (entry?.name ?? ability.name, text);

        var banner = abilityBG.Node;
        banner.Size = new(Width, MathF.Max(Height, abilityText.GetPreferredHeight(TextWidth) + VerticalPadding));
        abilitySeq = this.Sequence()
            .With(abilityBG.Fade(1, MoveSeconds)).With(banner.Move(ShownPosition - new Vector2(0, (banner.Size.Y - Height) / 2), MoveSeconds, Ease.OutCubic))
            .Pause(SecondsToRead)
            .Then(abilityBG.Fade(0, MoveSeconds)).With(banner.Move(HiddenPosition, MoveSeconds, Ease.InCubic));
    }

    /// <summary>
    /// Skill texts address the card's owner: on the opponent's cards, "the opponent" means this player, who would misread it. This player's
    /// leader is therefore named, unless both leaders have the same name, or the text also calls this player's units enemies.
    /// </summary>
    string InsertLeaderName(string text)
    {
        var name = GameManager.GetLeaderName(BattleData.myActor);
        return text.Contains("enem") || name == GameManager.GetLeaderName(BattleData.enemyActor)
            ? text : text.Replace("the opponent", name, StringComparison.OrdinalIgnoreCase);
    }

    public void AbilityBGFade()
    {
        abilitySeq?.Kill();
        abilitySeq = this.Sequence().Then(abilityBG.Fade(0, MoveSeconds));
    }
}
