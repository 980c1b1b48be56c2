using Stage = staticdata.Stage;

namespace Morvesk;

sealed class CutsceneAnimator : BattlePart, ICutsceneAnimator
{
    public CutsceneAnimator(Node node) : base(node)
    {
        Stage.Put<ICutsceneAnimator>(this);
        Stage.Put(this);
    }

    public Task PlayCutscene(string scene, Action? end = null)
    {
        end?.Invoke();
        return Task.CompletedTask;
    }

    public Task PlayOpeningCutscene(Stage stage, Action end)
    {
        end();
        return Task.CompletedTask;
    }

    public void StartCutscene(string scene)
    {
    }

    public void SetText(string scene, int slot, string text)
    {
    }

    public void SetImage(string scene, int slot, string bundle, string name)
    {
    }

    public void SetCutin(string scene, int slot, UnitParams unit, bool right)
    {
    }

    public void SetBattleImage(string scene, int slot, UnitParams unit, bool player)
    {
    }

    public void ShowObject(string scene, int slot, bool on)
    {
    }

    public void SetParameter(string scene, string name, int value)
    {
    }

    public void CutSceneActive(string scene, bool on)
    {
    }

    public void SkipMask(bool on)
    {
    }
}
