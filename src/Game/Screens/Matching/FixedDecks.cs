namespace Morvesk;

/// <summary>The three preset decks for players without one of their own, and the opponent for each of them.</summary>
static class FixedDecks
{
    public const int Count = 3;

    extension(BattleSettings settings)
    {
        /// <summary>Sets up a battle: the player gets this deck, and the computer the one that goes with it.</summary>
        public void UseFixedDecks(Stage stage, int playerDeck) =>
            (settings.deckplayer, settings.deckenemy) = (playerDeck, stage.LocalStore.GetEnemyID(playerDeck));
    }
}
