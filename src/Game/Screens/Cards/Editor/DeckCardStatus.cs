using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The stats, skills and reach of the card that is selected in the deck editor.</summary>
public sealed class DeckCardStatus : GameComponent
{
    const float RowWidth = 296, WideRowWidth = 430, CellSize = 19, FigureWidth = 132, FigureHeight = 157, NumberHeight = 24, BottomMargin = 32;

    readonly Text nameText;
    readonly Image typeImage;
    readonly Image cutinImage;
    readonly Text costText, attackText, healthText;
    readonly Node view;
    readonly CardMovePosition movePosition;
    readonly MenuSendData menu = new() { sceneid = SceneName.SceneDeckChange };
    Node? rows;

    public DeckCardStatus(Node node, Action close) : base(node)
    {
        var paper = node.Panel("panel-parchment", Ground.Kind.Parchment);
        cutinImage = paper.Picture(FigureWidth, FigureHeight).At(Anchor.BottomLeft, 18, BottomMargin + NumberHeight);
        var numbers = paper.Box(FigureWidth, NumberHeight, "Numbers").At(Anchor.BottomLeft, 20, BottomMargin).Row(4);
        var sheet = paper.Inset(154, 16, 24, 26);
        _ = new HitArea(node);
        var header = sheet.Top(44, gap: 4);
        typeImage = header.Picture(40, 40).At(Anchor.Left);
        nameText = header.Label("", 28).FitWidth(330).At(Anchor.Left, 50);
        (costText, attackText, healthText) = (AddNumber("cost"), AddNumber("attack"), AddNumber("health"));
        node.RoundButton("Button_CloseStatus", "close", close, size: 60, style: ButtonStyle.Red).At(Anchor.TopRight, 4, 8);
        view = sheet.RemainingSpace();
        movePosition = new CardMovePosition(view) { iconW = CellSize, iconH = CellSize }.At(Anchor.Right, 8, 8);
        node.Hide();

        Text AddNumber(string sign)
        {
            var pair = numbers.Row(1);
            pair.Icon(sign, NumberHeight);
            return pair.Label("", 22);
        }
    }

    /// <summary>Fills the panel and shows it.</summary>
    public void Show(staticdata.Card card)
    {
        var master = SDataPool.Of(SD);
        (menu.ability, menu.formation) = (card.Abilities(master), card.Formations(master));
        nameText.Value = card.name;
        cutinImage.Sprite = null;
        _ = cutinImage.Load(card.AssetBundleCutin(), card.AssetCutin());
        typeImage.Show("", $"icon-{SoldierSigns.GetIconName(card.attribute)}-dark");
        (costText.Value, attackText.Value, healthText.Value) = ($"{card.cost}", $"{card.atk}", $"{card.hp}");
        costText.Node.Parent!.Active = card.attribute != SoldierKind.Leader;
        attackText.Node.Parent!.Active = healthText.Node.Parent!.Active = card.attribute != SoldierKind.Treasure;
        movePosition.Node.Active = card.attribute != SoldierKind.Treasure;
        if (card.attribute != SoldierKind.Treasure)
            movePosition.SetPosition(card.attribute);

        rows?.Parent!.Parent!.Destroy();
        var width = card.attribute == SoldierKind.Treasure ? WideRowWidth : RowWidth;
        var list = view.Box(width, view.Size.Y, "Skills").At(Anchor.Left);
        rows = list.ScrollList(6);
        foreach (var id in card.ability.Where(id => id != 0))
            new AbilityInformation(rows, width, OpenMenu, 19).Initialize(id, isDeckEdit: true);
        foreach (var id in card.formation.Where(id => id != 0))
            new AbilityInformation(rows, width, OpenMenu, 19).InitializeFormation(id);
        Node.Show();
    }

    public void Hide() => Node.Hide();

    void OpenMenu()
    {
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneGameMenuSkill, menu);
    }
}
