using System.Collections.Frozen;
using Lib;
using static Morvesk.Server.Method;

namespace Morvesk.Server;

/// <summary>All methods of the game server.</summary>
static class Methods
{
    /// <summary>Answered even during maintenance: without it the game can't show the notice.</summary>
    public const string Connection = "Connection/get";

    public static readonly FrozenDictionary<string, Method> All = new Dictionary<string, Method>
    {
        [Connection] = Anonymous(Login.Addresses),
        ["login/isUnderMaintenance"] = Anonymous(_ => []),
        ["login/getNativeToken"] = Anonymous(Login.Token),
        ["login/Login"] = Anonymous<LoginParam>(Login.FindPlayer),
        ["login/Register"] = Authenticated<NameParam>(Login.Register),
        ["login/userLogin"] = Authenticated(Login.Enter),
        ["login/registerObjectId"] = Authenticated(_ => []), // for push notifications; we send none
        ["Login/makeSureVanleFormalRegistry"] = Authenticated(Login.CheckRegistration),
        ["Top/index"] = Authenticated(Home.Collection),

        ["Home/index"] = Authenticated<HomeParam>(Home.Index),
        ["Home/getReceivedItemList"] = Authenticated(Home.ReceivedItems),
        ["Information/getInformation"] = Authenticated(News.List),
        ["Information/getInformationDetail"] = Authenticated<NewsParam>(News.Detail),

        ["Login/setName"] = Authenticated<NameParam>(Profile.Rename),
        ["profile/setEmblem"] = Authenticated<WearParam>(Profile.SetEmblem),
        ["profile/setTitle"] = Authenticated<WearParam>(Profile.SetTitle),
        ["profile/getProfile"] = Authenticated(Profile.Own),
        ["Profile/getProfileOther"] = Authenticated<OtherParam>(Profile.Other),
        ["Ranking/getRankingInfo"] = Authenticated<RankingParam>(Rankings.List),

        ["Follow/getFollowList"] = Authenticated(Follows.List),
        ["Follow/addFollow"] = Authenticated<FollowParam>(Follows.Add),
        ["Follow/deleteFollow"] = Authenticated<FollowParam>(Follows.Remove),

        ["card/protectionUserCard"] = Authenticated<CardParam>(Cards.Protect),
        ["card/sellUserCard"] = Authenticated<CardParam>(Cards.Sell),
        ["card/sellSelectUserCards"] = Authenticated<CardsParam>(Cards.SellSelected),
        ["card/getSurplusUserCards"] = Authenticated(Cards.Surplus),
        ["card/sellSurplusUserCards"] = Authenticated(Cards.SellSurplus),
        ["card/buyUserCard"] = Authenticated<CardParam>(Cards.Create),
        ["card/mixUserCard"] = Authenticated<CardsParam>(Treasures.Mix),

        ["deck/deckUpdate"] = Authenticated<DeckParam>(Decks.Update),
        ["deck/deckNameUpdate"] = Authenticated<DeckParam>(Decks.Rename),
        ["deck/setUserDeckSleeve"] = Authenticated<DeckParam>(Decks.ChangeSleeve),
        ["deck/deckDelete"] = Authenticated<DeckParam>(Decks.Delete),
        ["deck/createDeckCode"] = Authenticated<DeckParam>(Decks.Share),
        ["deck/createCodeDeck"] = Authenticated<DeckParam>(Decks.FromCode),
        ["deck/autoDeckCreate"] = Authenticated<DeckParam>(Decks.AutoBuild),

        ["PVPMatchingFunction/matchingInformationRequest"] = Authenticated<MatchingParam>(Matches.Find),
        ["PVPMatchingFunction/getMatchingURL"] = Authenticated(Matches.GetInvitation),
        ["Battle/battleStart"] = Authenticated<BattleStartParam>(Battles.StartDuel) with { Before = Battles.WaitUntilBothReady },
        ["battle/singleBattleStart"] = Authenticated<SingleParam>(Battles.StartSingle),
        ["battle/storyBattleStart"] = Authenticated<StoryBattleParam>(Battles.StartStory),
        ["TsumeSyogi/battleStart"] = Authenticated<PuzzleParam>(Battles.StartPuzzle),
        ["Battle/turnend"] = Authenticated<TurnEndParam>(Battles.Report) with { MaxBodySize = Battles.MaxReportSize },
        ["Battle/getBattleResultInfo"] = Authenticated<ResultParam>(Battles.Result),

        ["Tutorial/next"] = Authenticated<BaseParam>(Tutorial.Next),
        ["Tutorial/makeTipsRead"] = Authenticated<TipsParam>(Tutorial.MarkAsRead),

        ["Shop/getShopList"] = Authenticated(Shop.List),
        ["Shop/getShopGoodsList"] = Authenticated<ShopParam>(Shop.Goods),
        ["Shop/buyShopGoods"] = Authenticated<ShopParam>(Shop.Buy),
        ["Purchase/getPurchaseList"] = Authenticated(Coins.Products),
        ["Purchase/getPurchaseDetails"] = Authenticated(Coins.Details),
        ["Purchase/setBirth"] = Authenticated<BirthParam>(Coins.SetBirth),
        ["Purchase/purchaseStart"] = Authenticated<PurchaseParam>(Coins.Order),
        ["Purchase/purchaseRegister"] = Authenticated<PurchaseParam>(Coins.Credit),

        ["Present/getUserPresentList"] = Authenticated(Presents.List),
        ["Present/receiveUserPresent"] = Authenticated<PresentParam>(Presents.Take),
        ["Present/testPresent"] = Authenticated(Presents.AddTest) with { IsTool = true },
        ["Mission/getMissions"] = Authenticated(Missions.List),
        ["Mission/getMissionReward"] = Authenticated<MissionParam>(Missions.Claim),

        ["Single/getUserStory"] = Authenticated(Story.Progress),
        ["Single/proceedStory"] = Authenticated<StoryParam>(Story.Proceed),
        ["Single/getAdventureData"] = Authenticated<AdventureParam>(Story.Adventure),
    }.ToFrozenDictionary();
}
