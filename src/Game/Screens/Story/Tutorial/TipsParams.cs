using staticdata;

namespace Morvesk;

/// <summary>Tells <see cref="SceneTutorial"/> or <see cref="SceneTutorialReward"/> which page of tips to show.</summary>
/// <param name="tipsid">The id of a <see cref="DialogTips"/>.</param>
/// <param name="listener">Called when the player closes it.</param>
public sealed record TipsParams(int tipsid, Action listener)
{
    internal static TipsParams Cast(object? argument) => argument as TipsParams ?? throw new Failure("tipsparams:NULL");

    internal DialogTips GetPage(DATAPOOL data) => Array.Find(data.sd_DialogTips, row => row.ID == tipsid) ?? throw new Failure("tipsdata:NULL");
}
