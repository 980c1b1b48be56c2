using Microsoft.Extensions.Logging;

namespace Morvesk.Server;

/// <param name="DataFolder">Keeps the players, the server's secret and the content that was made. One server at a time uses it.</param>
/// <param name="Content">What the server gives away.</param>
public sealed record ServerOptions(string DataFolder, IContentSource Content)
{
    /// <summary>A free port that only this machine can reach.</summary>
    public string Urls { get; init; } = "http://127.0.0.1:0";

    /// <summary>The <see cref="TutorialStep"/> at which new players begin. At the last one they have seen everything already.</summary>
    public int FirstStep { get; init; } = TutorialStep.TUTORIAL_FINISH;

    /// <summary>Whether it also answers what only developers ask.</summary>
    public bool HasTools { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Where the server reports trouble; by default on the console.</summary>
    public Action<ILoggingBuilder> Logging { get; init; } = logging => logging.AddSimpleConsole();
}
