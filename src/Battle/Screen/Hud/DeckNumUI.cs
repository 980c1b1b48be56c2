using staticdata;

namespace Morvesk;

/// <summary>Card counts of both sides' decks and discard piles, and of the player's hand.</summary>
sealed class DeckNumUI : BattlePart
{
    const int HAND_ORANGE = 8, HAND_RED = 9;

    static readonly Color Orange = new(1, 0.65f, 0.058f), Red = new(1, 0.239f, 0.243f);

    readonly Image sleeveB, sleeveT;
    readonly Text textdecknumB, textdecknumT, textTrashB, textTrashT, textHandB;

    public DeckNumUI(Node node) : base(node)
    {
        Stage.Register(this);
        (sleeveB, textdecknumB) = Count("Deck_Own", GameUI.uiB, -66, -338);
        (var sign, textTrashB) = Count("Trash_Own", GameUI.uiB, -6, -338);
        sign.Show("", "icon-discard@28");
        (sign, textHandB) = Count("Hand_Own", GameUI.uiB, 50, -338);
        sign.Show("", "icon-cards@28");
        (sleeveT, textdecknumT) = Count("Deck_Other", GameUI.uiT, -80, 484);
        (sign, textTrashT) = Count("Trash_Other", GameUI.uiT, -18, 484);
        sign.Show("", "icon-discard@28");
    }

    /// <summary>Shows each deck's card back beside its count.</summary>
    public void Initialize()
    {
        Show(sleeveB, GameManager.GetMyParams().Player.Sleeve);
        Show(sleeveT, GameManager.GetEnemyParams().Player.Sleeve);
        UpdateDeckData();

        static void Show(Image image, ItemSleeve? sleeve)
        {
            image.Node.Size = new(20, 27);
            if (sleeve is not null)
                image.Show(sleeve.AssetBundle(), sleeve.Asset());
        }
    }

    /// <summary>Called whenever a card has moved to another zone or changed sides.</summary>
    public void UpdateDeckData()
    {
        var (mine, other) = (BattleData.myActor, BattleData.enemyActor);
        var (deck, hand) = (GameManager.GetDeckNum(mine), GameManager.GetHandNum(mine));
        textdecknumB.Value = $"{deck}";
        textdecknumB.Tint = deck == 0 && BattleSettings.battle_type != BattleKind.PUZZLE ? Red : Color.White; // nobody draws in puzzles
        textTrashB.Value = $"{GameManager.GetTrashNum(mine)}";
        textHandB.Value = $"{hand}";
        textHandB.Tint = hand >= HAND_RED ? Red : hand >= HAND_ORANGE ? Orange : Color.White;
        textdecknumT.Value = $"{GameManager.GetDeckNum(other)}";
        textTrashT.Value = $"{GameManager.GetTrashNum(other)}";
    }

    static (Image Sign, Text Number) Count(string name, Node parent, float x, float y)
    {
        var sign = parent.Picture(28, 28);
        sign.Node.Position = new(x, y);
        var number = parent.Label("", 22).Aligned(TextAlign.Left);
        (number.Node.Name, number.Node.Pivot, number.Node.Position) = (name, new(0, 0.5f), new(x + 15, y));
        return (sign, number);
    }
}
