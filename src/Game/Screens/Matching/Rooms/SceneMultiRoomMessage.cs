namespace Morvesk;

/// <summary>The messages that can be sent to the other player of a room.</summary>
public sealed class SceneMultiRoomMessage : SceneBase
{
    const float Width = 252, Height = 84, HintHeight = 40;

    public SceneMultiRoomMessage(Node node) : base(node)
    {
        var settings = Stage.BattleSettings;
        var greetings = SD.sd_Emotion.Select((_, id) => settings.GetRoomEmotionMessage(id)).TakeWhile(static words => words.Length > 0).ToArray();
        var window = Window("Greet", height: 170 + HintHeight + (greetings.Length + 1) / 2 * (Height + Kit.Gap));
        window.CloseButton(Cancel);
        window.Inside.Bottom(HintHeight).Note(Home("ROOM_SPEAK_IN_BATTLE"), 500).Aligned(TextAlign.Center);
        var page = window.Inside.Rest().Grid(Width, Height, columns: 2);
        for (var id = 0; id < greetings.Length; id++)
        {
            var greeting = id;
            var words = page.FlatButton($"Button_Message_{id}", "", "", () => Say(greeting), Width, Height).Node.Label(greetings[id], 23).Within(Width - 46);
            (words.Tint, words.Node.Position) = (Colours.Ink, new(0, 4));
        }
    }

    void Say(int greeting)
    {
        SoundManager.PlaySE(SE.Accept);
        Stage.BattleSettings.roomemotion = greeting;
        SceneManager.RemoveScene(SceneID);
    }
}
