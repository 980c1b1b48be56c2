namespace Morvesk.Content.Texts.Voices;

/// <summary>
/// What leaders say in battle. The player chooses from those called Emo_ (<c>SceneGameEmotion</c> offers them all); the computer says whatever
/// fits, but never thanks.
/// <list type="bullet">
/// <item>Chara_1 greets, Emo_1 begins a turn, Draw_1 draws a card, Use_1 plays the card {0}, Wait_1 has waited a long time</item>
/// <item>Emo_2 thanks, Emo_3 mocks a fallen enemy, Emo_4 forms up, Emo_5 sees the enemy form up, Emo_6 has lost a unit, Emo_7 praises the enemy</item>
/// </list>
/// </summary>
static class LeaderLines
{
    public static readonly (string Id, string Text)[] XiangYu =
    [
        ("Chara_1", "My strength can lift mountains!"),
        ("Emo_1", "Forward! Break them!"),
        ("Emo_2", "You have my thanks. That is rare."),
        ("Emo_3", "Is that all you brought?"),
        ("Emo_4", "Sink the boats! There is no way back!"),
        ("Emo_5", "Tricks. Always tricks."),
        ("Emo_6", "You will pay for this!"),
        ("Emo_7", "Ha! A worthy blow!"),
        ("Use_1", "{0}, to my side!"),
        ("Draw_1", "Good. More steel."),
        ("Wait_1", "Fight, or flee!"),
    ];

    public static readonly (string Id, string Text)[] LiuBang =
    [
        ("Chara_1", "Let us get this over with. Dinner is waiting."),
        ("Emo_1", "Off we go, brothers!"),
        ("Emo_2", "Much obliged!"),
        ("Emo_3", "Oh! Did that hurt?"),
        ("Emo_4", "Just as we said at the table!"),
        ("Emo_5", "Nobody told me about that!"),
        ("Emo_6", "The next round is on me, old friend."),
        ("Emo_7", "Well played! Want to join us?"),
        ("Use_1", "{0} can do this better than I."),
        ("Draw_1", "Move over, one more is coming!"),
        ("Wait_1", "Shall I send for some wine?"),
    ];

    public static readonly (string Id, string Text)[] ZhugeLiang =
    [
        ("Chara_1", "The wind told me that you would come."),
        ("Emo_1", "Let us begin, quietly."),
        ("Emo_2", "You are too kind."),
        ("Emo_3", "As I expected."),
        ("Emo_4", "The pattern is complete."),
        ("Emo_5", "Interesting. I had not foreseen that."),
        ("Emo_6", "Forgive me. I sent you there."),
        ("Emo_7", "A fine move. I shall remember it."),
        ("Use_1", "{0}, the hour has come."),
        ("Draw_1", "There is the letter I was waiting for."),
        ("Wait_1", "Think well. I have tea."),
    ];

    public static readonly (string Id, string Text)[] CaoCao =
    [
        ("Chara_1", "So you are the other hero. I had hoped so."),
        ("Emo_1", "Plums ahead! March!"),
        ("Emo_2", "I never forget a favour."),
        ("Emo_3", "I would have hired that one."),
        ("Emo_4", "Order, at last."),
        ("Emo_5", "Who taught you that?"),
        ("Emo_6", "Write down the name. The family will be cared for."),
        ("Emo_7", "Talent! I do love talent."),
        ("Use_1", "{0}, earn your gold."),
        ("Draw_1", "Whoever is able may serve me."),
        ("Wait_1", "I have finished a poem. Have you finished?"),
    ];

    public static readonly (string Id, string Text)[] YuJi =
    [
        ("Chara_1", "What a pity that we meet like this."),
        ("Emo_1", "Gently now, and together."),
        ("Emo_2", "Thank you, truly."),
        ("Emo_3", "You did not see the blade."),
        ("Emo_4", "Dance with me, all of you."),
        ("Emo_5", "How pretty, and how cruel."),
        ("Emo_6", "Rest. I will sing for you."),
        ("Emo_7", "That was beautiful."),
        ("Use_1", "{0}, lend me your hand."),
        ("Draw_1", "A song from home?"),
        ("Wait_1", "Shall I sing while you think?"),
    ];

    public static readonly (string Id, string Text)[] WangJian =
    [
        ("Chara_1", "I was fighting before you were born."),
        ("Emo_1", "One step at a time."),
        ("Emo_2", "Thank you, young friend."),
        ("Emo_3", "Haste. It is always haste."),
        ("Emo_4", "The old ways still work."),
        ("Emo_5", "Hm! I have not seen that in years."),
        ("Emo_6", "It should have been me."),
        ("Emo_7", "Your teacher would be proud."),
        ("Use_1", "{0}, show them how it is done."),
        ("Draw_1", "Good. I had asked for more."),
        ("Wait_1", "I was only resting my eyes. Go on."),
    ];

    public static readonly (string Id, string Text)[] YingZheng =
    [
        ("Chara_1", "You stand on my land."),
        ("Emo_1", "Advance. In step."),
        ("Emo_2", "It is noted."),
        ("Emo_3", "Remove that."),
        ("Emo_4", "The wall stands."),
        ("Emo_5", "This is not allowed."),
        ("Emo_6", "Bring me another."),
        ("Emo_7", "You may work for me."),
        ("Use_1", "{0}, carry out my will."),
        ("Draw_1", "One more for the ranks."),
        ("Wait_1", "I have ten thousand years. You do not."),
    ];

    public static readonly (string Id, string Text)[] SimaYi =
    [
        ("Chara_1", "After you. Please."),
        ("Emo_1", "A small step will do."),
        ("Emo_2", "How thoughtful."),
        ("Emo_3", "I only waited."),
        ("Emo_4", "Close the gate."),
        ("Emo_5", "Is he mocking me?"),
        ("Emo_6", "The price I had in mind."),
        ("Emo_7", "Clever. And are you sleeping well?"),
        ("Use_1", "{0}, now."),
        ("Draw_1", "That can wait in my sleeve."),
        ("Wait_1", "Take your time. I always do."),
    ];

    /// <summary>For leaders without lines of their own.</summary>
    public static readonly (string Id, string Text)[] OtherLeaders =
    [
        ("Chara_1", "Let us begin."),
        ("Emo_1", "Forward!"),
        ("Emo_2", "Thank you."),
        ("Emo_3", "Is that all?"),
        ("Emo_4", "Form up!"),
        ("Emo_5", "What is this?"),
        ("Emo_6", "You will be missed."),
        ("Emo_7", "Well done!"),
        ("Use_1", "{0}, it is your turn."),
        ("Draw_1", "Reinforcements!"),
        ("Wait_1", "Are you still there?"),
    ];
}
