namespace Morvesk;

/// <summary>The player, and those they follow.</summary>
public sealed partial class RPCPc(Stage stage) : ServerCalls(stage)
{
    readonly PCParam playerParam = new();

    /// <summary>Fetches the player's present state.</summary>
    /// <param name="checkloginbonus">1 to get today's bonus.</param>
    public Routine HomeIndex(int checkloginbonus = 0) =>
        Call("Home/index", new HomeIndexParam { login_bonus_flag = checkloginbonus }, OnUpdatePC, RPCCard.OnUpdateCard);

    public Routine ReceivedItemList() => Call("Home/getReceivedItemList");

    public Routine UpdatePlayerName(string updatename) => Call("Login/setName", new PlayerNameParam { name = updatename }, OnUpdatePC);

    public Routine UpdateEmblemAsync(int emblemid) => Call("profile/setEmblem", new EmblemParam { emblem = emblemid }, OnUpdatePC);

    public Routine UpdateTitleAsync(int titleid) => Call("profile/setTitle", new TitleParam { title = titleid }, OnUpdatePC);

    public Routine GetProfileOther(string uid) => Call("Profile/getProfileOther", new OtherUID { other_uid = uid }, OnUpdateFollowList);

    public Routine GetFollowList() => Call("Follow/getFollowList");

    public Routine AddFollow(string uid) => Call("Follow/addFollow", new FollowUID { target_uid = uid }, OnAddFollow);

    public Routine DeleteFollow(string uid) => Call("Follow/deleteFollow", new FollowUID { target_uid = uid }, OnDeleteFollow);

    /// <summary>The player's data for all screens. The object lasts as long as the game and follows every answer about the player.</summary>
    public PCParam GetPC() => playerParam;

    internal void OnUpdatePC()
    {
        if (DATA.pc is not { } pc)
            return;

        playerParam.name.Value = pc.name;
        playerParam.ep.Value = GetCurrentEP();
        playerParam.title.Value = pc.title;
        playerParam.emblem.Value = pc.emblem;
        playerParam.mp.Value = DATA.details?.hasCoins ?? 0;

        if (pc.user_code.Length > 0 && pc.user_code != LocalStore.SupportID)
            LocalStore.SupportID = pc.user_code;
        if (pc.vantle_tag_name.Length > 0 && pc.vantle_tag_name != LocalStore.VantleTagName)
            LocalStore.VantleTagName = pc.vantle_tag_name;
    }
}
