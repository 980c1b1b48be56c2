using System.Numerics;

namespace Morvesk;

/// <summary>The stage of a scene: a lit cloth with the backdrop, the characters in front of it, and the text board below.</summary>
public sealed class AdventureStage : GameComponent
{
    /// <summary>Heights relative to the middle of the canvas.</summary>
    const float Floor = -198, Boards = -174, Words = -343;

    /// <summary>The visible length of the rods, and the width for all characters.</summary>
    const float RodLength = 60, FiguresWidth = 800;

    const float LightTime = 0.6f, TurnTime = 0.3f;

    readonly Node place, lamp, ribbon, nextBtnObj;
    readonly Image backdrop, dark;
    readonly Group maskGroup;
    readonly Text charaNameText;
    readonly Group charaNameCGroup;
    string shown = "";

    /// <param name="night">Covers the whole screen and its buttons while the lamp is off.</param>
    public AdventureStage(Node node, Node night) : base(node)
    {
        var whole = WindowArea.LargestCanvas;
        maskGroup = new(node.Place(whole.X, whole.Y, "Veil"));
        _ = new Image(maskGroup.Node) { Tint = Color.Black, TakesInput = false };

        place = new Node("Place", node) { Active = false }.Fill();
        backdrop = place.Picture(whole.X, whole.Y);
        lamp = place.Picture("scene-lamp", whole.X * 2, whole.Y).Node;
        var boards = place.Picture("scene-boards", whole.X, 620).Node;
        boards.Position = new(0, Boards - 310);

        // The rods end behind the board.
        var seen = node.Place(whole.X, whole.Y);
        seen.Position = new(0, Floor - RodLength + whole.Y / 2);
        _ = new Clip(seen);
        Figures = new("Figures", seen) { Anchor = Anchor.Bottom, Size = new(FiguresWidth, 0), Position = new(0, RodLength) };
        place.Picture("valance", whole.X, 170).At(Anchor.Top, 0, 74);

        var plate = node.Place(612, 240, "Plate");
        plate.Position = new(0, Words);
        var board = plate.Covered("panel-lacquer", Ground.Kind.Lacquer);
        Line = board.Sentence(width: 540, size: 30).Aligned(TextAlign.Left);
        Line.Rise = TextRise.Top;
        Line.Node.At(Anchor.Top, 0, -44);
        nextBtnObj = board.Picture("scene-next", 44, 34).At(Anchor.BottomRight, -30, 26).Node;
        _ = new DoPositionY(nextBtnObj) { posS = nextBtnObj.Position.Y, posT = nextBtnObj.Position.Y - 12, looptime = 1 };

        ribbon = plate.Picture("ribbon-red", 300, 66).At(Anchor.Top, 0, 34).Node;
        charaNameCGroup = new(ribbon) { Opacity = 0 };
        charaNameText = ribbon.Heading().Within(230);
        charaNameText.Node.Position = new(0, 4);

        Mask = new(node.Place(whole.X, whole.Y, "Mask"));
        dark = new(night) { Tint = Colours.Lacquer, TakesInput = false };
        NextButtonView(false);
    }

    /// <summary>The characters' area, slightly wider than the canvas.</summary>
    public Node Figures { get; }

    /// <summary>The current line of text.</summary>
    public Text Line { get; }

    public AdvMask Mask { get; }

    /// <summary>How much the screen behind is darkened while there is no backdrop.</summary>
    public float Veil { set => maskGroup.Opacity = value; }

    /// <summary>Shows a backdrop. Without one, the screen below is visible.</summary>
    public async Task ShowPlace(string background)
    {
        if (background == shown)
            return;
        shown = background;
        place.Active = background.Length > 0 && await backdrop.Load("", background);
        maskGroup.Node.Active = !place.Active; // a backdrop covers it anyway
    }

    /// <summary>Turns the lamp on. It still gets brighter during the first line.</summary>
    public async Task Light()
    {
        await dark.Fade(0.35f, LightTime / 3);
        await dark.Fade(0.5f, 0.06f);
        _ = dark.Fade(0, LightTime / 2);
    }

    /// <summary>Turns the lamp off. If the screen below is visible, the whole scene fades out instead.</summary>
    public async Task Darken() => await (place.Active ? dark.Fade(1, LightTime / 2) : Node.GetAbove<Group>()!.Fade(0, LightTime / 2));

    /// <summary>Names the speaker, and moves the lamp behind them.</summary>
    /// <param name="speaker">Null if nobody or everybody is in the light.</param>
    public void ShowSpeaker(string name, AdvCharaAction? speaker)
    {
        charaNameCGroup.Opacity = name.Length > 0 ? 1 : 0;
        charaNameText.Value = name;
        var x = speaker?.Place ?? 0;
        _ = lamp.MoveX(x, TurnTime);
        _ = ribbon.MoveX(Math.Clamp(x, -140, 140), TurnTime);
    }

    /// <summary>Shows or hides the mark for continuing.</summary>
    public void NextButtonView(bool act) => nextBtnObj.Active = act;
}
