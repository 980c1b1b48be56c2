namespace Morvesk;

/// <summary>The messages that can be sent to the other player of a room.</summary>
public sealed class SceneMultiRoomMessage : SceneBase
{
    const float Width = 252, Height = 84, HintHeight = 40;

    public SceneMultiRoomMessage(Node node) : base(node)
    {
        var settings = Stage.BattleSettings;
        var greetings = SD.sd_Emotion.Select((_, id) => settings.GetRoomEmotionMessage(id)).TakeWhile(static text => text.Length > 0).ToArray();
        var window = Window("Greet", height: 170 + HintHeight + (greetings.Length + 1) / 2 * (Height + Kit.Gap));
        window.CloseButton(Cancel);
        window.Content.Bottom(HintHeight).Note(GetHomeText("ROOM_SPEAK_IN_BATTLE"), 500).Aligned(TextAlign.Center);
        var page = window.Content.RemainingSpace().Grid(Width, Height, columns: 2);
        for (var id = 0; id < greetings.Length; id++)
        {
            var greetingId = id;
            var label = page.FlatButton($"Button_Message_{id}", "", "", () => SendGreeting(greetingId), Width, Height)
                .Node.Label(greetings[id], 23).FitWidth(Width - 46);
            (label.Tint, label.Node.Position) = (Colours.Ink, new(0, 4));
        }
    }

    void SendGreeting(int greetingId)
    {
        SoundManager.PlaySE(SE.Accept);
        Stage.BattleSettings.roomemotion = greetingId;
        SceneManager.RemoveScene(SceneID);
    }
}
