namespace Morvesk;

/// <summary>
/// What a battle will show of the player's own deck and of the field, brought while he still waits for his opponent. It goes with the screen that
/// has packed it, unless the battle takes it over.
/// </summary>
sealed class Baggage(Node node) : GameComponent(new("Baggage", node))
{
    Node? packed;
    (int Deck, int? Field) content;

    /// <summary>Only the last deck and field count.</summary>
    /// <param name="field">None where nobody knows it yet.</param>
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
        before?.Destroy(); // what both have stays

        void Bring(Func<Task> pictures) => _ = packed.Run(pictures);
    }

    /// <summary>The next screen is the battle, and has it all once it is seen. If the way leads elsewhere, nobody needs it.</summary>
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
