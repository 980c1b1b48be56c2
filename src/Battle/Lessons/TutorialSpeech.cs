using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>A speech by the player's leader: a sheet over the hand with face and name, and sometimes a picture above.</summary>
sealed class TutorialSpeech : BattlePart
{
    const float SlideSeconds = 0.5f, FadeSeconds = 0.25f, HiddenX = 660;

    static readonly Vector2 WindowPosition = new(0, -446), LowerPicturePosition = new(0, -150), UpperPicturePosition = new(0, 226);

    readonly Group emoteCG;
    readonly Text speechText, nameText;
    readonly Image leaderImage, tutorialImage;
    readonly Node tutorialWindow;
    DialogTips? shown;

    /// <summary>The picture on show; empty for none.</summary>
    string emoteImageID = "";

    public TutorialSpeech(Node parent) : base(new Node("Speech", parent))
    {
        tutorialWindow = Node.Box(468, 288, "Picture");
        tutorialWindow.Active = false;
        tutorialImage = tutorialWindow.Picture(468, 288);
        var window = Node.Box(636, 172, "Window");
        window.Position = WindowPosition;
        emoteCG = new(window) { Opacity = 0, CatchesPointer = false };
        var sheet = window.Box(548, 156, "Sheet");
        sheet.Position = new(40, 0);
        var content = sheet.Parchment();
        speechText = content.Paragraph("", 424, 25).Aligned(TextAlign.Left);
        speechText.Node.Position = new(30, 2);
        leaderImage = window.Picture(166, 166);
        leaderImage.Node.Position = new(-230, 4);
        var ribbon = window.Box(270, 70, "Name");
        (ribbon.Position, ribbon.Scale) = (new(-46, 84), new(0.78f));
        nameText = ribbon.Panel("ribbon-red", Ground.Kind.Lacquer).Heading().FitWidth(190);
        nameText.Node.Position = new(0, 4);
        var next = window.Icon("next", 34).Node;
        next.Position = new(0, -36);
        _ = new DoPositionX(next) { posS = 248, posT = 260, looptime = 0.6f, pingpong = true };
    }

    public string Message => shown?.message ?? "";

    /// <param name="isAboutLowerHalf">Whether it is about the lower half of the board. The picture covers the other half.</param>
    public void Show(DialogTips dialog, bool isAboutLowerHalf)
    {
        shown = dialog;
        speechText.Value = dialog.message;
        var leader = GameManager.GetMyLeader().GetCardData();
        nameText.Value = leader.name;
        leaderImage.Show(leader.AssetBundleThumb(), leader.AssetFace(true));
        _ = emoteCG.Fade(1, FadeSeconds);
        _ = Run(() => ShowPicture(dialog, isAboutLowerHalf ? UpperPicturePosition : LowerPicturePosition));
    }

    public void Close()
    {
        shown = null;
        _ = emoteCG.Fade(0, FadeSeconds);
        _ = Run(HidePicture);
    }

    /// <summary>Keeps the picture if it is the same. One that loads too late for its speech never appears.</summary>
    async Task ShowPicture(DialogTips dialog, Vector2 position)
    {
        if (dialog.gra_id == emoteImageID)
            return;
        await HidePicture();
        if (dialog.gra_id.Length == 0 || shown != dialog)
            return;
        await tutorialImage.Load("tutorial-tips@v0", dialog.gra_id);
        if (shown != dialog)
            return;
        emoteImageID = dialog.gra_id;
        (tutorialWindow.Position, tutorialWindow.Active) = (position with { X = HiddenX }, true);
        _ = tutorialWindow.MoveX(0, SlideSeconds, Ease.OutCirc);
    }

    async Task HidePicture()
    {
        if (emoteImageID.Length == 0)
            return;
        emoteImageID = "";
        if (await tutorialWindow.MoveX(-HiddenX, SlideSeconds, Ease.InQuad))
            tutorialWindow.Active = false;
    }
}
