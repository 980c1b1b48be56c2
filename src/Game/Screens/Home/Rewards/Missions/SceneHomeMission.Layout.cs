using static Morvesk.MissionParts;

namespace Morvesk;

partial class SceneHomeMission
{
    readonly MissionCommonTabSelectItem[] missionSelect;
    readonly ClaimBar claimBar;

    public SceneHomeMission(Node node) : base(node)
    {
        var page = Page();
        var tabs = page.Top(62, gap: 0).Row(gap: 0);
        claimBar = new(page.Bottom(96), () => Claim(Missions.GetIds()));
        var views = page.RemainingSpace();
        missionSelect =
        [
            Add(MissionType.Daily, "Daily", "Daily", "Nothing is asked of you today."),
            Add(MissionType.Achievement, "Achievement", "Deeds", "You have done all that there is to do."),
            Add(MissionType.TotalBP, "TotalBP", "Points", "You have taken every reward for points."),
            Add(MissionType.EventBP, "EventBP", "Month", "You have reached every goal of this month."),
        ];

        MissionCommonTabSelectItem Add(MissionType tab, string name, string label, string empty)
        {
            var toggle = tabs.Tab(name, label, () => SelectTab(tab), width: 150);
            var view = views.Inset(0, 0, 0, 0, "View");
            var message = view.Top(50).Panel("panel-sheet", Ground.Kind.Parchment).Label("", 21).FitWidth(560);
            var list = view.RemainingSpace();
            return new(view, tab, toggle, toggle.Badge(), message, list.Paragraph(empty, 460).Node, new(list, rows => new MissionMSItem(rows, tab, id => Claim(id))));
        }
    }

    void UpdateClaimBar() => claimBar.Show(Missions.AchievedCount(Missions.select_type));
}
