namespace Morvesk;

/// <summary>
/// Preloads what the battle needs for the player's deck and the field, while the player waits for an opponent. It is destroyed with the screen that
/// created it, unless the battle takes it over.
/// </summary>
sealed class BattlePreloader(Node node) : GameComponent(new("Baggage", node))
{
    Node? assets;
    (int Deck, int? Field) content;

    /// <summary>Each call replaces the last deck and field.</summary>
    /// <param name="field">Null if the field isn't known yet.</param>
    public void Preload(user_decks deck, staticdata.Stage? field = null)
    {
        if (content == (deck.deck_id, field?.ID))
            return;
        content = (deck.deck_id, field?.ID);
        var before = assets;
        assets = new("Content", Node);
        var pictures = new CardPictures(assets);
        var leader = Data.Card.GetCardData(deck.general_card_id);
        if (field is not null)
            StartLoading(() => All(
                pictures.PreloadOnce<Sprite>(field.AssetBundle(), field.asset_name),
                pictures.PreloadOnce<Sprite>(field.AssetBundle(), field.AssetCutsceneBackground())));
        if (leader is not null)
            StartLoading(() => pictures.PreloadOnce<PuppetSheet>(leader.AssetBundleCutin(), leader.AssetPuppet()));
        foreach (var card in deck.deck_card_ids.Concat(deck.adjutant_general_card_ids).Select(Data.Card.GetCardData).Append(leader).OfType<staticdata.Card>())
            StartLoading(() => pictures.PreloadOnce(card, isOwn: true));
        before?.Destroy(); // shared assets stay loaded

        void StartLoading(Func<Task> load) => _ = assets.Run(load);
    }

    /// <summary>Keeps everything loaded until the next screen is open. By then a battle has loaded it too, and other screens don't need it.</summary>
    public void KeepForNextScreen()
    {
        Node.KeepAcrossScenes();
        var last = SceneManager.GetCurrentScene();
        Run(async () =>
        {
            await Until(() => SceneManager.GetCurrentScene() is { IsCompleteInitialize: true } next && next != last);
            Node.Destroy();
        });
    }
}
