using System.Text.Json.Serialization;

namespace Morvesk;

/// <summary>
/// All data from outside the game. A pool of master data fills the <c>sd_</c> tables; the pool that collects the game server's
/// answers fills the rest.
/// </summary>
public sealed class DATAPOOL : IDataPool
{
    public Ability[] sd_Ability = [];
    public AbilityEffect[] sd_AbilityEffect = [];
    public AbilityAwake[] sd_AbilityAwake = [];
    public AbilityTarget[] sd_AbilityTarget = [];
    public BattleRuleRangeAttack[] sd_BattleRuleRangeAttack = [];
    public Formation[] sd_Formation = [];
    public AbilityPos[] sd_AbilityPos = [];
    public BattleRuleMove[] sd_BattleRuleMove = [];
    public Card[] sd_Card = [];
    public FormationPos[] sd_FormationPos = [];
    public GameBoardSize[] sd_GameBoardSize = [];
    public Stage[] sd_Stage = [];
    public BoardObject[] sd_BoardObject = [];
    public SoldierType[] sd_SoldierType = [];
    public Weather[] sd_Weather = [];
    public AbilityContents[] sd_AbilityContents = [];
    public FireTable[] sd_FireTable = [];
    public TurnSettings[] sd_TurnSettings = [];
    public SoldierFilter[] sd_SoldierFilter = [];
    public SummonData[] sd_SummonData = [];
    public GameRule[] sd_GameRule = [];
    public StateFilter[] sd_StateFilter = [];
    public AIConfigHand[] sd_AIConfigHand = [];
    public AIConfigboard[] sd_AIConfigboard = [];
    public AIPattern[] sd_AIPattern = [];
    public AbilityList[] sd_AbilityList = [];
    public Model[] sd_Model = [];
    public DialogCommon[] sd_DialogCommon = [];
    public TableTextGame[] sd_TableTextGame = [];
    public TableTextHome[] sd_TableTextHome = [];
    public TableTextTop[] sd_TableTextTop = [];
    public TableURL[] sd_TableURL = [];
    public Se[] sd_Se = [];
    public Bgm[] sd_Bgm = [];
    public Voice[] sd_Voice = [];
    public Adv[] sd_Adv = [];
    public Emotion[] sd_Emotion = [];
    public Leader[] sd_Leader = [];
    public ItemSleeve[] sd_ItemSleeve = [];
    public CardAll[] sd_CardAll = [];
    public CardFilter[] sd_CardFilter = [];
    public CardRarityData[] sd_CardRarityData = [];
    public CardMessage[] sd_CardMessage = [];
    public StoryMap[] sd_StoryMap = [];
    public Clan[] sd_Clan = [];
    public ItemCost[] sd_ItemCost = [];
    public ItemTitle[] sd_ItemTitle = [];
    public ItemEmblem[] sd_ItemEmblem = [];
    public ItemType[] sd_ItemType = [];
    public ItemPurchase[] sd_ItemPurchase = [];
    public RankTable[] sd_RankTable = [];
    public StoryAreaMap[] sd_StoryAreaMap = [];
    public ItemDeck[] sd_ItemDeck = [];
    public ItemDeckList[] sd_ItemDeckList = [];
    public ShopMaster[] sd_ShopMaster = [];
    public ShopCategory[] sd_ShopCategory = [];
    public ShopTitle[] sd_ShopTitle = [];
    public ShopGacha[] sd_ShopGacha = [];
    public ShopGachaStepUp[] sd_ShopGachaStepUp = [];
    public ShopItem[] sd_ShopItem = [];
    public ConstructionDeck[] sd_ConstructionDeck = [];
    public DefaultDeck[] sd_DefaultDeck = [];
    public Mission[] sd_Mission = [];
    public Tips[] sd_Tips = [];
    public StoryTips[] sd_StoryTips = [];
    public DialogTips[] sd_DialogTips = [];
    public LoginBonus[] sd_LoginBonus = [];
    public EnemyDeck[] sd_EnemyDeck = [];
    public Help[] sd_Help = [];
    public SingleStage[] sd_SingleStage = [];
    public SingleStageClient[] sd_SingleStageClient = [];
    public SingleScenario[] sd_SingleScenario = [];
    public TutorialBattle[] sd_TutorialBattle = [];
    public TutorialOperation[] sd_TutorialOperation = [];
    public TutorialProgress[] sd_TutorialProgress = [];
    public ErrorListData[] sd_ErrorListData = [];
    public Rarity[] sd_Rarity = [];
    public HoumotsuLot[] sd_HoumotsuLot = [];
    public AdventureEmotion[] sd_AdventureEmotion = [];
    public HomeBanner[] sd_HomeBanner = [];
    public DefineTable[] sd_DefineTable = [];
    public LocalNotification[] sd_LocalNotification = [];
    public HistoryMessage[] sd_HistoryMessage = [];
    public TsumeSyogi[] sd_TsumeSyogi = [];

