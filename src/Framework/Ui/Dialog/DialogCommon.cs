namespace Morvesk;

/// <summary>The dialog as the player sees it. It is not a scene, but gets its taps like one.</summary>
public sealed partial class DialogCommon : SceneBase
{
    const float LeastMessageHeight = 150, SealHeight = 120;

    internal void Show(DialogOpening opening)
    {
        window.Title.Value = opening.Title;
        message.Value = opening.Message;
        var count = opening.Labels.Count(label => label.Length > 0);
        var last = Array.FindLastIndex(opening.Labels, label => label.Length > 0);
        foreach (var (index, (button, label)) in buttons.Zip(opening.Labels).Index())
        {
            var isRed = label.StartsWith('_');
            button.Node.Active = label.Length > 0;
            button.Style = isRed ? ButtonStyle.Red : index == last ? ButtonStyle.Gold : ButtonStyle.Dark;
            button.Label = isRed ? label[1..] : label;
            button.Width = count switch { 3 => 168, 2 => 252, _ => 280 };
        }
        closeButton.Node.Active = opening.Actions.ContainsKey("Button_Close");
        // The seal warns of what cannot be undone.
        seal.Active = buttons.Any(button => button.Style == ButtonStyle.Red);
        window.Height = Frame + Math.Max(LeastMessageHeight, message.WantedHeight(message.Node.Size.X) + (seal.Active ? SealHeight : 0));
        Node.Show();
        IsCompleteInitialize = false;
        touch.BlocksInput = true;
        StopRoutines();
        window.Conceal();
        Run(() => Appear(opening.Sound));
    }

    /// <summary>Fades the dialog out; the player may go on at once. If another dialog follows, the screens behind stay dim.</summary>
    internal void Hide()
    {
        IsCompleteInitialize = touch.BlocksInput = false;
        StopRoutines();
        Run(async () =>
        {
            await window.Leave();
            Node.Hide();
        });
    }

    /// <summary>Shows the dialog in the next frame: by then everything is in place, and the buttons have asked for their current pictures.</summary>
    async Task Appear(int sound)
    {
        await NextFrame;
        await PrepareAsync();
        window.Enter();
        IsCompleteInitialize = true;
        SoundManager.PlaySE(sound);
    }
}
