using System.Globalization;
using QaGameLib.BattleCore;

namespace Morvesk;

/// <summary>A row that describes a skill or a formation. Its name begins with "Button_Ability_" or "Button_Formation_".</summary>
public sealed class AbilityInformation : GameComponent
{
    const float IconSize = 46, Gap = 12;

    readonly Text title;
    readonly Text message;
    readonly Image icon;
    readonly Group canvasGroup;
    readonly Node lines;
    readonly float width;
    readonly int smallFontSize;

    /// <param name="fontSize">Font size of the text.</param>
    public AbilityInformation(Node parent, float width, Action onTap, float fontSize = 21) : base(new("Ability", parent))
    {
        (this.width, smallFontSize) = (width, (int)fontSize - 2);
        canvasGroup = new(Node);
        _ = new HitArea(Node);
        Node.OnTap(onTap);
        _ = new Row(Node) { Spacing = Gap, Align = new(0, 1) };
        _ = new FitContent(Node);
        icon = Node.Picture(IconSize, IconSize);
        lines = Node.Column(gap: 2);
        lines.Get<Column>()!.Align = new(0, 1);
        title = lines.Label("", fontSize + 3).FitWidth(width - IconSize - Gap);
        title.Node.Pivot = new(0, 0.5f);
        message = lines.Paragraph("", width - IconSize - Gap, fontSize).Aligned(TextAlign.Left);
        message.LineHeight = 1.28f;
        Node.Hide();
    }

    /// <summary>Precedes the name that some skills have, in a colour that is readable on parchment.</summary>
    public string abilityNameColorPrefix { get; set; } = "<color=#8A4B12>[";

    public string abilityNameColorSuffix { get; set; } = "]</color> ";

    /// <param name="isDeckEdit">Whether the name is on a line of its own.</param>
    public void Initialize(int abilityid, bool isDeckEdit)
    {
        Node.Name = $"Button_Ability_{abilityid.ToString(CultureInfo.InvariantCulture)}";
        if (Data.Ability.GetAbility(abilityid) is not { } ability)
            return;
        var target = Array.Find(SD.sd_AbilityTarget, row => row.ID == ability.target_id);
        var text = ability.text.WithExplanations(new QaAbility(SDataPool.Of(SD), abilityid).Dependency(), smallFontSize);
        if (Data.Ability.FindOwnName(ability) is { } name)
            text = $"{abilityNameColorPrefix}{name}{abilityNameColorSuffix}{(isDeckEdit ? "\n" : "")}{text}";
        Fill(ability.name, text, target is { icon.Length: > 0 } ? (target.AssetBundleIcon(), target.icon) : null);
    }

    public void InitializeFormation(int formationid)
    {
        Node.Name = $"Button_Formation_{formationid.ToString(CultureInfo.InvariantCulture)}";
        if (Array.Find(SD.sd_Formation, row => row.ID == formationid) is { } formation)
            Fill(formation.name, formation.text.WithExplanations(new QaFormation(SDataPool.Of(SD), formationid, 1).Dependency(), smallFontSize), (formation.AssetBundle(), formation.AssetIcon()));
    }

    /// <summary>Shows a row that was made invisible so that it could come in with others.</summary>
    public void SetView() => canvasGroup.Opacity = 1;

    void Fill(string name, string text, (string Bundle, string Name)? picture)
    {
        icon.Node.Active = picture is not null;
        if (picture is var (bundle, asset))
            icon.Show(bundle, asset);
        message.Node.Size = message.Node.Size with { X = width - (picture is null ? 0 : IconSize + Gap) };
        (title.Value, message.Value) = (name, text);
        Node.Show();
    }
}