    // Lists and records below are null until an answer fills them, and again after the game clears them.
    public version? version;
    public string name = ""; // of the server
    public string gameserverurl = ""; // addresses of the server entry, up to websiteurl
    public string assetbundleurl = "";
    public string staticdataurl = "";
    public string iosstoreurl = "";
    public string androidstoreurl = "";
    public string plonvantleurl = "";
    public string plonvantleupdateurl = "";
    public string plonvantleregurl = "";
    public string plonvantlewebsiteurl = "";
    public string webviewurl = "";
    public string policy = "";
    public string supporturl = "";
    public string websiteurl = "";
    public int apple;
    public string native_token = ""; // passed on to the account service
    public bool create; // the account has no player yet
    public bool crash_report = true; // crash reporting is on
    public common? common;
    public pc? pc;
    public Top_test? Top_test;
    public user_cards[]? user_cards;
    public user_cards[]? update_user_card; // cards that the last call changed
    public user_decks[]? user_decks;
    public user_decks? create_deck;
    public user_decks? update_deck;
    public int delete_deck_id;
    public card_surplus_sell[]? card_surplus_sell;
    public battle_init_data? battleinit; // start of the next battle; cleared before a battle is asked for
    public BattleResultInfo? BattleResultInfo;
    public MatchingResponse? MatchingResponse;
    public string deck_code = "";
    public string last_battle = ""; // how it ended, see LastBattle
    public int user_present_count;
    public user_present[]? user_present;
    public user_present_history[]? user_present_history;
    public user_present_receive[]? user_presen_receive;
    public ranking_info[]? RankingInfo;
    public ranking_info? OwnProfile; // the player's own row in the ranking
    public int own_rank; // row of the player in RankingInfo, from 1; 0 = none
    public int first_month;
    public int end_month;
    public profile_info? profile_info;
    public int[]? sleeve_list; // ItemSleeve ids owned
    public int[]? user_emblem; // ItemEmblem ids owned
    public int[]? user_title; // ItemTitle ids owned
    public int[]? skin_list;
    public user_play_data[]? user_play_data;
    public adventure_data[]? adventure_data;
    public story_detail? story_detail;
    public int continue_id; // SingleStage id to continue with
    public practice_list[]? practice_list;
    public int[]? solved_puzzles; // setting_id of TsumeSyogi
    public int[]? practice_new_ids; // EnemyDeck ids just unlocked; cleared once shown
    public shop_list[]? shop_list;
    public shop_data[]? shop_data;
    public buy_result? buy_result;
    public mission? mission;
    public advanced_missions[]? advanced_missions;
    public received_items? received_items;
    public int[]? rewarded_mission_ids;
    public int[]? received_present_ids;
    public login_bonus[]? login_bonus;
    public information? information;
    public OperationLog[]? operations;
    public follow_list[]? user_follow;
    public follow_list? add_follow_user;
    public string delete_follow_id = "";
    public opponent_history[]? opponent_history;
    public other_profile? other_profile;
    public received_item_list[]? received_item_list;
    public int is_formal_registered; // 1 = formally registered
    public bool checkResult;
    public bool updateResult;
    public purchase_data[]? purchase;
    public purchase_start_result? param; // starts a store purchase
    public purchase_details? details;
    public URLScheme? schema; // command with which a friend joins the room
    public card_mix? card_mix;
    public gacha_ticket[]? gacha_ticket;
    public GachaRateListData[]? GachaRateList; // comes with the master data
    public int cheat_detected; // 1 = the server found the reported battle irregular

    /// <summary>The abilities by ID, once the pool is indexed.</summary>
    [JsonIgnore]
    public SortedList<int, Ability>? so_Ability;
}
