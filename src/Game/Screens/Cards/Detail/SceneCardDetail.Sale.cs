using QaGameLib.BattleCore;

namespace Morvesk;

// Protecting a card and selling a copy of it.
partial class SceneCardDetail
{
    int Price => Data.Card.GetDestroyRarityValue(Card.rarity);

    /// <param name="isUnowned">Whether the player doesn't own this card of the book. The screen then says how to get it.</param>
    void ShowSaleOptions(bool isCollection, bool isUnowned)
    {
        sellButton.Node.Active = playerMeritText.Node.Parent!.Active = isCollection;
        nameText.At(isCollection ? -36 : 0, 8); // clear of the counter
        playerMeritText.Value = ShopTextController.EpText(RPCPc.GetCurrentEP());
        howToGetPanel.Active = isUnowned && Card.get_item is >= 1 and <= 5;
        if (howToGetPanel.Active)
            howToGetText.Value = GetHomeText($"CARDBOOK_INFO_{Card.get_item}");
    }

    void UpdateBookmark(int protection)
    {
        var isProtected = protection != 0;
        bookmark.Label = isProtected ? "Protected" : "Protect";
        bookmark.Style = isProtected ? ButtonStyle.Gold : ButtonStyle.Dark;
        isDestroy = !isProtected && Card.attribute is not (SoldierKind.Leader or SoldierKind.Treasure) && Card.pack != 0 && cardParam.number.Value > 0;
        sellButton.Interactable = isDestroy;
        sellButton.Label = isDestroy || isProtected ? $"Sell for {Price}" : "Can't be sold";
    }

    void ConfirmSale()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var now = RPCPc.GetCurrentEP();
        SceneManager.AddScene(SceneName.SceneCardConfirm, new CardConfirm
        {
            name = Card.name, decks = Stage.RPCDeck.CountDecksThatNeed([new() { card_id = cardParam.ID, card_num = 1 }]),
            destroyvalue = Price, nowvalue = now, newvalue = Math.Min(MeritChange.MaxMerit, now + Price), listener = () => RunGuarded(Sell),
        });
    }

    async Task Sell()
    {
        // Only the next login shows whether an unanswered sale went through.
        await OpenTitleOnFailure(RPCCard.DestroyCardAsync(cardParam.ID, 1));
        // The question closes first, or the grid below would resume twice.
        await Until(() => SceneManager.GetCurrentScene() == this && !SceneManager.isLock());
        SceneManager.RemoveScene(SceneID);
    }
}
