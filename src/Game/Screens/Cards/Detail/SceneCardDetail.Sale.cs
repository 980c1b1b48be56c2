using QaGameLib.BattleCore;

namespace Morvesk;

// Protecting a card and selling a copy of it.
partial class SceneCardDetail
{
    int Price => Data.Card.GetDestroyRarityValue(Card.rarity);

    /// <param name="isForeign">Whether the player doesn't own this card of the book. The screen then says how to get it.</param>
    void ShowSale(bool isList, bool isForeign)
    {
        destroyButton.Node.Active = meritText.Node.Parent!.Active = isList;
        nameText.At(isList ? -36 : 0, 8); // clear of the counter
        meritText.Value = ShopTextController.EpText(RPCPc.GetCurrentEP());
        bookInformation.Active = isForeign && Card.get_item is >= 1 and <= 5;
        if (bookInformation.Active)
            bookText.Value = Home($"CARDBOOK_INFO_{Card.get_item}");
    }

    void UpdateBookmark(int protection)
    {
        var isProtected = protection != 0;
        bookmark.Label = isProtected ? "Protected" : "Protect";
        bookmark.Style = isProtected ? ButtonStyle.Gold : ButtonStyle.Dark;
        isDestroy = !isProtected && Card.attribute is not (Soldier.Leader or Soldier.Treasure) && Card.pack != 0 && cardParam.number.Value > 0;
        destroyButton.Interactable = isDestroy;
        destroyButton.Label = isDestroy || isProtected ? $"Sell for {Price}" : "Can't be sold";
    }

    void AskToSell()
    {
        SoundManager.PlaySE(SE.OpenMenu);
        var now = RPCPc.GetCurrentEP();
        SceneManager.AddScene(SceneName.SceneCardConfirm, new CardConfirm
        {
            name = Card.name, decks = Stage.RPCDeck.CountDecksThatNeed([new() { card_id = cardParam.ID, card_num = 1 }]),
            destroyvalue = Price, nowvalue = now, newvalue = Math.Min(MeritChange.Most, now + Price), listener = () => Launch(Sell),
        });
    }

    async Task Sell()
    {
        // Only the next login shows whether an unanswered sale went through.
        await OrTitle(RPCCard.DestroyCardAsync(cardParam.ID, 1));
        // The question closes first, or the grid below would resume twice.
        await Until(() => SceneManager.GetCurrentScene() == this && !SceneManager.isLock());
        SceneManager.RemoveScene(SceneID);
    }
}
