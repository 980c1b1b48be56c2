namespace Morvesk;

/// <summary>The dialog as the player sees it. It is not a scene, but gets its taps like one.</summary>
public sealed partial class DialogCommon : SceneBase
{
    const float MinMessageHeight = 150, SealHeight = 120;

    double openTime;

    /// <summary>
    /// Impatient taps that began before a question do not answer it, unread, even if the question before had the same button. A notice with
    /// one button takes them.
    /// </summary>
    public override bool AcceptTap(Node element) => Stage.Pointer.FirstPressTime > openTime || buttons.Count(static button => button.Node.Active) == 1;

    internal void Show(DialogOpening dialog)
    {
        window.Title.Value = dialog.Title;
        message.Value = dialog.Message;
        var count = dialog.Labels.Count(label => label.Length > 0);
        var last = Array.FindLastIndex(dialog.Labels, label => label.Length > 0);
        foreach (var (index, (button, label)) in buttons.Zip(dialog.Labels).Index())
        {
            var isRed = label.StartsWith('_');
            button.Node.Active = label.Length > 0;
            button.Style = isRed ? ButtonStyle.Red : index == last ? ButtonStyle.Gold : ButtonStyle.Dark;
            button.Label = isRed ? label[1..] : label;
            button.Width = count switch { 3 => 168, 2 => 252, _ => 280 };
        }
        closeButton.Node.Active = dialog.Actions.ContainsKey("Button_Close");
        // The seal warns of what cannot be undone.
        seal.Active = buttons.Any(button => button.Style == ButtonStyle.Red);
        window.Height = HeightWithoutMessage + Math.Max(MinMessageHeight, message.GetPreferredHeight(message.Node.Size.X) + (seal.Active ? SealHeight : 0));
        Node.Show();
        IsCompleteInitialize = false;
        group.CatchesPointer = true;
        StopRoutines();
        window.Hide();
        Run(() => Appear(dialog.Sound));
    }

    /// <summary>Fades the dialog out; the player may go on at once. If another dialog follows, the screens behind stay dim.</summary>
    internal void Hide()
    {
        IsCompleteInitialize = group.CatchesPointer = false;
        StopRoutines();
        Run(async () =>
        {
            await window.FadeOut();
            Node.Hide();
        });
    }

    /// <summary>Shows the dialog in the next frame: by then everything is in place, and the buttons have asked for their current pictures.</summary>
    async Task Appear(int sound)
    {
        await NextFrame;
        await PrepareAsync();
        window.PlayEntry();
        openTime = Stage.Clock.RealNow;
        IsCompleteInitialize = true;
        SoundManager.PlaySE(sound);
    }
}
