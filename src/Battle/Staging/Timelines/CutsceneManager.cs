using System.Numerics;
using staticdata;

namespace Morvesk;

/// <summary>Loads, fills and plays the cut-scenes made of timelines. Battles use those of <see cref="CutsceneAnimator"/> instead.</summary>
sealed class CutsceneManager : GameComponent
{
    const float SparkDelay = 0.102f;

    readonly Dictionary<string, CutsceneBase> cutscenes = [];
    readonly Dictionary<string, Sprite> nameTexDic = [];
    readonly Node scenes;
    Routine? sparks;

    public CutsceneManager(Node node) : base(node)
    {
        Stage.Register(this);
        scenes = new("Scenes", node);
        // For two, three and four members.
        customMovie = [.. new[] { "formation-1", "formation-3", "formation-5" }.Select(name => new BundleMoviePlayer(new(name, node)) { dataname = name })];
    }

    /// <summary>Marches for formations. The index is the number of members less 2.</summary>
    public BundleMoviePlayer[] customMovie { get; }

    /// <summary>The node hidden by <see cref="DisableCamera3DEvent"/>.</summary>
    public Node? camera3d { get; set; }

    /// <summary>Ends when the movies of the formations have loaded.</summary>
    public Task customMovieInitialize() => customMovie.InitializeAllAsync();

    /// <summary>Creates a cut-scene and hides it. If it already exists, it is shown.</summary>
    public async Task LoadCutscene(CutsceneKey cutscene)
    {
        if (cutscenes.TryGetValue(cutscene.Name, out var existing))
        {
            existing.Node.Show();
            return;
        }
        var created = cutscenes[cutscene.Name] = TimelineCutscenes.Create(cutscene.Name, scenes);
        await created.InitializeAsync();
        created.Node.Hide();
    }

    /// <summary>The same for a formation, with the march for its number of members.</summary>
    public async Task LoadFormationCutscene(Formation formation)
    {
        await LoadCutscene(formation.cutscene);
        cutscenes[formation.cutscene].changeMovie[0].custommovieplayer = GetMovie(formation);
    }

    /// <summary>Loads the sign of a formation's member.</summary>
    public async Task LoadFormationName(string name, string bundle)
    {
        if (!nameTexDic.ContainsKey(name) && await ABLoader.SpriteWithMaskAsync(name, bundle) is { } sign)
            nameTexDic[name] = sign;
    }

    /// <summary>Adds the members' signs to their march.</summary>
    public void ChangeFormationTexture(Formation formation)
    {
        for (var i = 0; i < formation.fpos_c.Length; i++)
        {
            if (nameTexDic.TryGetValue(formation.fpos_c[i], out var sign))
                GetMovie(formation).ReplaceTexture(sign, $"dummy_j{i}");
        }
    }

    /// <summary>Plays the cut-scene to its end. It stays visible.</summary>
    /// <param name="start">Called one frame after the start.</param>
    public async Task PlayCutscene(CutsceneKey cutscene, Action? start = null)
    {
        var timeline = GetCutscene(cutscene);
        SetActive(cutscene, true);
        timeline.Play();
        if (start is not null)
        {
            await NextFrame;
            start();
        }
        await Until(() => !timeline.IsInProgress);
    }

    public Timeline GetCutscene(CutsceneKey cutscene) => Find(cutscene).cutscene[0];

    public void StopCutscene(CutsceneKey cutscene) => GetCutscene(cutscene).Stop();

    public void ContinueCutscene(CutsceneKey cutscene) => GetCutscene(cutscene).Continue();

    public void SetActive(CutsceneKey cutscene, bool on) => Find(cutscene).Node.Active = on;

    public void AllCutosceneDisable()
    {
        foreach (var cutscene in cutscenes.Values)
            cutscene.Node.Hide();
    }

    public void SetText(CutsceneKey cutscene, int index, string text) => Find(cutscene).text[index].Value = text;

    public void ChangeImage(CutsceneKey cutscene, int index, Sprite picture) => Find(cutscene).image[index].Sprite = picture;

    public void SetActivationObject(CutsceneKey cutscene, int index, bool on) => Find(cutscene).turnObject[index].Active = on;

    public void SetActive(CutsceneKey cutscene, int part, bool on) => Find(cutscene).transforms[part].Active = on;

    public void SetLocalPosition(CutsceneKey cutscene, int part, Vector3 position) => Find(cutscene).transforms[part].LocalPosition = position;

    /// <param name="angles">The rotation in degrees.</param>
    public void SetLocalRotation(CutsceneKey cutscene, int part, Vector3 angles) => Find(cutscene).transforms[part].Rotation = angles;

    /// <summary>Shows a cut-scene from one side: rotates its parts 1 and 2, and moves its parts 0 and 2.</summary>
    public void SetCutSceneCamera(CutsceneKey cutscene, Vector3 position, bool isOwn)
    {
        foreach (var part in (ReadOnlySpan<int>)[1, 2])
            SetLocalRotation(cutscene, part, new(0, isOwn ? 0 : 180, 0));
        foreach (var part in (ReadOnlySpan<int>)[0, 2])
            SetLocalPosition(cutscene, part, position);
    }

    /// <summary>Sets who goes first in "CutsceneOrder". Sparks fly from that side's lot as soon as the timeline shows part 0.</summary>
    /// <param name="side">0 for the player's side.</param>
    public void SetOrder(int side)
    {
        CutsceneKey order = CUTSCENE_GAME.ORDER;
        foreach (var part in side == 0 ? new[] { 0, 3, 2, 4 } : [0, 3, 1, 5])
            SetActive(order, part, false);
        sparks?.Stop();
        var signal = Find(order).transforms[0];
        sparks = Run(async () =>
        {
            await Until(() => signal.Active);
            await Seconds(SparkDelay);
            var lot = Find(order).transforms[side == 0 ? 2 : 5];
            Burst.PlayAndDestroy(new("Order", Node) { WorldPosition = lot.WorldPosition }, 2, Sparkles.TurnOrder());
        });
    }

    CutsceneBase Find(CutsceneKey cutscene) => cutscenes[cutscene.Name];

    BundleMoviePlayer GetMovie(Formation formation) => customMovie[formation.fpos_c.Length - 2];
}
