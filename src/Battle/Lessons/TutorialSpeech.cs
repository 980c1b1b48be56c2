using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>A speech by the player's leader: a sheet over the hand with face and name, and sometimes a picture above.</summary>
sealed class TutorialSpeech : BattlePart
{
    const float Slide = 0.5f, FadeSeconds = 0.25f, Aside = 660;

    static readonly Vector2 Place = new(0, -446), PictureBelow = new(0, -150), PictureAbove = new(0, 226);

    readonly Group emoteCG;
    readonly Text speechText, nameText;
    readonly Image leaderImage, tutorialImage;
    readonly Node tutorialWindow;
    DialogTips? shown;

    /// <summary>The picture on show; empty for none.</summary>
    string emoteImageID = "";

    public TutorialSpeech(Node parent) : base(new Node("Speech", parent))
    {
        tutorialWindow = Node.Place(468, 288, "Picture");
        tutorialWindow.Active = false;
        tutorialImage = tutorialWindow.Picture(468, 288);
        var window = Node.Place(636, 172, "Window");
        window.Position = Place;
        emoteCG = new(window) { Opacity = 0, BlocksInput = false };
        var sheet = window.Place(548, 156, "Sheet");
        sheet.Position = new(40, 0);
        var inside = sheet.Parchment();
        speechText = inside.Sentence("", 424, 25).Aligned(TextAlign.Left);
        speechText.Node.Position = new(30, 2);
        leaderImage = window.Picture(166, 166);
        leaderImage.Node.Position = new(-230, 4);
        var ribbon = window.Place(270, 70, "Name");
        (ribbon.Position, ribbon.Scale) = (new(-46, 84), new(0.78f));
        nameText = ribbon.Covered("ribbon-red", Ground.Kind.Lacquer).Heading().Within(190);
        nameText.Node.Position = new(0, 4);
        var next = window.Icon("next", 34).Node;
        next.Position = new(0, -36);
        _ = new DoPositionX(next) { posS = 248, posT = 260, looptime = 0.6f, pingpong = true };
    }

    public string Words => shown?.message ?? "";

    /// <param name="isAboutBelow">Whether it is about the lower half of the board. The picture covers the other half.</param>
    public void Say(DialogTips dialog, bool isAboutBelow)
    {
        shown = dialog;
        speechText.Value = dialog.message;
        var leader = GameManager.GetMyLeader().GetCardData();
        nameText.Value = leader.name;
        leaderImage.Show(leader.AssetBundleThumb(), leader.AssetFace(true));
        _ = emoteCG.Fade(1, FadeSeconds);
        _ = Run(() => Picture(dialog, isAboutBelow ? PictureAbove : PictureBelow));
    }

    public void Close()
    {
        shown = null;
        _ = emoteCG.Fade(0, FadeSeconds);
        _ = Run(PutPictureAway);
    }

    /// <summary>Keeps the picture if it is the same. One that loads too late for its speech never appears.</summary>
    async Task Picture(DialogTips dialog, Vector2 place)
    {
        if (dialog.gra_id == emoteImageID)
            return;
        await PutPictureAway();
        if (dialog.gra_id.Length == 0 || shown != dialog)
            return;
        await tutorialImage.Load("tutorial-tips@v0", dialog.gra_id);
        if (shown != dialog)
            return;
        emoteImageID = dialog.gra_id;
        (tutorialWindow.Position, tutorialWindow.Active) = (place with { X = Aside }, true);
        _ = tutorialWindow.MoveX(0, Slide, Ease.OutCirc);
    }

    async Task PutPictureAway()
    {
        if (emoteImageID.Length == 0)
            return;
        emoteImageID = "";
        if (await tutorialWindow.MoveX(-Aside, Slide, Ease.InQuad))
            tutorialWindow.Active = false;
    }
}
