namespace Morvesk;

/// <summary>The three preset decks for players without one of their own, and the opponent for each of them.</summary>
static class FixedDecks
{
    public const int Count = 3;

    extension(BattleSettings settings)
    {
        /// <summary>Sets up a battle with one of these decks.</summary>
        public void UseFixedDeck(Stage stage, int deck) => (settings.deckplayer, settings.deckenemy) = (deck, stage.LocalStore.GetEnemyID(deck));
    }
}
