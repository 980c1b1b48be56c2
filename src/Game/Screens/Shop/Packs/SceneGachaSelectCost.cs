using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>Asks how packs are to be paid, and buys them.</summary>
public sealed class SceneGachaSelectCost : SceneBase
{
    const float Frame = 260, RowHeight = 116, Gap = 10;

    readonly Window window;
    readonly Text textmessage;
    readonly Node parentpartscost;
    readonly List<(int Index, PartsGachaSelectCost Row)> rows = [];
    readonly Till till;
    GachaCostParam gachaparam = null!;
    ShopGacha gachadata = null!;

    public SceneGachaSelectCost(Node node) : base(node)
    {
        till = new(Stage);
        window = Window("Your choice");
        window.CloseButton(Cancel);
        textmessage = window.Inside.Top(88).Sentence("", 500, 25).Aligned(TextAlign.Center);
        parentpartscost = window.Inside.Rest().Column(Gap);
    }

    /// <summary>Packs that the player wants.</summary>
    /// <param name="action">Gets the pack, what it was paid with and the number, once they are bought.</param>
    public sealed record GachaCostParam(int id, int num, Action<int, int, int> action);

    protected override async Task BeforeInitializeScreen()
    {
        gachaparam = (GachaCostParam)Argument!;
        gachadata = Data.Shop.GetGachaInfo(gachaparam.id) ?? throw new Failure($"There is no pack {gachaparam.id}.");
        textmessage.Value = Home("MESSAGE_GACHA_SELECT_COST_1", gachaparam.num > 1 ? $"{gachadata.name} x{gachaparam.num}" : gachadata.name);

        // Jade first, then copper, then the others.
        var kinds = gachadata.cost_type;
        foreach (var index in Enumerable.Range(0, kinds.Length).Where(index => kinds[index] != 0).OrderBy(index => Rank(kinds[index])))
            rows.Add((index, new(parentpartscost, () => Choose(index))));
        window.Height = Frame + rows.Count * (RowHeight + Gap);
        await All(rows.Select(cost => cost.Row.InitializeIconAsync(kinds[cost.Index], gachadata.cost_id[cost.Index])));
        ShowCosts();
    }

    /// <summary>Jade may have been bought meanwhile, and the purse can be seen behind this question.</summary>
    public override void UpdateScene()
    {
        ShowCosts();
        RPCPc.GetPC().updateparams.ForceNotify();
    }

    public override bool BeforeTap(Node element) => !till.IsBusy;

    static int Rank(int kind) => kind switch { ItemKind.Jade => 0, ItemKind.Copper => 1, _ => 2 };

    void ShowCosts()
    {
        foreach (var (index, row) in rows)
            row.SetCost(index, gachadata.cost_type[index], gachadata.cost_id[index], gachadata.cost_num[index] * gachaparam.num);
    }

    async Task Choose(int index)
    {
        var (kind, id, price) = (gachadata.cost_type[index], gachadata.cost_id[index], gachadata.cost_num[index]);
        if (Stage.MpInductionCheck(kind, id, price * gachaparam.num))
        {
            SoundManager.PlaySE(SE.OpenMenu);
            await Stage.PurchaseInduction();
            return;
        }
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneShopConfirm,
            new ParamShopConfirm(gachaparam.id, gachadata.name, gachaparam.num, index, kind, id, price, () => Launch(() => OnConfirm(index))));
    }

    async Task OnConfirm(int index)
    {
        if (!await till.Buy(gachaparam.id, index, gachadata.cost_type[index], gachaparam.num, (SceneName.SceneShopGacha, 0)))
            return;
        RPCPc.GetPC().updateparams.Value = 1;
        gachaparam.action(gachaparam.id, gachadata.cost_id[index], gachaparam.num);
        SceneManager.RemoveScene(SceneID);
    }
}
