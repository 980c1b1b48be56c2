namespace Morvesk;

/// <summary>What lies on a cell strikes whoever stands there.</summary>
sealed class CommandMassEffect(Node node) : EffectCommand(node)
{
    protected override (string, string)? Timeline =>
        Array.Find(SD.sd_BoardObject, row => row.ID == param) is { } ground ? (ground.AssetBundleDirector(), ground.asset) : null;
}
