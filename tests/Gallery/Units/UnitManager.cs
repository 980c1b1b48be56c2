using staticdata;

namespace Morvesk.Gallery;

/// <summary>
/// Shows generals or soldiers one by one. Left and right arrows lead to the next, up and down to the other kind, and S takes a picture.
/// </summary>
sealed class UnitManager : GameComponent
{
    /// <summary>Numbers from here on are generals.</summary>
    internal const int MinCardModelId = 9000;

    readonly Model[] bushous, zouhyous;
    readonly ModelViewer anim;
    readonly Text typeText, unitText;
    Model[] temp;
    int select, change;

    public UnitManager(Node page) : base(page)
    {
        bushous = [.. SD.sd_Model.Where(static model => model.ID >= MinCardModelId)];
        zouhyous = [.. SD.sd_Model.Where(static model => model.ID < MinCardModelId)];
        temp = bushous;
        typeText = page.Top(44).Heading("武将");
        unitText = page.Top(40).Label();
        var buttons = page.Bottom(92).Row();
        AddAnimation(buttons, "Move", PlayMove, 3);
        AddAnimation(buttons, "Attack", PlayAttack, 2);
        AddAnimation(buttons, "Down", PlayDown, 2);
        anim = new(new Node("Figure", page.RemainingSpace()) { Position = new(0, -240) }) { unitScale = 0.8f };
        UnitView();
    }

    public void LeftSelect() => Select(select - 1);

    public void RightSelect() => Select(select + 1);

    public void ChangeResource()
    {
        change = 1 - change;
        (temp, typeText.Value) = change == 0 ? (bushous, "武将") : (zouhyous, "雑兵");
        Select(0);
    }

    public void UnitView()
    {
        unitText.Value = temp[select].player_unit;
        _ = Run(() => anim.ChangeModel(temp[select]));
    }

    public void PlayIdle() => anim.SetTrigger("idle");
    public void PlayMove() => anim.SetTrigger("charge");
    public void PlayAttack() => anim.SetTrigger("combat");
    public void PlayDown() => anim.SetTrigger("death");

    /// <summary>Saves the whole window, without the frame around it.</summary>
    public async Task Take()
    {
        await EndOfFrame;
        var path = Path.Combine(Stage.Device.Folder, change == 0 ? "bushou" : "zouhyou", $"{unitText.Value}.png");
        Stage.Get<ITourWindow>().SavePicture(path);
        Stage.Log.Write("warning", $" screenshot to {path}");
    }

    protected override void OnUpdate()
    {
        foreach (var input in Stage.Inputs.ThisFrame.Where(static input => input.Kind == InputKind.KeyPressed))
        {
            Action act = input.Key switch
            {
                Key.Left => LeftSelect,
                Key.Right => RightSelect,
                Key.Up or Key.Down => ChangeResource,
                Key.S => () => Run(Take),
                _ => static () => { },
            };
            act();
        }
    }

    void Select(int index)
    {
        select = (index + temp.Length) % temp.Length;
        UnitView();
    }

    void AddAnimation(Node row, string name, Action play, float duration)
    {
        PushButton button = null!;
        button = row.DarkButton($"Button_{name}", name, "", () =>
        {
            play();
            _ = Run(() => SetAnimButton(button, duration));
        }, width: 180);
    }

    /// <summary>The button fills again while the figure moves, and takes no tap before it is full.</summary>
    async Task SetAnimButton(PushButton button, float duration)
    {
        button.Interactable = false;
        var gauge = button.Node.Gauge("gold", 150).At(Anchor.Bottom, 0, -20);
        gauge.FillAmount = 0;
        await gauge.FillTo(1, duration);
        gauge.Node.Parent!.Parent!.Destroy();
        button.Interactable = true;
        PlayIdle();
    }
}
