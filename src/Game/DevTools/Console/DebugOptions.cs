using System.ComponentModel.DataAnnotations;

namespace Morvesk;

/// <summary>
/// The tools of the console. A public method becomes a button and a public property a field, so a new tool is a method here.
/// </summary>
sealed partial class DebugOptions(Node node) : GameComponent(node)
{
    const string LogSwitch = "Log", Effects = "SE", Adventure = "Adventure", Voices = "Sound test.", Bonus = "LoginBonus", Push = "Notices";

    const float AdventureShade = 0.4f;

    public void ModelViewer() => Change(SceneName.ModelViewer);

    [Display(GroupName = "Viewer", Name = "Image Viewer")]
    public void ImageViewer() => SceneManager.AddScene(SceneName.DebugViewImage);

    [Display(GroupName = LogSwitch, Name = " o n ")]
    public void DebugOn() => Stage.Instance<LogTicker>().Node.Show();

    [Display(GroupName = LogSwitch, Name = " o f f ")]
    public void DebugOff() => Stage.Instance<LogTicker>().Node.Hide();

    [Display(GroupName = Effects, Name = "select.")]
    public CutSceneSoundID seid { get; set; } = CutSceneSoundID.ACCEPT_SE;

    [Display(GroupName = Effects, Name = "PLAY")]
    public void SePlay() => SoundManager.PlaySE((int)seid);

    [Display(GroupName = Adventure, Name = "Input ID.")]
    public string advid { get; set; } = "Solo1";

    [Display(GroupName = Adventure, Name = "PLAY")]
    public void TestAdventure()
    {
        SceneManager.AddScene(SceneName.SceneAdventure, new AdvParts(
            advid, () => LogText("adventure complete"), () => LogText("adventure break"), issingle: false, AdventureShade));
        Stage.Instance<DebugConsole>().Close();
    }

    public void SceneMissionProgress() =>
        SceneManager.AddScene(SceneName.SceneMissionProgress, new MissionProgressParts(() => LogText("SceneMissionProgress comp")));

    [Display(GroupName = Voices, Name = "Input card ID.")]
    public int soundcardid { get; set; } = 999992;

    [Display(GroupName = Voices)]
    public void SoundTest() => SoundManager.PlayVoice(soundcardid, VoiceLine.SummonOrTurnStart);

    [Display(GroupName = "Animation", Name = "Player")]
    public void AEPlayer()
    {
        if (SceneManager.GetCurrentScene()?.SceneID != SceneName.SceneTitle)
            Change(SceneName.DebugAEPlayer);
    }

    [Display(GroupName = Bonus, Name = "LoginBonus:True")]
    public void LoginBonusTrue() => LocalStore.SetDebugLoginBonus(true);

    [Display(GroupName = Bonus, Name = "LoginBonus:False")]
    public void LoginBonusFalse() => LocalStore.SetDebugLoginBonus(false);

    [Display(GroupName = Push, Name = "Notices Active")]
    public void SetActivePushBackendSettings() => Stage.ApplicationManager.SetPushBackendSettings();

    void Change(string screen)
    {
        SceneManager.SetScene(screen);
        Stage.Instance<DebugConsole>().Close();
    }

    void LogText(string text) => Stage.Log.Write("debug", text);
}
