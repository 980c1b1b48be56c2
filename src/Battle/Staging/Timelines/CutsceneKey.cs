namespace Morvesk;

/// <summary>Timeline cut-scenes that can be called by number.</summary>
enum CUTSCENE_GAME
{
    ORDER,
}

/// <summary>Identifies a cut-scene by its name or number.</summary>
readonly record struct CutsceneKey(string Name)
{
    static readonly string[] RESOURCES_CUTSCENE = ["CutsceneOrder"];

    public static implicit operator CutsceneKey(string name) => new(name);
    public static implicit operator CutsceneKey(CUTSCENE_GAME kind) => new(RESOURCES_CUTSCENE[(int)kind]);
}
