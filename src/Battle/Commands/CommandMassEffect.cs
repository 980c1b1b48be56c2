namespace Morvesk;

/// <summary>The terrain of a cell affects the unit on it.</summary>
sealed class CommandMassEffect(Node node) : EffectCommand(node)
{
    protected override (string, string)? TimelineAsset =>
        Array.Find(SD.sd_BoardObject, row => row.ID == param) is { } ground ? (ground.AssetBundleDirector(), ground.asset) : null;
}
