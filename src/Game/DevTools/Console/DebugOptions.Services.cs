using System.ComponentModel.DataAnnotations;

namespace Morvesk;

// Buttons for single calls to the game server and to the device's services. Missing lists count as 0.
partial class DebugOptions
{
    const string Calls = "RPC test", Rankings = "RPC Ranking test", Story = "RPC story", Services = "Fumbril";

    public async Task ReceivedItemList()
    {
        await RPCPc.ReceivedItemList();
        LogText($"count : {Count(DATA.received_item_list)}");
    }

    [Display(GroupName = Calls, Name = "Does it is one you like.")]
    public Task TestPresent() => ToTask(RPCs.TestPresentAddAsync());

    [Display(GroupName = Calls, Name = "Shop menu list.")]
    public Task TestShopList() => ToTask(RPCs.ShopMenuListAsync());

    [Display(GroupName = Calls, Name = "Shop goods list.")]
    public Task TestGoodsList() => ToTask(RPCs.ShopGoodsListAsync(1, 11));

    [Display(GroupName = Calls, Name = "Shop data check.")]
    public void TestCheckShopData()
    {
        LogText($"== shop_list.Length : {Count(DATA.shop_list)}");
        LogText($"== shop_data.Length : {Count(DATA.shop_data)}");
    }

    [Display(GroupName = Rankings, Name = "master pt ranking", Order = 1)]
    public Task MasterPtRankingList() => Ranking(RankingKind.Masters);

    [Display(GroupName = Rankings, Name = "rank pt ranking", Order = 2)]
    public async Task RankPtRankingList()
    {
        await Ranking(RankingKind.RankPoints);
        LogText($"== RankingInfo:{Count(DATA.RankingInfo)}");
    }

    [Display(GroupName = Rankings, Name = "card ranking", Order = 4)]
    public Task CardRankingList() => Ranking(RankingKind.CardUsage);

    [Display(GroupName = Calls)]
    public Task MissionList() => ToTask(RPCs.MissionListAsync());

    [Display(GroupName = Calls)]
    public void CheckMissionData()
    {
        var mission = DATA.mission;
        var first = mission?.cyclic is [var daily, ..] ? $"{daily.mission_id}" : "-";
        LogText($"== mission.cyclic : {Count(mission?.cyclic)} == {first}");
        LogText($"== mission.achievements : {Count(mission?.achievements)}");
        LogText($"== mission.total_bp : {Count(mission?.total_bp)}");
        LogText($"== mission.event_bp : {Count(mission?.event_bp)}");
    }

    [Display(GroupName = Calls)]
    public async Task GetAdventure()
    {
        await RPCs.GetAdventureData("Adv00");
        Stage.Log.Write("warning", $"{Count(DATA.adventure_data)}");
    }

    [Display(GroupName = Story)]
    public Task GetSinle() => ToTask(RPCStory.GetSingle(0));

    /// <summary>The very first stage is open to everybody.</summary>
    [Display(GroupName = Story)]
    public Task GetSingleProcess() => ToTask(RPCStory.GetProceedStory(SD.sd_SingleStage[0].ID, 0));

    [Display(GroupName = Services, Name = "SignIn")]
    public Task FumbrilSingIn() => Stage.Achievement.SignIn();

    /// <summary>Nobody can sign out, so this shows the status.</summary>
    [Display(GroupName = Services, Name = "SignOut")]
    public void FumbrilSingOut() => FumbrilIsAllOk();

    [Display(GroupName = Services, Name = "Show")]
    public void FumbrilShow()
    {
        if (Stage.Achievement.IsAllOK())
            Stage.Achievement.Show();
    }

    [Display(GroupName = Services, Name = "IsAllOK")]
    public void FumbrilIsAllOk() => LogText($"SignInStatus:{Stage.Achievement.IsAllOK()}");

    /// <summary>Delivers what was paid for and has not arrived.</summary>
    [Display(GroupName = Services, Name = "EndPurchase")]
    public Task FumbrilEndPurchase() => ToTask(Stage.PurchaseManager.RetryInCompleteTransaction());

    [Display(GroupName = Services, Name = "CounmeAsync")]
    public Task FumbrilCounmeAsync() => FumbrilEndPurchase();

    Task Ranking(int genre) => ToTask(RPCRank.RankingInfoAsync(genre, 1, 1, 1));

    static async Task ToTask(Routine call) => await call;

    static int Count<T>(T[]? list) => list?.Length ?? 0;
}
