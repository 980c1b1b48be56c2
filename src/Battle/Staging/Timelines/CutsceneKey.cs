namespace Morvesk;

/// <summary>Cut-scenes of timelines that have a number.</summary>
enum CUTSCENE_GAME
{
    ORDER,
}

/// <summary>By which a cut-scene is called: its name, or its number.</summary>
readonly record struct CutsceneKey(string Name)
{
    static readonly string[] RESOURCES_CUTSCENE = ["CutsceneOrder"];

    public static implicit operator CutsceneKey(string name) => new(name);
    public static implicit operator CutsceneKey(CUTSCENE_GAME kind) => new(RESOURCES_CUTSCENE[(int)kind]);
}
