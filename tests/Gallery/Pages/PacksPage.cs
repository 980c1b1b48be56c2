namespace Morvesk.Gallery;

/// <summary>Opens packs with any cards and signs, without buying them. A tap on a choice goes on to the next.</summary>
public static class PacksPage
{
    const int Common = 1, Uncommon = 2, Rare = 3, Epic = 4, Most = 10;

    static readonly string[] Rarities = ["common", "uncommon", "rare", "epic"];

    static readonly (string Words, PackSigns? Signs)[] AllSigns =
    [
        ("Signs by chance", null), ("No sign", default(PackSigns)), ("The lamp", new(true, false, false)), ("The wheel", new(false, true, false)),
        ("Lamp and wheel", new(true, true, false)), ("The beast", new(false, false, true)), ("Lamp and beast", new(true, false, true)),
        ("Wheel and beast", new(false, true, true)), ("All signs", new(true, true, true)),
    ];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.Scenes.Define(SceneName.SceneShopGacha, static node => new Back(node));
        var column = page.Column();
        var number = Choice("Number", Most - 1, [.. Enumerable.Range(1, Most).Select(static number => number == 1 ? "One pack" : $"{number} packs")]);
        var best = Choice("Best", Epic - 1, [.. Rarities.Select(static rarity => $"The best is {rarity}")]);
        var alike = Choice("Alike", 0, "Others are mixed", "All are alike");
        var signs = Choice("Signs", 0, [.. AllSigns.Select(static stage => stage.Words)]);
        var atOnce = Choice("AtOnce", stage.LocalStore.GetPackAutoPerform() ? 1 : 0, "Turn them one by one", "Cards face up");
        column.GoldButton("Button_Open", "Open them", "cards", () =>
        {
            var settings = stage.LocalStore.GetSetting();
            settings.pack_auto = atOnce();
            stage.LocalStore.SetSetting(settings);
            // The best lies second, so that something comes before it.
            int[] usual = [Common, 0, Common, Rare, Uncommon, Common, Uncommon, Common, Common, Rare];
            var rarities = usual.Take(number() + 1).Select(rarity => alike() == 1 || rarity == 0 || rarity > best() + 1 ? best() + 1 : rarity).ToArray();
            Open(stage, number() == 0 ? [best() + 1] : rarities, AllSigns[signs()].Signs);
        }, width: 420);

        Func<int> Choice(string name, int chosen, params string[] words)
        {
            PushButton button = null!;
            button = column.DarkButton($"Button_{name}", words[chosen], "", () => button.Label = words[chosen = (chosen + 1) % words.Length], width: 420);
            return () => chosen;
        }
    }

    /// <param name="signs">The <see cref="PackSigns"/>, or none to leave it to chance.</param>
    public static void Open(Stage stage, IEnumerable<int> rarities, object? signs = null)
    {
        var cards = stage.SD.sd_Card.Where(static card => card.pack != 0 && card.houmotsu_lv < 2).ToLookup(static card => card.rarity);
        stage.DATA.buy_result = new() { card_list = [.. rarities.Select(rarity => new pack_card_list { card_ids = [cards[rarity].ElementAt(stage.Random.Next(cards[rarity].Count())).ID] })] };
        stage.Instance<SceneManager>().GetPart<PartsTitle>(SceneName.PartsTitle)?.Out();
        stage.Instance<SceneManager>().SetScene(SceneName.SceneHomeShopPackPerform, signs);
    }

    /// <summary>The way to the packs leads to the next draw.</summary>
    sealed class Back(Node node) : SceneBase(node)
    {
        protected override Task InitializeScreenCoroutine()
        {
            SceneManager.SetScene("Packs");
            return Task.CompletedTask;
        }
    }
}
