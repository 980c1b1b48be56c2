using staticdata;

namespace Morvesk;

/// <summary>Asks for a page of tips.</summary>
/// <param name="tipsid">Of a <see cref="DialogTips"/>.</param>
/// <param name="listener">Hears when the player has closed it.</param>
public sealed record TipsParams(int tipsid, Action listener)
{
    internal static TipsParams Of(object? argument) => argument as TipsParams ?? throw new Failure("tipsparams:NULL");

    internal DialogTips Page(DATAPOOL data) => Array.Find(data.sd_DialogTips, row => row.ID == tipsid) ?? throw new Failure("tipsdata:NULL");
}
