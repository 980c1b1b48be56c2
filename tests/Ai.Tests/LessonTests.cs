using Morvesk.Arena.Lessons;
using Morvesk.Content.Data;

namespace Morvesk.Ai.Tests;

/// <summary>Players of all kinds play the lessons to the end, from the point where they may do what they like.</summary>
public class LessonTests
{
    const int Battles = 20;

    static readonly DATAPOOL Data = GameData.Build();

    public static IEnumerable<object[]> All => from lesson in Data.sd_TutorialBattle from pupil in Pupils.All.Keys select new object[] { lesson.ID, pupil };

    /// <summary>The numbers in the words of the lessons are true.</summary>
    [Theory]
    [InlineData(1, 102, 3, 3)]
    [InlineData(2, 201, 2, 3)] // the captain, after rider and arrow
    [InlineData(3, 102, 3, 5)]
    [InlineData(3, 103, 4, 5)]
    public void Units_are_as_strong_as_the_player_was_told(int lesson, int unit, int attack, int health)
    {
        var card = LessonRules.Play(new ValidationContext(Data), Array.Find(Data.sd_TutorialBattle, row => row.ID == lesson)!).data.FindCard(unit)!;
        Assert.Equal((attack, health), (card.ATK(), card.HP()));
    }

    [Theory]
    [MemberData(nameof(All))]
    public void Nobody_loses_a_lesson(int lesson, string pupil)
    {
        var trial = new LessonTrial(Data, Array.Find(Data.sd_TutorialBattle, row => row.ID == lesson)!);
        for (var seed = 0; seed < Battles; seed++)
        {
            var end = trial.Play(Pupils.All[pupil], seed);
            Assert.True(end.IsWon, $"lost with the seed {seed}, in turn {end.Turns}, with the code {end.Code}");
        }
    }
}
