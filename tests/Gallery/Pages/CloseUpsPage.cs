namespace Morvesk.Gallery;

/// <summary>The close-ups of a battle from made-up records, each by its button. Then the page comes back.</summary>
static class CloseUpsPage
{
    public static void Build(Node page)
    {
        var shows = 0;
        var list = page.Scroll();
        // tours/gallery/shows.tour plays whatever is in them.
        var (fights, formations) = (Group("Fights"), Group("Formations"));
        foreach (var isOwn in new[] { true, false })
        {
            var side = isOwn ? "Own" : "Other";
            Fight($"{side} 1", isOwn, "Sword Dancers", "Black Steed Riders");
            Fight($"{side} 2", isOwn, "Chu Spearmen", "Black Steed Riders");
            Fight($"{side} 3", isOwn, "Siege Bow", "Chu Spearmen", isRanged: true, answer: null);
            Fight($"{side} 5", isOwn, "Siege Bow", "Zhongli Mo", isRanged: true);
            Fight($"{side} 6", isOwn, "Zhongli Mo", "Chu Spearmen", isRanged: true, answer: null);
            Fight($"{side} 7", isOwn, "Zhongli Mo", "Zhongli Mo", isRanged: true);
            Fight($"{side} 8", isOwn, "Zhongli Mo", "Siege Bow", isRanged: true);
            Fight($"{side} shield", isOwn, "Chu Spearmen", "Sword Dancers", damage: 0);
            Fight($"{side} leader", isOwn, "Xiang Yu", "Liu Bang", damage: 99, answer: null);
            Fight($"{side} shot leader", isOwn, "Zhongli Mo", "Liu Bang", damage: 99, isRanged: true, answer: null);
        }

        Add("Duel won", static battle => battle.Duel("Xu Chu", "Guan Yu", calls: true, isOwnDead: false, isOtherDead: true));
        Add("Duel lost", static battle => battle.Duel("Xu Chu", "Guan Yu", calls: false, isOwnDead: true, isOtherDead: false));
        Add("Duel drawn", static battle => battle.Duel("Xu Chu", "Guan Yu", calls: true, isOwnDead: true, isOtherDead: true));
        Add("Own call", static battle => battle.Duel("Xu Chu", null, calls: true));
        Add("Other call", static battle => battle.Duel(null, "Xu Chu", calls: false));
        Add("Ambush", static battle => battle.Stage.One<AbilityBattleManager>().PlayHukuhei());

        foreach (var formation in page.Stage.SD.sd_Formation.DistinctBy(static row => row.cutscene))
            Add(formation.name, battle => battle.Form(formation, isOwn: formation.ID % 20 != 0), formations);

        Node Group(string name)
        {
            var group = list.Grid(196, 56, columns: 3, gap: 6);
            group.Name = name;
            return group;
        }

        void Fight(string name, bool isOwn, string attacker, string target, int damage = 1, int? answer = 1, bool isRanged = false) =>
            Add(name, battle => battle.Fight(isOwn, attacker, target, damage, answer, isRanged));

        void Add(string name, Func<CloseUpScene, Task> play, Node? group = null)
        {
            var show = new CloseUpScene.Show(play, Picture: shows++ % 10 + 1);
            (group ?? fights).FlatButton($"Button_{name.Replace(" ", "")}", name, "", () =>
            {
                page.Stage.Scenes.Define(nameof(CloseUpScene), static node => new CloseUpScene(node));
                page.Stage.Instance<SceneManager>().SetScene(nameof(CloseUpScene), show);
            }, width: 196, height: 56);
        }
    }
}
