using static Morvesk.MissionParts;

namespace Morvesk;

partial class SceneHomeMission
{
    static readonly string[] Tabs = ["Daily", "Achievement", "TotalBP", "EventBP"];

    readonly MissionCommonTabSelectItem[] missionSelect;
    readonly PushButton allReceiptButton;
    readonly Group waiting;
    readonly Text waitingText;
    readonly Text purse;

    public SceneHomeMission(Node node) : base(node)
    {
        var page = Page();
        var tabs = page.Top(62, gap: 0).Row(gap: 0);
        var foot = page.Bottom(96);
        allReceiptButton = foot.GoldButton("Summing", "Take all", "present", width: 330).At(Anchor.Right);
        var words = foot.Left(250);
        purse = words.Counter("coin", 170).At(Anchor.Left);
        waitingText = words.Label("", 21).Within(240).At(Anchor.Left, 2, 26);
        waiting = new(waitingText.Node);

        var views = page.Rest();
        missionSelect =
        [
            Add(MissionType.Daily, "Daily", "Nothing is asked of you today."),
            Add(MissionType.Achievement, "Deeds", "You have done all that there is to do."),
            Add(MissionType.TotalBP, "Points", "You have taken every reward on this way."),
            Add(MissionType.EventBP, "Month", "You have reached every goal of this month."),
        ];

        MissionCommonTabSelectItem Add(MissionType tab, string label, string empty)
        {
            var toggle = tabs.Tab(Tabs[(int)tab], label, width: 150);
            var view = views.Inside(0, 0, 0, 0, "View");
            var message = view.Top(50).Covered("panel-sheet", Ground.Kind.Parchment).Label("", 21).Within(560);
            var list = view.Rest();
            return new(view, tab, toggle, toggle.Badge(), message, list.Sentence(empty, 460).Node, new(list, rows => new MissionMSItem(rows, tab)));
        }
    }

    /// <summary>What the gold button brings, and what the player has.</summary>
    void ShowWaiting()
    {
        var count = Missions.AchievedCount(Missions.select_type);
        allReceiptButton.Interactable = count > 0;
        waitingText.Value = Home(count == 1 ? "MISSION_WAITING_ONE" : "MISSION_WAITING", count);
        waiting.Opacity = count > 0 ? 1 : 0;
        purse.Value = (DATA.pc?.cp ?? 0).Grouped();
        purse.At(0, count > 0 ? -14 : 4);
    }
}
