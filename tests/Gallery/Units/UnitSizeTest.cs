using R3;
using staticdata;

namespace Morvesk.Gallery;

/// <summary>A general with ten soldiers and two guards. Left arrow brings the next general, right arrow the next soldiers.</summary>
sealed class UnitSizeTest : GameComponent
{
    const int SHINEITAI_COUNT = 2, ZOUHYOU_COUNT = 10;

    readonly FormationPool pool;
    readonly Node bossP, guardP, mobP;
    readonly Node[] mobPary;
    readonly Model[] bushouList, zouhyouList;
    readonly Text bushouText, bushouScaleText, zouhyouText, zouhyouScaleText;
    readonly Slider bushouScaleSlider, zouhyouScaleSlider;
    int bushouSelectId, zouhyouSelectId;

    public UnitSizeTest(Node page) : base(page)
    {
        bushouList = [.. SD.sd_Model.Where(static model => model.ID >= UnitManager.MinCardModelId)];
        zouhyouList = [.. SD.sd_Model.Where(static model => model.ID < UnitManager.MinCardModelId)];
        (bushouText, bushouScaleSlider, bushouScaleText) = Line("Bushou", BushouScaleChange);
        (zouhyouText, zouhyouScaleSlider, zouhyouScaleText) = Line("Zouhyou", ZouhyouScaleChange);
        WholeTroop = new("Troop", page) { Position = new(0, -180) };
        pool = new(new("Pool", WholeTroop));
        mobP = new("Mob", WholeTroop);
        mobPary = [.. Enumerable.Range(0, 3).Select(i => new Node($"Mob_{i}", WholeTroop))];
        guardP = new("Guard", WholeTroop);
        bossP = new("Boss", WholeTroop) { Position = new(0, -40) };
        BushouDataProduction();
        ZouhyouDataProduction();
    }

    public Node WholeTroop { get; }

    public Node General => bossP;

    public void BushouSelect()
    {
        pool.ReturnBushou(bossP);
        bushouSelectId = (bushouSelectId + 1) % bushouList.Length;
        BushouDataProduction();
    }

    public void ZouhyouSelect()
    {
        foreach (var place in mobPary.Append(guardP))
            pool.ReturnBushou(place);
        zouhyouSelectId = (zouhyouSelectId + 1) % zouhyouList.Length;
        ZouhyouDataProduction();
    }

    public void BushouScaleChange(float scale) => Rescale([bossP], scale, bushouScaleText);

    public void ZouhyouScaleChange(float scale) => Rescale([.. mobPary, guardP], scale, zouhyouScaleText);

    void BushouDataProduction()
    {
        var model = bushouList[bushouSelectId];
        pool.BushouFormation(bossP, model, 1);
        Show(model, bushouText, bushouScaleSlider, BushouScaleChange);
    }

    void ZouhyouDataProduction()
    {
        var model = zouhyouList[zouhyouSelectId];
        pool.ZouhyouFormation(mobP, mobPary, model, ZOUHYOU_COUNT);
        pool.ShineitaiFormation(guardP, model, SHINEITAI_COUNT);
        Show(model, zouhyouText, zouhyouScaleSlider, ZouhyouScaleChange);
    }

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame)
        {
            if (input is { Kind: InputKind.KeyPressed, Key: Key.Left })
                BushouSelect();
            if (input is { Kind: InputKind.KeyPressed, Key: Key.Right })
                ZouhyouSelect();
        }
    }

    /// <summary>Begins with the usual size, which the slider holds in tenths.</summary>
    static void Show(Model model, Text name, Slider slider, Action<float> change)
    {
        name.Value = model.player_unit;
        slider.Value.Value = 10;
        change(10);
    }

    static void Rescale(Node[] parents, float scale, Text text)
    {
        foreach (var member in parents.SelectMany(static parent => parent.Children))
            member.Scale = new(scale / 10);
        text.Value = $"{scale / 10:0.##}";
    }

    (Text, Slider, Text) Line(string name, Action<float> change)
    {
        var line = Node.Top(60);
        var slider = line.Slider($"Slider_{name}", 30, 0, 250);
        slider.At(60, 0);
        slider.Value.Skip(1).Subscribe(change).DisposeWith(this);
        return (line.Label("", 22).FitWidth(200).At(Anchor.Left), slider, line.Label("", 24).At(Anchor.Right));
    }
}
