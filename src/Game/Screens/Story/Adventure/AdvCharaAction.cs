using System.Globalization;
using System.Numerics;

namespace Morvesk;

/// <summary>A character in a scene: a figure that enters, turns to the others, speaks in the lamp's light and leaves.</summary>
public sealed class AdvCharaAction : GameComponent
{
    const float Size = 1.14f, slideRange = 700, TurnTime = 0.25f, Hundredths = 0.01f;

    /// <summary>Emotes hang this far above a head, but no higher than the limit: anything taller is a spear or a feather.</summary>
    const float OverHead = 66, Highest = 520;

    static readonly Color Shade = Color.Hex(0xA07260);

    /// <summary>By emote id: laughter raises an arm, anger bends forward, fright back.</summary>
    static readonly Dictionary<int, string> Gestures = new() { [1] = "Skill", [3] = "Charge", [4] = "Damage" };

    readonly Node stage, baseTran, figure, head;
    readonly Puppet charaImage;

    /// <summary>Invisible. It preloads the next figure for this place.</summary>
    readonly Puppet next;

    readonly Breath breath;
    readonly Group canvasGroup;
    readonly AdvEmote emote;
    Routine? gesture;
    Tween? sliding;
    int shown;

    /// <param name="stage">As wide as the canvas. The figures stand on its lower edge.</param>
    public AdvCharaAction(Node stage) : base(new("Portrait", stage) { Anchor = Anchor.Bottom })
    {
        (this.stage, baseTran) = (stage, Node);
        canvasGroup = new(Node) { Opacity = 0 };
        figure = new("Figure", Node) { Scale = new(Size) };
        charaImage = new(figure) { HasShadow = true, TakesInput = false };
        next = new(figure) { Enabled = false };
        breath = new(charaImage);
        head = new("Head", Node);
        emote = new(new("Emote", head));
    }

    /// <summary>Where the figure stands, from the middle of the stage.</summary>
    public float Place => (baseTran.Anchor.Min.X - 0.5f) * (baseTran.Parent!.Size.X);

    /// <summary>Shows the character that a row has at a place.</summary>
    public async Task ImageUpdate(adventure_data row, int slot)
    {
        var id = CardIn(row, slot);
        if (id < 1)
        {
            (canvasGroup.Opacity, shown) = (0, 0);
            return;
        }
        if (shown != id)
        {
            await Load(charaImage, id);
            shown = id;
            charaImage.Take("Idle");
            head.Position = new(0, Math.Clamp(charaImage.Measure().Top * Size + OverHead, 0, Highest));
        }
        SetImageDirection(slot < row.direction.Length ? row.direction[slot] : 0);
        Sort(row.sort[slot]);
        SetColor(row.lighting[slot]);
        SetPosition(row.pos[slot]);
        Gesture(row.lighting[slot] == 1, row.emote_id[slot]);
        await emote.SetEmote(row.emote_id[slot]);
        if (row.slide[slot] == 0)
            Fade(row.fadein[slot], row.fadeout[slot]);
    }

    /// <summary>Preloads the next figure for this place.</summary>
    /// <param name="id">The card's id; 0 for none.</param>
    public async Task Expect(int id)
    {
        if (id > 0 && id != shown)
            await Load(next, id);
    }

    /// <summary>Moves the figure to the start of its slide, and adds the slide to the row's animations.</summary>
    /// <param name="slide">Tens digit: direction; units digit: speed.</param>
    public void SlideAction(int slide, Sequence movements)
    {
        var (from, to) = (slide / 10) switch
        {
            1 => (-slideRange, 0f),
            2 => (slideRange, 0),
            3 => (0, -slideRange),
            4 => (0, slideRange),
            _ => (0, 0),
        };
        (canvasGroup.Opacity, baseTran.Position) = (1, new(from, 0));
        sliding?.Kill();
        sliding = baseTran.Move(new Vector2(to, 0), GetSlideSpeed(slide));
        movements.Then(sliding);
    }

    /// <summary>The card whose figure is at a place; 0 for none.</summary>
    public static int CardIn(adventure_data row, int slot) =>
        int.TryParse(row.chara_id[slot], NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : 0;

    /// <summary>Famous characters have special figures, on foot and with rods; others use those of their cards.</summary>
    public static async Task Load(Puppet puppet, int id)
    {
        if (puppet.Node.Stage.Data.Card.GetCardData(id) is { } card && !await puppet.Load("", card.name))
            await puppet.Load(card.AssetBundleCutin(), card.AssetScenePuppet());
    }

    static float GetSlideSpeed(int slide) => (slide % 10) switch
    {
        1 => 0.2f,
        3 => 0.5f,
        _ => 0.35f,
    };

    void SetImageDirection(int direction) => figure.Scale = new(direction == 1 ? Size : -Size, Size, 1);

    void Sort(int code)
    {
        switch (code)
        {
            case 0: baseTran.MoveToBack(); break;
            case 1: baseTran.Index = 1; break;
            case 2: baseTran.MoveToFront(); break;
        }
    }

    void SetColor(int lighting)
    {
        var colour = lighting switch { 0 => Shade, 2 => Colours.Ink, _ => Color.White };
        if (charaImage.Tint == colour)
            return;
        if (canvasGroup.Opacity > 0)
            _ = charaImage.Recolor(colour, TurnTime);
        else
            charaImage.Tint = colour;
    }

    void SetPosition(int pos)
    {
        var share = pos switch { 1 => 0.2f, 2 => 0.33f, 4 => 0.66f, 5 => 0.8f, _ => 0.5f }; // of the stage's width
        (baseTran.Anchor, baseTran.Position) = (new(new(share, 0), new(share, 0)), default);
    }

    void Gesture(bool speaks, int sign)
    {
        var calm = speaks ? "Speak" : "Idle";
        gesture?.Stop();
        gesture = Run(async () =>
        {
            if (Gestures.TryGetValue(sign, out var stance))
            {
                breath.Stance = stance;
                await Seconds(0.9f);
            }
            breath.Stance = calm;
        });
    }

    void Fade(int fadein, int fadeout)
    {
        if (fadein > 0)
            _ = canvasGroup.Fade(1, fadein * Hundredths);
        else
            canvasGroup.Opacity = 1;
        if (fadeout > 0)
            _ = canvasGroup.Fade(0, fadeout * Hundredths);
    }
}
