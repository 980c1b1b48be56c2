namespace Morvesk;

/// <summary>The three decks with which somebody can fight who has none, and whom each of them meets.</summary>
static class FixedDecks
{
    public const int Count = 3;

    extension(BattleSettings settings)
    {
        /// <summary>Goes into a battle with one of them.</summary>
        public void TakeFixedDeck(Stage stage, int deck) => (settings.deckplayer, settings.deckenemy) = (deck, stage.LocalStore.GetEnemyID(deck));
    }
}
