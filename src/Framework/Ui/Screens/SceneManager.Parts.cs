using static Morvesk.PartsMenu;

namespace Morvesk;

// The bars around the screens.
public sealed partial class SceneManager
{
    readonly List<SceneHistory> partsHistory = [];
    readonly List<SceneLoad> loadingParts = [];

    /// <summary>Which bars a screen shows. With TO and NO_PARTS they slide, but TO_MENU changes nothing.</summary>
    public enum PARTSTYPE { HOME, TO_HOME, TITLE, TITLE_FOR_HOME, TO_TITLE, TO_TITLE_FOR_HOME, NO_MENU, TO_MENU, NO_PARTS }

    /// <summary>Loads a bar, unless it is there.</summary>
    public void AddParts(string addpartsid, object? argument = null) => RunGuarded(() => AddPartsCoroutine(addpartsid, argument));

    /// <summary>Loads a bar, unless it is there, and waits for it.</summary>
    public async Task AddPartsCoroutine(string addpartsid, object? argument = null)
    {
        var load = loadingParts.Find(other => other.Id == addpartsid);
        if (load is null)
        {
            if (CheckParts(addpartsid))
                return;
            load = new(addpartsid, argument, SCENETYPE.PARTS);
            loadingParts.Add(load);
            load.Opening = Run(async () =>
            {
                try
                {
                    await Open(load);
                }
                finally
                {
                    loadingParts.Remove(load);
                }
            });
        }
        await load.Opening!;
    }

    public bool CheckParts(string addpartsid) => partsHistory.Exists(entry => entry.sceneid == addpartsid);

    /// <summary>The T on a bar, or null when the bar is not loaded.</summary>
    public T? GetPart<T>(string sceneid) where T : class => partsHistory.Find(entry => entry.sceneid == sceneid)?.scenebase.Node.Get<T>();

    public void RemovePartsAll()
    {
        foreach (var load in loadingParts.ToArray())
            load.Stop();
        foreach (var entry in partsHistory)
            entry.scenebase.Node.Destroy();
        partsHistory.Clear();
    }

    /// <summary>Shows the bars that belong to a screen, and its background.</summary>
    public void SetParts(PARTSTYPE partstype, string sceneid)
    {
        var (title, profile, menu) = GetBarMoves(partstype);
        GetPart<SlidingBar>(SceneName.PartsTitle)?.Move(title);
        GetPart<SlidingBar>(SceneName.PartsProfile)?.Move(profile);
        GetPart<SlidingBar>(SceneName.PartsMenu)?.Move(menu);
        if (partstype is not (PARTSTYPE.TO_MENU or PARTSTYPE.NO_PARTS))
            GetPart<PartsBg>(SceneName.PartsBg)?.UpdateBg(sceneid);
    }

    /// <summary>Highlights a tab of the menu bar.</summary>
    public void SetMenu(PARTSMENUTYPE menutype) => GetPart<PartsMenu>(SceneName.PartsMenu)?.SetButtonOn(menutype);

    static (BarMove Title, BarMove Profile, BarMove Menu) GetBarMoves(PARTSTYPE type) => type switch
    {
        PARTSTYPE.HOME => (BarMove.SetOut, BarMove.SetIn, BarMove.SetIn),
        PARTSTYPE.TO_HOME => (BarMove.Out, BarMove.In, BarMove.In),
        PARTSTYPE.TITLE or PARTSTYPE.TITLE_FOR_HOME => (BarMove.SetIn, BarMove.SetOut, BarMove.SetIn),
        PARTSTYPE.TO_TITLE or PARTSTYPE.TO_TITLE_FOR_HOME => (BarMove.In, BarMove.Out, BarMove.In),
        PARTSTYPE.NO_MENU => (BarMove.SetIn, BarMove.SetOut, BarMove.SetOut),
        PARTSTYPE.NO_PARTS => (BarMove.Out, BarMove.Out, BarMove.Out),
        _ => (BarMove.None, BarMove.None, BarMove.None),
    };
}
