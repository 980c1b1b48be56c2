using ShopGacha = staticdata.ShopGacha;

namespace Morvesk;

/// <summary>Asks how to pay for packs, and buys them.</summary>
public sealed class SceneGachaSelectCost : SceneBase
{
    const float FrameHeight = 260, RowHeight = 116, Gap = 10;

    readonly Window window;
    readonly Text messageText;
    readonly Node costParent;
    readonly List<(int Index, PartsGachaSelectCost Row)> rows = [];
    readonly Checkout checkout;
    GachaCostParam gachaParam = null!;
    ShopGacha gachaData = null!;

    public SceneGachaSelectCost(Node node) : base(node)
    {
        checkout = new(Stage);
        window = Window("Your choice");
        window.CloseButton(Cancel);
        messageText = window.Content.Top(88).Paragraph("", 500, 25).Aligned(TextAlign.Center);
        costParent = window.Content.RemainingSpace().Column(Gap);
    }

    /// <summary>The packs to buy.</summary>
    /// <param name="action">Called after the purchase, with the pack, the currency and the number.</param>
    public sealed record GachaCostParam(int id, int num, Action<int, int, int> action);

    protected override async Task BeforeInitializeScreen()
    {
        gachaParam = (GachaCostParam)Argument!;
        gachaData = Data.Shop.GetGachaInfo(gachaParam.id) ?? throw new Failure($"There is no pack {gachaParam.id}.");
        messageText.Value = GetHomeText("MESSAGE_GACHA_SELECT_COST_1", gachaParam.num > 1 ? $"{gachaData.name} × {gachaParam.num}" : gachaData.name);

        // Jade first, then copper, then the others.
        var kinds = gachaData.cost_type;
        foreach (var index in Enumerable.Range(0, kinds.Length).Where(index => kinds[index] != 0).OrderBy(index => Rank(kinds[index])))
            rows.Add((index, new(costParent, () => Choose(index))));
        window.Height = FrameHeight + rows.Count * (RowHeight + Gap);
        await All(rows.Select(cost => cost.Row.InitializeIconAsync(kinds[cost.Index], gachaData.cost_id[cost.Index])));
        ShowCosts();
    }

    /// <summary>The player may have bought jade meanwhile, and their purse is visible behind this window.</summary>
    public override void UpdateScene()
    {
        ShowCosts();
        RPCPc.GetPC().updateparams.ForceNotify();
    }

    public override bool AcceptTap(Node element) => !checkout.IsBusy;

    static int Rank(int kind) => kind switch { ItemKind.Jade => 0, ItemKind.Copper => 1, _ => 2 };

    void ShowCosts()
    {
        foreach (var (index, row) in rows)
            row.SetCost(index, gachaData.cost_type[index], gachaData.cost_id[index], gachaData.cost_num[index] * gachaParam.num);
    }

    async Task Choose(int index)
    {
        var (kind, id, price) = (gachaData.cost_type[index], gachaData.cost_id[index], gachaData.cost_num[index]);
        if (Stage.MpInductionCheck(kind, id, price * gachaParam.num))
        {
            SoundManager.PlaySE(SE.OpenMenu);
            await Stage.PurchaseInduction();
            return;
        }
        SoundManager.PlaySE(SE.Tap);
        SceneManager.AddScene(SceneName.SceneShopConfirm,
            new ParamShopConfirm(gachaParam.id, gachaData.name, gachaParam.num, index, kind, id, price, () => RunGuarded(() => OnConfirm(index))));
    }

    async Task OnConfirm(int index)
    {
        if (!await checkout.Buy(gachaParam.id, index, gachaData.cost_type[index], gachaParam.num, (SceneName.SceneShopGacha, 0)))
            return;
        RPCPc.GetPC().updateparams.Value = 1;
        gachaParam.action(gachaParam.id, gachaData.cost_id[index], gachaParam.num);
        SceneManager.RemoveScene(SceneID);
    }
}
