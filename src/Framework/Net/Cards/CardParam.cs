using R3;

namespace Morvesk;

/// <summary>A card and the player's copies of it. Screens for choosing cards count the chosen ones in entries of their own.</summary>
public sealed class CardParam
{
    readonly Stage stage;

    /// <summary>An entry without copies.</summary>
    public CardParam(Stage stage, int cardallid) : this(stage, new user_cards { card_id = cardallid }) { }

    public CardParam(Stage stage, user_cards cparam)
    {
        (this.stage, ID) = (stage, cparam.card_id);
        carddata = stage.Data.Card.GetCardData(ID);
        Update(cparam);
    }

    public int ID { get; }

    /// <summary>Null for a card that the master data lack.</summary>
    public staticdata.Card? carddata { get; }

    /// <summary>How many copies the player has.</summary>
    public ReactiveProperty<int> number { get; } = new();

    /// <summary>1 protects the card from being given up.</summary>
    public ReactiveProperty<int> bookmark { get; } = new();

    /// <summary>Whether the card has the NEW mark.</summary>
    public ReactiveProperty<bool> isnew { get; } = new();

    public void Update(user_cards cparam)
    {
        number.Value = cparam.card_num;
        bookmark.Value = cparam.protection;
        isnew.Value = stage.LocalStore.isNew(NEWID.CARD, ID);
    }
}
