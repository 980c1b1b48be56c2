using System.Reflection;

namespace Morvesk;

/// <summary>
/// The ids of all screens and bars. Each is also the name of the class that shows it: a screen exists as soon as its class does.
/// </summary>
public static class SceneName
{
    public const string Common = nameof(Common);
    public const string SceneGame = nameof(SceneGame);
    public const string SceneLogo = nameof(SceneLogo);
    public const string SceneSettings = nameof(SceneSettings);
    public const string SceneTitle = nameof(SceneTitle);
    public const string SceneGameMenu = nameof(SceneGameMenu);
    public const string SceneSelectDeck = nameof(SceneSelectDeck);
    public const string SceneNull = nameof(SceneNull);
    public const string DebugGameMenu = nameof(DebugGameMenu);
    public const string SceneGameMenuSkill = nameof(SceneGameMenuSkill);
    public const string SceneGameMenuRetire = nameof(SceneGameMenuRetire);
    public const string SceneSelectDeckConfirm = nameof(SceneSelectDeckConfirm);
    public const string PartsMenu = nameof(PartsMenu);
    public const string SceneHome = nameof(SceneHome);
    public const string PartsBg = nameof(PartsBg);
    public const string SceneHomeMyPage = nameof(SceneHomeMyPage);
    public const string SceneHomeOther = nameof(SceneHomeOther);
    public const string SceneHomeSoloPlay = nameof(SceneHomeSoloPlay);
    public const string SceneHomePresent = nameof(SceneHomePresent);
    public const string SceneHomePresentConfirm = nameof(SceneHomePresentConfirm);
    public const string SceneWebView = nameof(SceneWebView);
    public const string SceneDownload = nameof(SceneDownload);
    public const string SceneHomeLoginBonus = nameof(SceneHomeLoginBonus);
    public const string SceneWebViewInformation = nameof(SceneWebViewInformation);
    public const string SceneOtherProfile = nameof(SceneOtherProfile);
    public const string DebugHomeMenu = nameof(DebugHomeMenu);
    public const string DebugNullScreen = nameof(DebugNullScreen);
    public const string SceneTutorial = nameof(SceneTutorial);
    public const string SceneHomeMulti = nameof(SceneHomeMulti);
    public const string SceneHomeShop = nameof(SceneHomeShop);
    public const string SceneHomeShopItem = nameof(SceneHomeShopItem);
    public const string SceneHomeShopItemDetail = nameof(SceneHomeShopItemDetail);
    public const string SceneHomeShopItemConfirm = nameof(SceneHomeShopItemConfirm);
    public const string SceneHomeShopPackConfirm = nameof(SceneHomeShopPackConfirm);
    public const string SceneHomeShopPackPerform = nameof(SceneHomeShopPackPerform);
    public const string SceneHomeShopPackResult = nameof(SceneHomeShopPackResult);
    public const string SceneHomeCard = nameof(SceneHomeCard);
    public const string SceneSelectBoardConfirm = nameof(SceneSelectBoardConfirm);
    public const string SceneSelectBoard = nameof(SceneSelectBoard);
    public const string DebugMoviePlayer = nameof(DebugMoviePlayer);
    public const string SceneTitleMenu = nameof(SceneTitleMenu);
    public const string PartsPurchase = nameof(PartsPurchase);
    public const string PartsTitle = nameof(PartsTitle);
    public const string PartsProfile = nameof(PartsProfile);
    public const string SceneMenuList = nameof(SceneMenuList);
    public const string DebugSelectServer = nameof(DebugSelectServer);
    public const string SceneBoot = nameof(SceneBoot);
    public const string SceneHomeMultiRoom = nameof(SceneHomeMultiRoom);
    public const string ScenePurchase = nameof(ScenePurchase);
    public const string ScenePurchaseAge = nameof(ScenePurchaseAge);
    public const string ScenePurchaseConfirm = nameof(ScenePurchaseConfirm);
    public const string SceneShopParentalConsent = nameof(SceneShopParentalConsent);
    public const string SceneHomeMission = nameof(SceneHomeMission);
    public const string SceneHomeEvent = nameof(SceneHomeEvent);
    public const string SceneHomeMissionDaily = nameof(SceneHomeMissionDaily);
    public const string SceneHomeMissionAchievement = nameof(SceneHomeMissionAchievement);
    public const string SceneHomeMissionTotalBP = nameof(SceneHomeMissionTotalBP);
    public const string SceneHomeMissionEventBP = nameof(SceneHomeMissionEventBP);
    public const string SceneHomeMissionConfirm = nameof(SceneHomeMissionConfirm);
    public const string SceneOtherRanking = nameof(SceneOtherRanking);
    public const string SceneOtherRankingConfig = nameof(SceneOtherRankingConfig);
    public const string SceneOtherFriend = nameof(SceneOtherFriend);
    public const string SceneSelectDeckMake = nameof(SceneSelectDeckMake);
    public const string SceneInputText = nameof(SceneInputText);
    public const string SceneDeckCardList = nameof(SceneDeckCardList);
    public const string SceneDeckChange = nameof(SceneDeckChange);
    public const string SceneAdventure = nameof(SceneAdventure);
    public const string ModelViewer = nameof(ModelViewer);
    public const string SceneCardFilter = nameof(SceneCardFilter);
    public const string SceneCardDetail = nameof(SceneCardDetail);
    public const string SceneSelectLeader = nameof(SceneSelectLeader);
    public const string SceneDeckSelect = nameof(SceneDeckSelect);
    public const string SceneDeckDetail = nameof(SceneDeckDetail);
    public const string SceneDeckSleeveChange = nameof(SceneDeckSleeveChange);
    public const string SceneCardList = nameof(SceneCardList);
    public const string SceneMultiRoom = nameof(SceneMultiRoom);
    public const string SceneInputCode = nameof(SceneInputCode);
    public const string PartsBattery = nameof(PartsBattery);
    public const string SceneCardsDestroy = nameof(SceneCardsDestroy);
    public const string SceneOutputDeckCode = nameof(SceneOutputDeckCode);
    public const string PartsBanner = nameof(PartsBanner);
    public const string SceneStory = nameof(SceneStory);
    public const string SceneTips = nameof(SceneTips);
    public const string SceneSelectField = nameof(SceneSelectField);
    public const string SceneSelectEmblem = nameof(SceneSelectEmblem);
    public const string SceneSelectTitle = nameof(SceneSelectTitle);
    public const string SceneLeaderRecord = nameof(SceneLeaderRecord);
    public const string ScenePlayerInformation = nameof(ScenePlayerInformation);
    public const string SceneCardConfirm = nameof(SceneCardConfirm);
    public const string SceneGameResult = nameof(SceneGameResult);
    public const string SceneCardImage = nameof(SceneCardImage);
    public const string SceneGameEmotion = nameof(SceneGameEmotion);
    public const string SceneStoryMenu = nameof(SceneStoryMenu);
    public const string SceneMulitiRoomSettings = nameof(SceneMulitiRoomSettings);
    public const string SceneMultiRoomMessage = nameof(SceneMultiRoomMessage);
    public const string SceneMatching = nameof(SceneMatching);
    public const string SceneGameMenuWeather = nameof(SceneGameMenuWeather);
    public const string SceneInformation = nameof(SceneInformation);
    public const string DebugAEPlayer = nameof(DebugAEPlayer);
    public const string SceneLoginBonusNormal = nameof(SceneLoginBonusNormal);
    public const string SceneRankList = nameof(SceneRankList);
    public const string SceneTerms = nameof(SceneTerms);
    public const string SceneHelp = nameof(SceneHelp);
    public const string SceneTextViewer = nameof(SceneTextViewer);
    public const string SceneMultiURL = nameof(SceneMultiURL);
    public const string SceneTutorialBg = nameof(SceneTutorialBg);
    public const string SceneURLMatching = nameof(SceneURLMatching);
    public const string SceneCardsSelectDestroy = nameof(SceneCardsSelectDestroy);
    public const string SceneItemHistory = nameof(SceneItemHistory);
    public const string SceneMixBase = nameof(SceneMixBase);
    public const string SceneMix = nameof(SceneMix);
    public const string SceneLoading = nameof(SceneLoading);
    public const string SceneShopGachaList = nameof(SceneShopGachaList);
    public const string SceneShopGacha = nameof(SceneShopGacha);
    public const string SceneShopConfirm = nameof(SceneShopConfirm);
    public const string SceneShopHoumotsu = nameof(SceneShopHoumotsu);
    public const string SceneShopHoumotsuList = nameof(SceneShopHoumotsuList);
    public const string SceneMixConfirm = nameof(SceneMixConfirm);
    public const string SceneMomo = nameof(SceneMomo);
    public const string SceneMaintenance = nameof(SceneMaintenance);
    public const string SceneGachaRate = nameof(SceneGachaRate);
    public const string SceneMissionProgress = nameof(SceneMissionProgress);
    public const string SceneInputSerial = nameof(SceneInputSerial);
    public const string SceneTutorialReward = nameof(SceneTutorialReward);
    public const string DebugViewImage = nameof(DebugViewImage);
    public const string SceneHelpTop = nameof(SceneHelpTop);
    public const string SceneCardBook = nameof(SceneCardBook);
    public const string SceneTacticsList = nameof(SceneTacticsList);
    public const string SceneGachaSelectCost = nameof(SceneGachaSelectCost);
    public const string SceneTsumeSelect = nameof(SceneTsumeSelect);

    /// <summary>The screens of these assemblies that players meet.</summary>
    internal static IEnumerable<(string Id, Type Class)> GetNonDebugClasses(params Assembly[] assemblies) =>
        FindScreens(assemblies).Where(static screen => !IsForDevelopers(screen.Id));

    /// <summary>The screens that only exist while the workshop is open.</summary>
    internal static IEnumerable<(string Id, Type Class)> GetDebugClasses(params Assembly[] assemblies) =>
        FindScreens(assemblies).Where(static screen => IsForDevelopers(screen.Id));

    static bool IsForDevelopers(string id) => id.StartsWith("Debug", StringComparison.Ordinal);

    static IEnumerable<(string Id, Type Class)> FindScreens(Assembly[] assemblies) =>
        from id in typeof(SceneName).GetFields(BindingFlags.Public | BindingFlags.Static)
        from assembly in assemblies
        let screen = assembly.GetType($"{typeof(SceneName).Namespace}.{id.Name}")
        where screen is not null && screen.IsSubclassOf(typeof(SceneBase))
        select (id.Name, screen);
}
