using System.Globalization;
using Lib;
using RoomRx;

namespace Morvesk;

/// <summary>
/// A component that knows the game around it. The managers go by their own names, as if they were static, but belong to the
/// stage: <c>SoundManager.PlaySE(SE.TurnPage);</c>.
/// </summary>
public abstract class GameComponent(Node node) : Component(node)
{
    protected SceneManager SceneManager => Stage.Instance<SceneManager>();
    protected DialogManager DialogManager => Stage.Instance<DialogManager>();
    protected ButtonManager ButtonManager => Stage.Instance<ButtonManager>();
    protected SoundManager SoundManager => Stage.Instance<SoundManager>();
    protected RoomServiceManager RoomServiceManager => Stage.Instance<RoomServiceManager>();
    protected ITutorialManager TutorialManager => Stage.Get<ITutorialManager>();

    // Calls to the game server.
    protected RPCs RPCs => Stage.RPCs;
    protected RPCPc RPCPc => Stage.RPCPc;
    protected RPCCard RPCCard => Stage.RPCCard;
    protected RPCDeck RPCDeck => Stage.RPCDeck;
    protected RPCStory RPCStory => Stage.RPCStory;
    protected RPCRank RPCRank => Stage.RPCRank;
    protected TimeUtil TimeUtil => Stage.TimeUtil;

    // The bars; null while they are not loaded.
    protected PartsTitle? PartsTitle => SceneManager.GetPart<PartsTitle>(SceneName.PartsTitle);
    protected PartsProfile? PartsProfile => SceneManager.GetPart<PartsProfile>(SceneName.PartsProfile);
    protected PartsMenu? PartsMenu => SceneManager.GetPart<PartsMenu>(SceneName.PartsMenu);

    protected ABLoader ABLoader => Stage.ABLoader;
    protected CommonParams CommonParams => Stage.CommonParams;
    protected LocalStore LocalStore => Stage.LocalStore;

    /// <summary>The addresses of the server.</summary>
    protected DefineURL DefineURL => Stage.DefineURL;

    /// <summary>The master data in force.</summary>
    protected DATAPOOL SD => Stage.SD;

    /// <summary>The game server's answers so far.</summary>
    protected DATAPOOL DATA => Stage.DATA;

    /// <summary>Queries on the master data and the answers.</summary>
    protected DataQueries Data => Stage.Data;

    /// <summary>A text of the screens, with values in place of {0}, {1} …</summary>
    protected string GetHomeText(string textid, params object[] values) => FormatText(textid, Data.TableText.GetHomeText(textid), values);

    /// <summary>A text of the screens before the home screen.</summary>
    protected string GetTopText(string textid, params object[] values) => FormatText(textid, Data.TableText.GetTopText(textid), values);

    /// <summary>A text of battles.</summary>
    protected string GetGameText(string textid, params object[] values) => FormatText(textid, Data.TableText.GetGameText(textid), values);

    /// <summary>Starts a routine that may fail: the player is then told by the error dialog.</summary>
    protected Routine RunGuarded(Func<Task> work) => Run(() => SceneManager.Guard($"{this}", work));

    /// <summary>Waits for something that this screen cannot do without: if it fails, the title screen opens.</summary>
    /// <exception cref="SceneTitleException">It has failed, and the title screen is opening.</exception>
    protected async Task OpenTitleOnFailure(Task task)
    {
        try
        {
            await task;
        }
        catch (Failure failure) when (failure is not SceneTitleException)
        {
            SceneManager.SetScene(SceneName.SceneTitle);
            throw new SceneTitleException();
        }
    }

    string FormatText(string textid, string text, object[] values)
    {
        if (text.Length == 0)
            Stage.Log.Error($"a text of {this}", new KeyNotFoundException($"There is no text {textid}."));
        return values.Length == 0 ? text : string.Format(CultureInfo.InvariantCulture, text, values);
    }
}
