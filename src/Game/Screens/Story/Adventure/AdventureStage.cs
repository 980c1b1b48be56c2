using System.Numerics;

namespace Morvesk;

/// <summary>The stage of a scene: a lit cloth with the backdrop, the characters in front of it, and the text board below.</summary>
public sealed class AdventureStage : GameComponent
{
    /// <summary>Heights relative to the middle of the canvas.</summary>
    const float FloorY = -198, BoardsY = -174, TextY = -343;

    /// <summary>The visible length of the rods, and the width for all characters.</summary>
    const float RodLength = 60, FiguresWidth = 800;

    const float LightTime = 0.6f, MoveTime = 0.3f;

    readonly Node scenery, lamp, ribbon, nextBtnObj;
    readonly Image backdrop, shadeImage;
    readonly Group maskGroup;
    readonly Text charaNameText;
    readonly Group charaNameCGroup;
    string shown = "";

    /// <param name="cover">Covers the whole screen and its buttons while the lamp is off.</param>
    public AdventureStage(Node node, Node cover) : base(node)
    {
        var canvasSize = WindowArea.MaxCanvasSize;
        maskGroup = new(node.Box(canvasSize.X, canvasSize.Y, "Veil"));
        _ = new Image(maskGroup.Node) { Tint = Color.Black, TakesInput = false };

        scenery = new Node("Place", node) { Active = false }.Fill();
        backdrop = scenery.Picture(canvasSize.X, canvasSize.Y);
        lamp = scenery.Picture("scene-lamp", canvasSize.X * 2, canvasSize.Y).Node;
        var boards = scenery.Picture("scene-boards", canvasSize.X, 620).Node;
        boards.Position = new(0, BoardsY - 310);

        // The rods end behind the board.
        var visibleArea = node.Box(canvasSize.X, canvasSize.Y);
        visibleArea.Position = new(0, FloorY - RodLength + canvasSize.Y / 2);
        _ = new Clip(visibleArea);
        Figures = new("Figures", visibleArea) { Anchor = Anchor.Bottom, Size = new(FiguresWidth, 0), Position = new(0, RodLength) };
        scenery.Picture("valance", canvasSize.X, 170).At(Anchor.Top, 0, 74);

        var plate = node.Box(612, 240, "Plate");
        plate.Position = new(0, TextY);
        var board = plate.Panel("panel-lacquer", Ground.Kind.Lacquer);
        Line = board.Paragraph(width: 540, size: 30).Aligned(TextAlign.Left);
        Line.VerticalAlign = VerticalAlign.Top;
        Line.Node.At(Anchor.Top, 0, -44);
        nextBtnObj = board.Picture("scene-next", 44, 34).At(Anchor.BottomRight, -30, 26).Node;
        _ = new DoPositionY(nextBtnObj) { posS = nextBtnObj.Position.Y, posT = nextBtnObj.Position.Y - 12, looptime = 1 };

        ribbon = plate.Picture("ribbon-red", 300, 66).At(Anchor.Top, 0, 34).Node;
        charaNameCGroup = new(ribbon) { Opacity = 0 };
        charaNameText = ribbon.Heading().FitWidth(230);
        charaNameText.Node.Position = new(0, 4);

        Mask = new(node.Box(canvasSize.X, canvasSize.Y, "Mask"));
        shadeImage = new(cover) { Tint = Colours.Lacquer, TakesInput = false };
        NextButtonView(false);
    }

    /// <summary>The characters' area, slightly wider than the canvas.</summary>
    public Node Figures { get; }

    /// <summary>The current line of text.</summary>
    public Text Line { get; }

    public AdvMask Mask { get; }

    /// <summary>How much the screen behind is darkened while there is no backdrop.</summary>
    public float DimmingBehind { set => maskGroup.Opacity = value; }

    /// <summary>Shows a backdrop. Without one, the screen below is visible.</summary>
    public async Task ShowBackdrop(string background)
    {
        if (background == shown)
            return;
        shown = background;
        scenery.Active = background.Length > 0 && await backdrop.Load("", background);
        maskGroup.Node.Active = !scenery.Active; // a backdrop covers it anyway
    }

    /// <summary>Turns the lamp on. It still gets brighter during the first line.</summary>
    public async Task FadeIn()
    {
        await shadeImage.Fade(0.35f, LightTime / 3);
        await shadeImage.Fade(0.5f, 0.06f);
        _ = shadeImage.Fade(0, LightTime / 2);
    }

    /// <summary>Turns the lamp off. If the screen below is visible, the whole scene fades out instead.</summary>
    public async Task FadeOut() => await (scenery.Active ? shadeImage.Fade(1, LightTime / 2) : Node.GetInParents<Group>()!.Fade(0, LightTime / 2));

    /// <summary>Names the speaker, and moves the lamp behind them.</summary>
    /// <param name="speaker">Null if nobody or everybody is in the light.</param>
    public void ShowSpeaker(string name, AdvCharaAction? speaker)
    {
        charaNameCGroup.Opacity = name.Length > 0 ? 1 : 0;
        charaNameText.Value = name;
        var x = speaker?.StageX ?? 0;
        _ = lamp.MoveX(x, MoveTime);
        _ = ribbon.MoveX(Math.Clamp(x, -140, 140), MoveTime);
    }

    /// <summary>Shows or hides the mark for continuing.</summary>
    public void NextButtonView(bool act) => nextBtnObj.Active = act;
}
