namespace Morvesk;

/// <summary>Decks and cards.</summary>
public sealed class SceneHomeCard : HomeMenu
{
    public SceneHomeCard(Node node) : base(node, "Cards")
    {
        AddTile("Button_Deck", "deck", "formation", "Decks", "Build and change your armies", () => GoTo(SceneName.SceneSelectDeckMake));
        AddTile("Button_Card", "cards", "cards", "Your cards", "All who march with you", () => GoTo(SceneName.SceneCardList));
        AddTile("Button_Mix", "mix", "stronger", "Mix treasures", "Copies make a treasure stronger", () => GoTo(SceneName.SceneMixBase));
        AddTile("Button_List", "book", "book", "Card book", "Everyone and everything there is", () => GoTo(SceneName.SceneCardBook));
    }

    public override int Music => BGM.Cards;
}
