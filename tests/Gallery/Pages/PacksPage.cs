namespace Morvesk.Gallery;

/// <summary>Opens packs with any cards and signs, without buying them. A tap on a choice goes on to the next.</summary>
public static class PacksPage
{
    const int Common = 1, Uncommon = 2, Rare = 3, Epic = 4, MaxPacks = 10;

    static readonly string[] Rarities = ["common", "uncommon", "rare", "epic"];

    static readonly (string Label, PackSigns? Signs)[] AllSigns =
    [
        ("Signs by chance", null), ("No sign", default(PackSigns)), ("The lamp", new(true, false, false)), ("The wheel", new(false, true, false)),
        ("Lamp and wheel", new(true, true, false)), ("The beast", new(false, false, true)), ("Lamp and beast", new(true, false, true)),
        ("Wheel and beast", new(false, true, true)), ("All signs", new(true, true, true)),
    ];

    public static void Build(Node page)
    {
        var stage = page.Stage;
        stage.Scenes.Define(SceneName.SceneShopGacha, static node => new Redirect(node, "Packs"));
        var column = page.Column();
        var getNumberIndex = AddChoice("Number", MaxPacks - 1,
            [.. Enumerable.Range(1, MaxPacks).Select(static number => number == 1 ? "One pack" : $"{number} packs")]);
        var getBestIndex = AddChoice("Best", Epic - 1, [.. Rarities.Select(static rarity => $"The best is {rarity}")]);
        var getAlike = AddChoice("Alike", 0, "Others are mixed", "All are alike");
        var getSignsIndex = AddChoice("Signs", 0, [.. AllSigns.Select(static choice => choice.Label)]);
        var getFaceUp = AddChoice("AtOnce", stage.LocalStore.GetPackAutoPerform() ? 1 : 0, "Turn them one by one", "Cards face up");
        column.GoldButton("Button_Open", "Open them", "cards", () =>
        {
            var settings = stage.LocalStore.GetSetting();
            settings.pack_auto = getFaceUp();
            stage.LocalStore.SetSetting(settings);
            // The best lies second, so that something comes before it.
            int[] defaultRarities = [Common, 0, Common, Rare, Uncommon, Common, Uncommon, Common, Common, Rare];
            var rarities = defaultRarities.Take(getNumberIndex() + 1)
                .Select(rarity => getAlike() == 1 || rarity == 0 || rarity > getBestIndex() + 1 ? getBestIndex() + 1 : rarity).ToArray();
            Open(stage, getNumberIndex() == 0 ? [getBestIndex() + 1] : rarities, AllSigns[getSignsIndex()].Signs);
        }, width: 420);

        Func<int> AddChoice(string name, int chosen, params string[] labels)
        {
            PushButton button = null!;
            button = column.DarkButton($"Button_{name}", labels[chosen], "", () => button.Label = labels[chosen = (chosen + 1) % labels.Length], width: 420);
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
}
