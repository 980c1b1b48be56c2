using Morvesk.Arena.Lessons;
using Morvesk.Content.Data;

namespace Morvesk.Arena.Commands;

/// <summary>Checks that nobody can lose a lesson, however they play.</summary>
static class LessonsCommand
{
    const int DefaultBattleCount = 4000;

    public static int Run(Arguments arguments)
    {
        var data = GameData.Build();
        var lost = 0;
        Console.WriteLine($"{"lesson",-34} lost  turns  least health  endings");
        foreach (var lesson in data.sd_TutorialBattle)
        {
            foreach (var (name, pupil) in Pupils.All)
            {
                var fights = new (bool IsWon, int Code, int Turns, int Health)[arguments.GetBattleCount(DefaultBattleCount)];
                var trial = new LessonTrial(data, lesson);
                Parallel.For(0, fights.Length, new ParallelOptions { MaxDegreeOfParallelism = arguments.Threads }, number => fights[number] = trial.Play(pupil, arguments.Seed * fights.Length + number));
                var defeats = fights.Count(fight => !fight.IsWon);
                lost += defeats;
                var endings = fights.CountBy(fight => fight.Code).OrderByDescending(ending => ending.Value)
                    .Select(ending => $"{BattleEndings.Name(ending.Key)} {100 * ending.Value / fights.Length} %");
                Console.WriteLine($"{lesson.ID}  {name,-31} {defeats,4} {fights.Average(fight => fight.Turns),6:0.0} {fights.Min(fight => fight.Health),13}  {string.Join(", ", endings)}");
            }
        }
        Console.WriteLine($"{lost} lost");
        return lost == 0 ? 0 : 1;
    }
}
