using System.Diagnostics;

namespace Morvesk.Server.Tests;

/// <summary>A server in a process of its own, which can be killed and started again at the same address.</summary>
sealed class ServerProcess : IDisposable
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("morvesk-server-");
    Process process = new();

    public string Address { get; private set; } = CreateListenAddress();

    /// <summary>Any free port (0) on a host of its own: while a server is dead, nobody else may be given its port.</summary>
    public static string CreateListenAddress() => $"http://127.{Random.Shared.Next(1, 255)}.{Random.Shared.Next(1, 255)}.1:0";

    public async Task Start()
    {
        process = Process.Start(new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet")
        {
            ArgumentList = { "exec", typeof(ServerProcess).Assembly.Location, folder.FullName, Address },
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;
        Address = await process.StandardOutput.ReadLineAsync() ?? throw new InvalidOperationException("The server did not start.");
    }

    /// <summary>Kills the server at random moments, and starts it again each time.</summary>
    public async Task KillRepeatedly(int times)
    {
        for (var i = 0; i < times; i++)
        {
            await Task.Delay(Random.Shared.Next(1, 500));
            Kill();
            await Start();
        }
    }

    /// <summary>Asks as the system does when it shuts down or somebody presses Ctrl+C.</summary>
    public async Task<bool> TryTerminate(TimeSpan timeout)
    {
        using var killCommand = Process.Start("sh", ["-c", $"kill -TERM {process.Id}"]);
        using var timeoutSource = new CancellationTokenSource(timeout);
        try
        {
            await process.WaitForExitAsync(timeoutSource.Token);
            return true;
        }
        catch (OperationCanceledException)
        {
            return false;
        }
    }

    public void Dispose()
    {
        Kill();
        folder.Delete(recursive: true);
    }

    /// <summary>Gives it no chance to finish anything.</summary>
    void Kill()
    {
        process.Kill();
        process.WaitForExit();
        process.Dispose();
    }
}
