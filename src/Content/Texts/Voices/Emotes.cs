using staticdata;
using static Morvesk.Content.Texts.Voices.LeaderLines;

namespace Morvesk.Content.Texts.Voices;

/// <summary>Messages to other players: the leaders' lines in battle, and greetings in a room.</summary>
static class Emotes
{
    static readonly string[] Greetings =
        ["Hello!", "Good luck!", "One moment, please.", "I am ready.", "Well played!", "Once more?", "That was close!", "Thank you. Goodbye!"];

    /// <param name="leaders">Including those of the stories. Copies of a leader speak like the original.</param>
    public static Emotion[] Create(IEnumerable<Card> leaders) =>
    [
        .. leaders.SelectMany(leader => GetLines(leader.gra_id).Select(line => (Leader: leader.ID, line.Id, line.Text)))
            .Concat(Greetings.Select((text, number) => (Leader: 0, Id: $"Room_{number}", Text: text)))
            .Select((line, index) => new Emotion { ID = index + 1, leader_id = line.Leader, text_id = line.Id, message = line.Text, message_eng = line.Text }),
    ];

    static (string Id, string Text)[] GetLines(int leader) => leader switch
    {
        100001 => XiangYu,
        100171 => LiuBang,
        100321 => ZhugeLiang,
        100491 => CaoCao,
        100661 => YuJi,
        100821 => WangJian,
        100981 => YingZheng,
        101141 => SimaYi,
        _ => OtherLeaders,
    };
}
