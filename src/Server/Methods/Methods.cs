using System.Collections.Frozen;
using Lib;
using static Morvesk.Server.Method;

namespace Morvesk.Server;

/// <summary>All methods of the game server.</summary>
static class Methods
{
    /// <summary>Answered even during maintenance: without it the game can't show the notice.</summary>
    public const string First = "Connection/get";

    public static readonly FrozenDictionary<string, Method> All = new Dictionary<string, Method>
    {
        [First] = Open(Login.Addresses),
        ["login/isUnderMaintenance"] = Open(_ => []),
        ["login/getNativeToken"] = Open(Login.Token),
        ["login/Login"] = Open<LoginParam>(Login.Find),
        ["login/Register"] = Keyed<NameParam>(Login.Register),
        ["login/userLogin"] = Keyed(Login.Enter),
        ["login/registerObjectId"] = Keyed(_ => []), // for push notifications; we send none
        ["Login/makeSureVanleFormalRegistry"] = Keyed(Login.IsRegistered),
        ["Top/index"] = Keyed(Home.Collection),

        ["Home/index"] = Keyed<HomeParam>(Home.Index),
        ["Home/getReceivedItemList"] = Keyed(Home.Received),
        ["Information/getInformation"] = Keyed(News.List),
        ["Information/getInformationDetail"] = Keyed<NewsParam>(News.Detail),

        ["Login/setName"] = Keyed<NameParam>(Profile.Rename),
        ["profile/setEmblem"] = Keyed<WearParam>(Profile.WearEmblem),
        ["profile/setTitle"] = Keyed<WearParam>(Profile.WearTitle),
        ["profile/getProfile"] = Keyed(Profile.Own),
        ["Profile/getProfileOther"] = Keyed<OtherParam>(Profile.Other),
        ["Ranking/getRankingInfo"] = Keyed<RankingParam>(Rankings.List),

        ["Follow/getFollowList"] = Keyed(Follows.List),
        ["Follow/addFollow"] = Keyed<FollowParam>(Follows.Add),
        ["Follow/deleteFollow"] = Keyed<FollowParam>(Follows.Remove),

        ["card/protectionUserCard"] = Keyed<CardParam>(Cards.Protect),
        ["card/sellUserCard"] = Keyed<CardParam>(Cards.Sell),
        ["card/sellSelectUserCards"] = Keyed<CardsParam>(Cards.SellSelected),
        ["card/getSurplusUserCards"] = Keyed(Cards.Surplus),
        ["card/sellSurplusUserCards"] = Keyed(Cards.SellSurplus),
        ["card/buyUserCard"] = Keyed<CardParam>(Cards.Create),
        ["card/mixUserCard"] = Keyed<CardsParam>(Treasures.Mix),

        ["deck/deckUpdate"] = Keyed<DeckParam>(Decks.Update),
        ["deck/deckNameUpdate"] = Keyed<DeckParam>(Decks.Rename),
        ["deck/setUserDeckSleeve"] = Keyed<DeckParam>(Decks.ChangeSleeve),
        ["deck/deckDelete"] = Keyed<DeckParam>(Decks.Delete),
        ["deck/createDeckCode"] = Keyed<DeckParam>(Decks.Share),
        ["deck/createCodeDeck"] = Keyed<DeckParam>(Decks.FromCode),
        ["deck/autoDeckCreate"] = Keyed<DeckParam>(Decks.Auto),

        ["PVPMatchingFunction/matchingInformationRequest"] = Keyed<MatchingParam>(Matches.Find),
        ["PVPMatchingFunction/getMatchingURL"] = Keyed(Matches.Link),
        ["Battle/battleStart"] = Keyed<BattleStartParam>(Battles.Start) with { Before = Battles.Agree },
        ["battle/singleBattleStart"] = Keyed<SingleParam>(Battles.StartSingle),
        ["battle/storyBattleStart"] = Keyed<StoryBattleParam>(Battles.StartStory),
        ["TsumeSyogi/battleStart"] = Keyed<PuzzleParam>(Battles.StartPuzzle),
        ["Battle/turnend"] = Keyed<TurnEndParam>(Battles.Report) with { LongestBody = Battles.LongestReport },
        ["Battle/getBattleResultInfo"] = Keyed<ResultParam>(Battles.Result),

        ["Tutorial/next"] = Keyed<BaseParam>(Tutorial.Next),
        ["Tutorial/makeTipsRead"] = Keyed<TipsParam>(Tutorial.MarkAsRead),

        ["Shop/getShopList"] = Keyed(Shop.List),
        ["Shop/getShopGoodsList"] = Keyed<ShopParam>(Shop.Goods),
        ["Shop/buyShopGoods"] = Keyed<ShopParam>(Shop.Buy),
        ["Purchase/getPurchaseList"] = Keyed(Coins.Products),
        ["Purchase/getPurchaseDetails"] = Keyed(Coins.Details),
        ["Purchase/setBirth"] = Keyed<BirthParam>(Coins.SetBirth),
        ["Purchase/purchaseStart"] = Keyed<PurchaseParam>(Coins.Order),
        ["Purchase/purchaseRegister"] = Keyed<PurchaseParam>(Coins.Credit),

        ["Present/getUserPresentList"] = Keyed(Presents.List),
        ["Present/receiveUserPresent"] = Keyed<PresentParam>(Presents.Take),
        ["Present/testPresent"] = Keyed(Presents.AddTest) with { IsTool = true },
        ["Mission/getMissions"] = Keyed(Missions.List),
        ["Mission/getMissionReward"] = Keyed<MissionParam>(Missions.Claim),

        ["Single/getUserStory"] = Keyed(Story.Progress),
        ["Single/proceedStory"] = Keyed<StoryParam>(Story.Proceed),
        ["Single/getAdventureData"] = Keyed<AdventureParam>(Story.Adventure),
    }.ToFrozenDictionary();
}
