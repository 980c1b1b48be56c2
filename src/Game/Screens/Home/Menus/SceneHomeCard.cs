namespace Morvesk;

/// <summary>Decks and cards.</summary>
public sealed class SceneHomeCard : HomeMenu
{
    public SceneHomeCard(Node node) : base(node, "Cards")
    {
        Tile("Button_Deck", "deck", "formation", "Decks", "Build and change your armies");
        Tile("Button_Card", "cards", "cards", "Your cards", "All that march with you");
        Tile("Button_Mix", "mix", "stronger", "Mix treasures", "Copies make a treasure stronger");
        Tile("Button_List", "book", "book", "Card book", "Everyone and everything there is");
    }

    public override int Music => BGM.Cards;

    protected override void Choose(string button)
    {
        var screen = button switch
        {
            "Button_Deck" => SceneName.SceneSelectDeckMake,
            "Button_Card" => SceneName.SceneCardList,
            "Button_Mix" => SceneName.SceneMixBase,
            "Button_List" => SceneName.SceneCardBook,
            _ => "",
        };
        if (screen.Length == 0)
            return;
        SoundManager.PlaySE(SE.Accept);
        SceneManager.SetScene(screen);
    }
}
