namespace Morvesk.Gallery;

/// <summary>The login bonus on days that take weeks to reach.</summary>
static class LoginBonusPage
{
    const int Welcome = 1, RollCall = 2;

    static readonly (string Name, login_bonus Bonus)[] days =
    [
        ("First", CreateBonus(Welcome, 1, Welcome, 2)),
        ("Middle", CreateBonus(RollCall, 4, RollCall, 5)),
        ("Last", CreateBonus(Welcome, 7, RollCall, 1)),
        ("Only", CreateBonus(RollCall, 10, 0, 0)),
    ];

    public static void Build(Node page)
    {
        var grid = page.Grid(270, 92, 2);
        foreach (var (name, bonus) in days)
            grid.DarkButton($"Button_{name}", name, "", () => page.Stage.Instance<SceneManager>().AddScene(SceneName.SceneLoginBonusNormal, bonus), width: 260);
    }

    static login_bonus CreateBonus(int sheet, int day, int nextSheet, int nextDay) => new() { id = sheet, count = day, next = new() { id = nextSheet, count = nextDay } };
}
