using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <param name="DataFolder">Contains the players, the server's secret and generated content. Only one server at a time can use it.</param>
/// <param name="Content">The content that games download.</param>
public sealed record ServerOptions(string DataFolder, IContentSource Content)
{
    /// <summary>Where the server listens; by default on a free port that only this machine can reach.</summary>
    public string Urls { get; init; } = "http://127.0.0.1:0";

    /// <summary>The <see cref="TutorialStep"/> at which new players begin. The last one skips the tutorial.</summary>
    public int FirstTutorialStep { get; init; } = TutorialStep.TUTORIAL_FINISH;

    /// <summary>Whether the methods for developers are available.</summary>
    public bool HasTools { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Where errors are logged; by default on the console.</summary>
    public Action<ILoggingBuilder> ConfigureLogging { get; init; } = logging => logging.AddSimpleConsole();
}
