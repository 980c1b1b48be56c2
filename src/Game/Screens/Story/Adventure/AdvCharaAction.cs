using System.Globalization;
using System.Numerics;

namespace Morvesk;

/// <summary>A character in a scene: a figure that enters, turns to the others, speaks in the lamp's light and leaves.</summary>
public sealed class AdvCharaAction : GameComponent
{
    const float FigureScale = 1.14f, slideRange = 700, TintTime = 0.25f, Centisecond = 0.01f;

    /// <summary>Emotes hang this far above a head, but no higher than the limit: anything taller is a spear or a feather.</summary>
    const float EmoteOffset = 66, MaxEmoteY = 520;

    static readonly Color DimmedTint = Color.Hex(0xA07260);

    /// <summary>By emote id: laughter raises an arm, anger bends forward, fright back.</summary>
    static readonly Dictionary<int, string> Gestures = new() { [1] = "Skill", [3] = "Charge", [4] = "Damage" };

    readonly Node stage, baseTran, figure, head;
    readonly Puppet charaImage;

    /// <summary>Invisible. It preloads the next figure for this slot.</summary>
    readonly Puppet nextImage;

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
        figure = new("Figure", Node) { Scale = new(FigureScale) };
        charaImage = new(figure) { HasShadow = true, TakesInput = false };
        nextImage = new(figure) { Enabled = false };
        breath = new(charaImage);
        head = new("Head", Node);
        emote = new(new("Emote", head));
    }

    /// <summary>Where the figure stands, from the middle of the stage.</summary>
    public float StageX => (baseTran.Anchor.Min.X - 0.5f) * (baseTran.Parent!.Size.X);

    /// <summary>Shows the character that a row has in a slot.</summary>
    public async Task ImageUpdate(adventure_data row, int slot)
    {
        var id = GetCardId(row, slot);
        if (id < 1)
        {
            (canvasGroup.Opacity, shown) = (0, 0);
            return;
        }
        if (shown != id)
        {
            await Load(charaImage, id);
            shown = id;
            charaImage.SetStance("Idle");
            head.Position = new(0, Math.Clamp(charaImage.GetBounds().Top * FigureScale + EmoteOffset, 0, MaxEmoteY));
        }
        SetImageDirection(slot < row.direction.Length ? row.direction[slot] : 0);
        Sort(row.sort[slot]);
        SetColor(row.lighting[slot]);
        SetPosition(row.pos[slot]);
        PlayGesture(row.lighting[slot] == 1, row.emote_id[slot]);
        await emote.SetEmote(row.emote_id[slot]);
        if (row.slide[slot] == 0)
            Fade(row.fadein[slot], row.fadeout[slot]);
    }

    /// <summary>Preloads the next figure for this slot.</summary>
    /// <param name="id">The card's id; 0 for none.</param>
    public async Task Preload(int id)
    {
        if (id > 0 && id != shown)
            await Load(nextImage, id);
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

    /// <summary>The card whose figure is in a slot; 0 for none.</summary>
    public static int GetCardId(adventure_data row, int slot) =>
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

    void SetImageDirection(int direction) => figure.Scale = new(direction == 1 ? FigureScale : -FigureScale, FigureScale, 1);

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
        var colour = lighting switch { 0 => DimmedTint, 2 => Colours.Ink, _ => Color.White };
        if (charaImage.Tint == colour)
            return;
        if (canvasGroup.Opacity > 0)
            _ = charaImage.Recolor(colour, TintTime);
        else
            charaImage.Tint = colour;
    }

    void SetPosition(int pos)
    {
        var fraction = pos switch { 1 => 0.2f, 2 => 0.33f, 4 => 0.66f, 5 => 0.8f, _ => 0.5f }; // of the stage's width
        (baseTran.Anchor, baseTran.Position) = (new(new(fraction, 0), new(fraction, 0)), default);
    }

    void PlayGesture(bool isSpeaking, int emoteId)
    {
        var baseStance = isSpeaking ? "Speak" : "Idle";
        gesture?.Stop();
        gesture = Run(async () =>
        {
            if (Gestures.TryGetValue(emoteId, out var stance))
            {
                breath.Stance = stance;
                await Seconds(0.9f);
            }
            breath.Stance = baseStance;
        });
    }

    void Fade(int fadein, int fadeout)
    {
        if (fadein > 0)
            _ = canvasGroup.Fade(1, fadein * Centisecond);
        else
            canvasGroup.Opacity = 1;
        if (fadeout > 0)
            _ = canvasGroup.Fade(0, fadeout * Centisecond);
    }
}
