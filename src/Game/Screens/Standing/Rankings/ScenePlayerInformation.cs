using System.Globalization;

namespace Morvesk;

/// <summary>Another player's details, with a button to follow or unfollow them.</summary>
public sealed partial class ScenePlayerInformation : SceneBase
{
    const string NAME_COLOR = "<color=\"#FF9C00FF\">{0}</color>";
    public const int MaxFriends = 50;

    string uid = "";

    protected override async Task BeforeInitializeScreen()
    {
        uid = (Argument as FollowParams)?.uid ?? "";
        if (!RPCPc.gotfollowlist)
            await OpenTitleOnFailure(RPCPc.GetFollowList());
        await OpenTitleOnFailure(RPCPc.GetProfileOther(uid));
        if (DATA.other_profile is not { } profile)
            return;

        nameText.Value = profile.name;
        rankMatch.Show(GetHomeText("WIN_COUNTER", profile.rank_match_win));
        mostWins.Show(GetHomeText("WIN_COUNTER", profile.most_win.num), profile.most_win.leader_id);
        var rank = RPCPc.GetRankTable(profile.rank_id);
        rankText.Value = rank?.name ?? "";
        ShowRankingPlace(profile, isMaster: rank is { master: 1 });
        followButton.Node.Active = profile.follow_flag == 0 || IsOwnProfile(profile);
        unfollowButton.Node.Active = !followButton.Node.Active;
        followButton.Interactable = !IsOwnProfile(profile);
        invitationHint.Node.Active = unfollowButton.Node.Active && RoomServiceManager.room is null; // players in a room have already met

        await All(emblemImage.SetEmblemAsync(profile.emblem), titleImage.SetTitleAsync(profile.title), rankImage.SetRankIconAsync(profile.rank_id));
        SoundManager.PlaySE(SE.OpenMenu);
    }

    async Task ConfirmFollow()
    {
        SoundManager.PlaySE(SE.Tap);
        if (RPCPc.GetFollowParamsList().Length >= MaxFriends)
            await DialogManager.SetCommonAsync("ADD_FOLLOW_ERROR");
        else if (await Confirm("ADD_FOLLOW_CONFIRM"))
            await ApplyAndClose(RPCPc.AddFollow(uid), "ADD_FOLLOW_COMPLETE");
    }

    async Task ConfirmUnfollow()
    {
        SoundManager.PlaySE(SE.Tap);
        if (await Confirm("DELETE_FOLLOW_CONFIRM"))
            await ApplyAndClose(RPCPc.DeleteFollow(uid), "DELETE_FOLLOW_COMPLETE");
    }

    bool IsOwnProfile(other_profile profile) => profile.uid == DATA.common?.uid;

    void ShowRankingPlace(other_profile profile, bool isMaster)
    {
        var place = isMaster ? profile.master_ranking : profile.ranking;
        noPlaceText.Value = (isMaster, profile) switch
        {
            (true, { master_ranking_over: not 0 }) => GetHomeText("RANKING_EMPTY_MESSAGE_3"),
            (false, { promotion_flg: 1 }) => GetHomeText("HOME_MYPAGE_RANK_5"),
            _ when place < 1 => "No place yet",
            _ => "",
        };
        placeNode.Active = noPlaceText.Value.Length == 0;
        placeText.Value = $"{place}";
    }

    /// <summary>Asks a question that names the player.</summary>
    async Task<bool> Confirm(string question)
    {
        var name = string.Format(CultureInfo.InvariantCulture, NAME_COLOR, Markup.Escape(nameText.Value));
        var message = DialogManager.GetDialogMessage(question, name);
        return await DialogManager.SetCommonAsync(question, message: message) == DialogChoice.Right;
    }

    /// <summary>Only the dialogs stay visible from here on.</summary>
    async Task ApplyAndClose(Task request, string notice)
    {
        FadeOut();
        await OpenTitleOnFailure(request);
        await DialogManager.SetCommonAsync(notice);
        SceneManager.RemoveScene(SceneID);
    }
}
