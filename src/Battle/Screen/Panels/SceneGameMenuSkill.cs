using QaGameLib.BattleCore;
using staticdata;

namespace Morvesk;

/// <summary>
/// All abilities of a card or unit, and every state, formation and other card that they mention. Callers pass a
/// <see cref="MenuSendData"/>; no battle is needed.
/// </summary>
public sealed partial class SceneGameMenuSkill : SceneBase
{
    readonly HashSet<IStaticData> explained = [];
    int entries;

    protected override Task BeforeInitializeScreen()
    {
        if (Argument is MenuSendData data)
            Fill(data);
        Argument = null;
        Fit();
        return Task.CompletedTask;
    }

    void Close()
    {
        SoundManager.PlaySE(SE.Back);
        SceneManager.RemoveScene(SceneID);
    }

    void Fill(MenuSendData data)
    {
        (abilityGroup.Active, formationGroup.Active) = (data.ability.Length > 0, data.formation.Length > 0);
        foreach (var ability in data.ability)
        {
            var record = ability.sdata;
            if (record.ui_visible == 1 && Entry(record.detail_id) is { } entry)
                Add(abilityGroup, "ability").SetData(entry.name, entry.description, GetSign(record));
            Explain(ability.Dependency());
        }
        foreach (var state in data.state ?? [])
            AddState(currentStateGroup, state.contents, state.GetNameWithTimeLeft());
        if (data.ground is { } ground)
            Add(currentStateGroup, "ground").SetData(ground.name, ground.description, icon: null);
        foreach (var formation in data.formation)
        {
            var record = formation.sdata;
            if (Entry(record.detail_id) is { } entry)
                Add(formationGroup, "formation").SetData(entry.name, entry.description, (record.AssetBundle(), record.AssetIcon()));
            Explain(formation.Dependency());
        }
    }

    /// <summary>Lists the states and cards that a skill or formation mentions, each once.</summary>
    void Explain(IStaticData[] records)
    {
        foreach (var record in records)
        {
            if (record is AbilityContents or Card && !explained.Add(record))
                continue;
            if (record is AbilityContents state)
                AddState(stateGroup, state, state.name);
            else if (record is Card card)
                Add(unitGroup, "state").SetData(card, string.Join('\n', card.Abilities(SDataPool.Of(SD)).Select(Describe)));
        }
    }

    void AddState(Node group, AbilityContents state, string name) =>
        Add(group, "state").SetData(name, state.contents, state.icon.Length > 0 ? (state.AssetBundleStateIcon(), state.icon) : null);

    UIDetail Add(Node group, string kind)
    {
        group.Active = true;
        return new(group, ListWidth) { Node = { Name = $"{kind}_{entries++}" } };
    }

    string Describe(QaAbility ability) => $"{ability.sdata.name}\n{ability.sdata.text.WithSkillName(Data.Ability.FindOwnName(ability.sdata))}";

    AbilityList? Entry(int detail) => Array.Find(SD.sd_AbilityList, row => row.ID == detail);

    /// <summary>The icon of the ability's targets. If there is none, a seal keeps the names aligned.</summary>
    (string, string) GetSign(Ability ability) =>
        Array.Find(SD.sd_AbilityTarget, row => row.ID == ability.target_id) is { icon.Length: > 0 } target ? (target.AssetBundleIcon(), target.icon) : ("", "seal-skill@64");
}
