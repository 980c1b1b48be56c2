using System.Globalization;
using System.Numerics;

namespace Morvesk;

/// <summary>Somebody on the stage of a scene: a living figure that comes, turns to the others, speaks in the lamp's light and goes.</summary>
public sealed class AdvCharaAction : GameComponent
{
    const float Size = 1.14f, slideRange = 700, TurnTime = 0.25f, Hundredths = 0.01f;

    /// <summary>Signs hang so far above a head, and no higher than this: what reaches up there is a spear or a feather.</summary>
    const float OverHead = 66, Highest = 520;

    static readonly Color Shade = Color.Hex(0xA07260);

    /// <summary>By the ids of the signs: who laughs lifts an arm, who is angry bends forward, who is startled back.</summary>
    static readonly Dictionary<int, string> Gestures = new() { [1] = "Skill", [3] = "Charge", [4] = "Damage" };

    readonly Node stage, baseTran, figure, head;
    readonly Puppet charaImage;

    /// <summary>Not seen. It keeps ready who takes this place next.</summary>
    readonly Puppet next;

    readonly Breath breath;
    readonly Group canvasGroup;
    readonly AdvEmote emote;
    Routine? gesture;
    Tween? sliding;
    int shown;

    /// <param name="stage">As wide as the canvas, its lower edge where the figures stand.</param>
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

    /// <summary>Where he stands, from the middle of the stage.</summary>
    public float Place => (baseTran.Anchor.Min.X - 0.5f) * (baseTran.Parent!.Size.X);

    /// <summary>Takes the attitude that a row gives to a place on the stage.</summary>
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

    /// <summary>Fetches the figure that comes next, so that nobody waits for it.</summary>
    /// <param name="id">Of a card; 0 for nobody.</param>
    public async Task Expect(int id)
    {
        if (id > 0 && id != shown)
            await Load(next, id);
    }

    /// <summary>Puts him where a slide begins, and appends the way to the movements of the row.</summary>
    /// <param name="slide">The tens say which way, the units how fast.</param>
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

    /// <summary>The card whose figure stands at a place; 0 for nobody.</summary>
    public static int CardIn(adventure_data row, int slot) =>
        int.TryParse(row.chara_id[slot], NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : 0;

    /// <summary>The famous have figures of their own, on foot and with their rods; all others those of their cards.</summary>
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
