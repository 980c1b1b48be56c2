using BenchmarkDotNet.Attributes;
using Morvesk.Platform;

namespace Morvesk.Benchmarks;

/// <summary>A frame of a stage on which 2,000 routines wait for the next one. The goal is 1 ms.</summary>
[MemoryDiagnoser]
public class RoutineBenchmark
{
    const int Routines = 2000;

    readonly Stage stage = new();

    [GlobalSetup]
    public void Start()
    {
        for (var i = 0; i < Routines; i++)
            stage.Run(WaitForever);
    }

    [Benchmark]
    public void Frame() => stage.Step();

    static async Task WaitForever()
    {
        while (true)
            await Wait.NextFrame;
    }
}
