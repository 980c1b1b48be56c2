using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>The stats, skills and reach of the card that is selected in the deck editor.</summary>
public sealed class DeckCardStatus : GameComponent
{
    const float RowWidth = 296, WideRowWidth = 430, Cell = 19, FigureWidth = 132, FigureHeight = 157, Numbers = 24, Foot = 32;

    readonly Text nameText;
    readonly Image typeImage;
    readonly Image cutinImage;
    readonly Text costText, attackText, healthText;
    readonly Node view;
    readonly CardMovePosition movePosition;
    readonly MenuSendData menu = new() { sceneid = SceneName.SceneDeckChange };
    Node? rows;

    public DeckCardStatus(Node place, Action close) : base(place)
    {
        var paper = place.Covered("panel-parchment", Ground.Kind.Parchment);
        cutinImage = paper.Picture(FigureWidth, FigureHeight).At(Anchor.BottomLeft, 18, Foot + Numbers);
        var numbers = paper.Place(FigureWidth, Numbers, "Numbers").At(Anchor.BottomLeft, 20, Foot).Row(4);
        var sheet = paper.Inside(154, 16, 24, 26);
        _ = new Zone(place);
        var head = sheet.Top(44, gap: 4);
        typeImage = head.Picture(40, 40).At(Anchor.Left);
        nameText = head.Label("", 28).Within(330).At(Anchor.Left, 50);
        (costText, attackText, healthText) = (Number("cost"), Number("attack"), Number("health"));
        place.RoundButton("Button_CloseStatus", "close", close, size: 60, style: ButtonStyle.Red).At(Anchor.TopRight, 4, 8);
        view = sheet.Rest();
        movePosition = new CardMovePosition(view) { iconW = Cell, iconH = Cell }.At(Anchor.Right, 8, 8);
        place.Hide();

        Text Number(string sign)
        {
            var pair = numbers.Row(1);
            pair.Icon(sign, Numbers);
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
        typeImage.Show("", $"icon-{SoldierSigns.Of(card.attribute)}-dark");
        (costText.Value, attackText.Value, healthText.Value) = ($"{card.cost}", $"{card.atk}", $"{card.hp}");
        costText.Node.Parent!.Active = card.attribute != Soldier.Leader;
        attackText.Node.Parent!.Active = healthText.Node.Parent!.Active = card.attribute != Soldier.Treasure;
        movePosition.Node.Active = card.attribute != Soldier.Treasure;
        if (card.attribute != Soldier.Treasure)
            movePosition.SetPosition(card.attribute);

        rows?.Parent!.Parent!.Destroy();
        var width = card.attribute == Soldier.Treasure ? WideRowWidth : RowWidth;
        var list = view.Place(width, view.Size.Y, "Skills").At(Anchor.Left);
        rows = list.Scroll(6);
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
