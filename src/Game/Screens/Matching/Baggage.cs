namespace Morvesk;

/// <summary>
/// Preloads what the battle needs for the player's deck and the field, while the player waits for an opponent. It is destroyed with the screen that
/// created it, unless the battle takes it over.
/// </summary>
sealed class Baggage(Node node) : GameComponent(new("Baggage", node))
{
    Node? packed;
    (int Deck, int? Field) content;

    /// <summary>Each call replaces the last deck and field.</summary>
    /// <param name="field">Null if the field isn't known yet.</param>
    public void Pack(user_decks deck, staticdata.Stage? field = null)
    {
        if (content == (deck.deck_id, field?.ID))
            return;
        content = (deck.deck_id, field?.ID);
        var before = packed;
        packed = new("Content", Node);
        var pictures = new CardPictures(packed);
        var leader = Data.Card.GetCardData(deck.general_card_id);
        if (field is not null)
            Bring(() => All(pictures.Load<Sprite>(field.AssetBundle(), field.asset_name), pictures.Load<Sprite>(field.AssetBundle(), field.AssetScenery())));
        if (leader is not null)
            Bring(() => pictures.Load<PuppetSheet>(leader.AssetBundleCutin(), leader.AssetPuppet()));
        foreach (var card in deck.deck_card_ids.Concat(deck.adjutant_general_card_ids).Select(Data.Card.GetCardData).Append(leader).OfType<staticdata.Card>())
            Bring(() => pictures.Load(card, isOwn: true));
        before?.Destroy(); // shared assets stay loaded

        void Bring(Func<Task> pictures) => _ = packed.Run(pictures);
    }

    /// <summary>Keeps everything loaded until the next screen is open. By then a battle has loaded it too, and other screens don't need it.</summary>
    public void ComeAlong()
    {
        Node.Survive();
        var last = SceneManager.GetCurrentScene();
        Run(async () =>
        {
            await Until(() => SceneManager.GetCurrentScene() is { IsCompleteInitialize: true } next && next != last);
            Node.Destroy();
        });
    }
}
