namespace Morvesk.Gallery;

/// <summary>The close-ups of a battle from made-up records, each by its button. Then the page comes back.</summary>
static class CloseUpsPage
{
    public static void Build(Node page)
    {
        var demoCount = 0;
        var list = page.ScrollList();
        // tours/gallery/shows.tour plays whatever is in them.
        var (fights, formations) = (AddGroup("Fights"), AddGroup("Formations"));
        foreach (var isOwn in new[] { true, false })
        {
            var side = isOwn ? "Own" : "Other";
            AddFight($"{side} 1", isOwn, "Sword Dancers", "Black Steed Riders");
            AddFight($"{side} 2", isOwn, "Chu Spearmen", "Black Steed Riders");
            AddFight($"{side} 3", isOwn, "Siege Bow", "Chu Spearmen", isRanged: true, counterDamage: null);
            AddFight($"{side} 5", isOwn, "Siege Bow", "Zhongli Mo", isRanged: true);
            AddFight($"{side} 6", isOwn, "Zhongli Mo", "Chu Spearmen", isRanged: true, counterDamage: null);
            AddFight($"{side} 7", isOwn, "Zhongli Mo", "Zhongli Mo", isRanged: true);
            AddFight($"{side} 8", isOwn, "Zhongli Mo", "Siege Bow", isRanged: true);
            AddFight($"{side} shield", isOwn, "Chu Spearmen", "Sword Dancers", damage: 0);
            AddFight($"{side} leader", isOwn, "Xiang Yu", "Liu Bang", damage: 99, counterDamage: null);
            AddFight($"{side} shot leader", isOwn, "Zhongli Mo", "Liu Bang", damage: 99, isRanged: true, counterDamage: null);
        }

        Add("Duel won", static battle => battle.Duel("Xu Chu", "Guan Yu", isOwnChallenge: true, isOwnDead: false, isOtherDead: true));
        Add("Duel lost", static battle => battle.Duel("Xu Chu", "Guan Yu", isOwnChallenge: false, isOwnDead: true, isOtherDead: false));
        Add("Duel drawn", static battle => battle.Duel("Xu Chu", "Guan Yu", isOwnChallenge: true, isOwnDead: true, isOtherDead: true));
        Add("Own call", static battle => battle.Duel("Xu Chu", null, isOwnChallenge: true));
        Add("Other call", static battle => battle.Duel(null, "Xu Chu", isOwnChallenge: false));
        Add("Ambush", static battle => battle.Stage.Get<AbilityBattleManager>().PlayHukuhei());

        foreach (var formation in page.Stage.SD.sd_Formation.DistinctBy(static row => row.cutscene))
            Add(formation.name, battle => battle.PlayFormation(formation, isOwn: formation.ID % 20 != 0), formations);

        Node AddGroup(string name)
        {
            var group = list.Grid(196, 56, columns: 3, gap: 6);
            group.Name = name;
            return group;
        }

        void AddFight(string name, bool isOwnAttack, string attacker, string target, int damage = 1, int? counterDamage = 1, bool isRanged = false) =>
            Add(name, battle => battle.Fight(isOwnAttack, attacker, target, damage, counterDamage, isRanged));

        void Add(string name, Func<CloseUpScene, Task> play, Node? group = null)
        {
            var demo = new CloseUpScene.Demo(play, FieldNumber: demoCount++ % 10 + 1);
            (group ?? fights).FlatButton($"Button_{name.Replace(" ", "")}", name, "", () =>
            {
                page.Stage.Scenes.Define(nameof(CloseUpScene), static node => new CloseUpScene(node));
                page.Stage.Instance<SceneManager>().SetScene(nameof(CloseUpScene), demo);
            }, width: 196, height: 56);
        }
    }
}
