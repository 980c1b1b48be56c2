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
        [Connection] = Anonymous(Login.GetAddresses),
        ["login/isUnderMaintenance"] = Anonymous(_ => []),
        ["login/getNativeToken"] = Anonymous(Login.CreateToken),
        ["login/Login"] = Anonymous<VantleSession>(Login.CheckSession),
        ["login/Register"] = Authenticated<RegisterUserParam>(Login.Register),
        ["login/userLogin"] = Authenticated(Login.Complete),
        ["login/registerObjectId"] = Authenticated(_ => []), // for push notifications; we send none
        ["Login/makeSureVanleFormalRegistry"] = Authenticated(Login.CheckFormalRegistration),
        ["Top/index"] = Authenticated(Home.LoadAfterLogin) with { KeepsAnswer = true },

        ["Home/index"] = Authenticated<HomeIndexParam>(Home.Index),
        ["Home/getReceivedItemList"] = Authenticated(Home.GetRewardHistory),
        ["Information/getInformation"] = Authenticated(News.List),
        ["Information/getInformationDetail"] = Authenticated<InfoParam>(News.Detail),

        ["Login/setName"] = Authenticated<PlayerNameParam>(Profile.Rename),
        ["profile/setEmblem"] = Authenticated<EmblemParam>(Profile.SetEmblem),
        ["profile/setTitle"] = Authenticated<TitleParam>(Profile.SetTitle),
        ["profile/getProfile"] = Authenticated(Profile.Own),
        ["Profile/getProfileOther"] = Authenticated<OtherUID>(Profile.Other),
        ["Ranking/getRankingInfo"] = Authenticated<RankingInfo>(Rankings.List),

        ["Follow/getFollowList"] = Authenticated(Follows.List),
        ["Follow/addFollow"] = Authenticated<FollowUID>(Follows.Add),
        ["Follow/deleteFollow"] = Authenticated<FollowUID>(Follows.Remove),

        ["card/protectionUserCard"] = Authenticated<ProtectionCard>(Cards.Protect),
        ["card/sellUserCard"] = Authenticated<DestroyCard>(Cards.Sell),
        ["card/sellSelectUserCards"] = Authenticated<DestroyCardsParam>(Cards.SellSelected),
        ["card/getSurplusUserCards"] = Authenticated(Cards.CountSurplus),
        ["card/sellSurplusUserCards"] = Authenticated(Cards.SellSurplus),
        ["card/buyUserCard"] = Authenticated<CreateCard>(Cards.Create),
        ["card/mixUserCard"] = Authenticated<MixCardParam>(Treasures.AttemptUpgrade),

        ["deck/deckUpdate"] = Authenticated<DeckUpdate>(Decks.Update),
        ["deck/deckNameUpdate"] = Authenticated<DeckNameUpdate>(Decks.Rename),
        ["deck/setUserDeckSleeve"] = Authenticated<DeckSleeveUpdate>(Decks.ChangeSleeve),
        ["deck/deckDelete"] = Authenticated<DeckDelete>(Decks.Delete),
        ["deck/createDeckCode"] = Authenticated<OutputDeckCode>(Decks.Share),
        ["deck/createCodeDeck"] = Authenticated<DeckCode>(Decks.GetByCode),
        ["deck/autoDeckCreate"] = Authenticated<AutoDeck>(Decks.Suggest),

        ["PVPMatchingFunction/matchingInformationRequest"] = Authenticated<Matching>(Matches.Request) with { KeepsAnswer = true },
        ["PVPMatchingFunction/getMatchingURL"] = Authenticated(Matches.CreateInvitation),
        ["Battle/battleStart"] = Authenticated<BattleStartParam>(Battles.StartDuel) with { Before = Battles.SetReadyAndWait },
        ["battle/singleBattleStart"] = Authenticated<SingleParam>(Battles.StartSingle),
        ["battle/storyBattleStart"] = Authenticated<StoryParam>(Battles.StartStory),
        ["TsumeSyogi/battleStart"] = Authenticated<TsumeParam>(Battles.StartPuzzle),
        ["Battle/turnend"] = Authenticated<TurnEndParam>(Battles.Report) with { MaxBodySize = Battles.MaxReportSize },
        ["Battle/getBattleResultInfo"] = Authenticated<ResultParam>(Battles.Result),

        ["Tutorial/next"] = Authenticated<BaseParam>(Tutorial.Next),
        ["Tutorial/makeTipsRead"] = Authenticated<TutorialTipsParam>(Tutorial.MarkAsRead),

        ["Shop/getShopList"] = Authenticated(Shop.List),
        ["Shop/getShopGoodsList"] = Authenticated<ShopGoods>(Shop.Goods),
        ["Shop/buyShopGoods"] = Authenticated<BuyGoods>(Shop.Buy),
        ["Purchase/getPurchaseList"] = Authenticated(Coins.GetProducts),
        ["Purchase/getPurchaseDetails"] = Authenticated(Coins.GetPurchaseDetails),
        ["Purchase/setBirth"] = Authenticated<BirthMonth>(Coins.SetBirth),
        ["Purchase/purchaseStart"] = Authenticated<PurchaseStartData>(Coins.PlaceOrder),
        ["Purchase/purchaseRegister"] = Authenticated<PurchaseRegisterData>(Coins.Credit),

        ["Present/getUserPresentList"] = Authenticated(Presents.List),
        ["Present/receiveUserPresent"] = Authenticated<PresentReceipt>(Presents.Take),
        ["Present/testPresent"] = Authenticated(Presents.AddTest) with { IsTool = true },
        ["Mission/getMissions"] = Authenticated(Missions.List),
        ["Mission/getMissionReward"] = Authenticated<MissionReceipt>(Missions.Claim),

        ["Single/getUserStory"] = Authenticated(Story.UpdateProgress),
        ["Single/proceedStory"] = Authenticated<ProceedStory>(Story.Proceed),
        ["Single/getAdventureData"] = Authenticated<AdventureParam>(Story.GetSceneById),
    }.ToFrozenDictionary();
}
