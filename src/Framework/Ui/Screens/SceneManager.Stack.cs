namespace Morvesk;

// The open screens.
public sealed partial class SceneManager
{
    /// <summary>How a screen is opened.</summary>
    public enum SCENETYPE
    {
        /// <summary>Alone: all others close.</summary>
        SET,
        /// <summary>Over the others.</summary>
        ADD,
        /// <summary>As a bar, which stays when the screens change.</summary>
        PARTS,
    }

    /// <summary>A screen or bar that is open, or about to be.</summary>
    public sealed record SceneHistory(string sceneid, SceneBase scenebase, SCENETYPE scenetype)
    {
        internal int Level { get; init; }
    }

    readonly List<SceneHistory> sceneHistory = [];

    /// <summary>The screen on top. For the home screen it is the tab that is shown.</summary>
    public SceneBase? GetCurrentScene() => sceneHistory switch
    {
        [.., { sceneid: SceneName.SceneHome } home] => home.scenebase.GetCurrentSceneHome(),
        [.., var top] => top.scenebase,
        _ => null,
    };

    /// <summary>Lets the screen that is being opened wait for a picture which belongs to it, though it is elsewhere.</summary>
    internal void DelayOpeningUntil(Routine loading) => sceneHistory.LastOrDefault()?.scenebase.DelayOpeningUntil(loading);

    public bool CheckScene(string sceneid) => sceneHistory.Exists(entry => entry.sceneid == sceneid);

    /// <summary>The first T among the open screens, from the lowest up.</summary>
    public T? GetScene<T>() where T : class => sceneHistory.Select(entry => entry.scenebase.Node.Get<T>()).FirstOrDefault(found => found is not null);

    /// <summary>The id of the last screen that was set, not added.</summary>
    public string GetLastScene() => lastSceneId;

    /// <summary>Makes the next change count as one to a different screen.</summary>
    public void ResetLastScene() => lastSceneId = "";

    /// <summary>Shows or hides all overlays but one.</summary>
    public void SceneSetActive(bool isactive, string ignorescene)
    {
        foreach (var entry in sceneHistory)
        {
            if (entry.scenetype == SCENETYPE.ADD && entry.sceneid != ignorescene)
                entry.scenebase.Node.Active = isactive;
        }
    }

    /// <summary>Leads from anywhere to a tab of the home screen.</summary>
    public void GoHome(PartsMenu.PARTSMENUTYPE menu) => SetScene(SceneName.SceneHome, new PartsMenu.MENUPARAM(menu));

    /// <summary>Shows a tab of the home screen, if that is open.</summary>
    public void SetHomeScene(string sceneid, bool needUpdateSceneHome) =>
        sceneHistory.Find(entry => entry.sceneid == SceneName.SceneHome)?.scenebase.SetCurrentSceneHome(sceneid, needUpdateSceneHome);

    /// <summary>Waits until a screen has come on top and has gone again.</summary>
    public async Task CheckCloseAddScene(string sceneid)
    {
        await Until(() => GetCurrentScene()?.SceneID == sceneid);
        await Until(() => GetCurrentScene()?.SceneID != sceneid);
    }
}
