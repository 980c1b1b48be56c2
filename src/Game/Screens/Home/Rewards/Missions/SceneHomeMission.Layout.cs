using static Morvesk.MissionParts;

namespace Morvesk;

partial class SceneHomeMission
{
    readonly MissionCommonTabSelectItem[] missionSelect;
    readonly ClaimBar claims;

    public SceneHomeMission(Node node) : base(node)
    {
        var page = Page();
        var tabs = page.Top(62, gap: 0).Row(gap: 0);
        claims = new(page.Bottom(96), () => Receipt(Missions.GetIds()));
        var views = page.Rest();
        missionSelect =
        [
            Add(MissionType.Daily, "Daily", "Daily", "Nothing is asked of you today."),
            Add(MissionType.Achievement, "Achievement", "Deeds", "You have done all that there is to do."),
            Add(MissionType.TotalBP, "TotalBP", "Points", "You have taken every reward for points."),
            Add(MissionType.EventBP, "EventBP", "Month", "You have reached every goal of this month."),
        ];

        MissionCommonTabSelectItem Add(MissionType tab, string name, string label, string empty)
        {
            var toggle = tabs.Tab(name, label, () => Turn(tab), width: 150);
            var view = views.Inside(0, 0, 0, 0, "View");
            var message = view.Top(50).Covered("panel-sheet", Ground.Kind.Parchment).Label("", 21).Within(560);
            var list = view.Rest();
            return new(view, tab, toggle, toggle.Badge(), message, list.Sentence(empty, 460).Node, new(list, rows => new MissionMSItem(rows, tab, id => Receipt(id))));
        }
    }

    void ShowWaiting() => claims.Show(Missions.AchievedCount(Missions.select_type));
}
