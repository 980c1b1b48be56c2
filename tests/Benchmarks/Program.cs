using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;
using Morvesk.Benchmarks;

if (args is ["headless"])
    return HeadlessBattles.Run();

if (args is ["home" or "cards" or "list" or "packs" or "start" or "memory" or "battle" or "battles" or "rankings" or "siege" or "story", ..])
{
    var data = Directory.CreateTempSubdirectory("morvesk-");
    try
    {
        return args[0] switch
        {
            "home" => await HomeFrames.Run(data),
            "cards" => await CardFrames.Run(data),
            "list" => ListFrames.Run(data),
            "packs" => PackFrames.Run(data),
            "battle" => await BattleFrames.Run(data),
            "battles" => await BattleFrames.MeasureMemory(data, args is [_, var count] ? int.Parse(count) : 40),
            "memory" => Memory.Run(data),
            "rankings" => await RankingCalls.Run(data),
            "story" => await StoryFrames.Run(data),
            "siege" => await Siege.Run(data),
            _ => Starts.Run(data),
        };
    }
    finally
    {
        data.Delete(recursive: true);
    }
}

// In this process: a project made for each benchmark would not find our shared build settings.
var job = Job.ShortRun.WithToolchain(InProcessEmitToolchain.Instance);
BenchmarkSwitcher.FromAssembly(typeof(BattleBenchmark).Assembly).Run(args, DefaultConfig.Instance.AddJob(job));
return 0;
