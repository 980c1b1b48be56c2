using System.ComponentModel.DataAnnotations;
using System.Globalization;
using System.Reflection;
using R3;

namespace Morvesk;

/// <summary>
/// Shows an object's public methods as buttons and its public properties as fields. <see cref="DisplayAttribute"/> sets category, label and order.
/// Categories are collapsed until they are tapped.
/// </summary>
sealed class OptionsPage : Component
{
    const string DefaultCategory = "Options";
    const float Width = 556;

    /// <summary>Lets all categories fit on the screen, with the last one's entries below.</summary>
    const float CategoryHeight = 56;

    readonly object options;

    public OptionsPage(Node node, object options) : base(node)
    {
        this.options = options;
        var list = node.ScrollList(gap: 4);
        const BindingFlags OwnMembers = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
        var members = from member in options.GetType().GetMembers(OwnMembers)
                      where member is PropertyInfo or MethodInfo { IsSpecialName: false }
                      let display = member.GetCustomAttribute<DisplayAttribute>()
                      orderby display?.GetOrder() ?? 0
                      group (member, display?.Name ?? member.Name) by display?.GroupName ?? DefaultCategory;
        foreach (var category in members)
            Add(list, category);
    }

    void Add(Node list, IGrouping<string, (MemberInfo Member, string Label)> category)
    {
        Node entries = null!;
        list.DarkButton($"Category_{category.Key.Replace(" ", "")}", category.Key, "", () => entries.Active = !entries.Active, Width, CategoryHeight);
        entries = list.Column(gap: 6);
        foreach (var (member, label) in category)
        {
            if (member is PropertyInfo property)
                AddField(entries.Box(Width, 70, "Field"), property, label);
        }
        var buttons = entries.Grid(274, 58, columns: 2, gap: 8);
        foreach (var (member, label) in category)
        {
            if (member is MethodInfo method)
                buttons.FlatButton($"Button_{method.Name}", label, "", () => Call(method), 274, 58);
        }
        entries.Hide();
    }

    /// <summary>Failures are reported like those of any button.</summary>
    Task Call(MethodInfo method) => method.Invoke(options, BindingFlags.DoNotWrapExceptions, null, null, null) as Task ?? Task.CompletedTask;

    void AddField(Node parent, PropertyInfo property, string label)
    {
        parent.Label(label, 22).FitWidth(200).At(Anchor.Left, 6);
        var value = property.GetValue(options);
        if (property.PropertyType.IsEnum)
        {
            // In source order: the enumeration itself would sort them by number.
            var names = property.PropertyType.GetFields(BindingFlags.Public | BindingFlags.Static).Select(static field => field.Name).ToArray();
            var choice = new DropDown(parent, property.Name, names, chosen => property.SetValue(options, Enum.Parse(property.PropertyType, names[chosen])));
            choice.At(Anchor.Right);
            choice.Value = Array.IndexOf(names, $"{value}");
            return;
        }
        var field = parent.Input(width: 330).At(Anchor.Right);
        field.Node.Name = $"Field_{property.Name}";
        field.Value.Value = Convert.ToString(value, CultureInfo.InvariantCulture)!;
        if (property.PropertyType == typeof(int))
            field.Accepts = char.IsAsciiDigit;
        field.Value.Skip(1).Subscribe(text => SetProperty(property, text)).DisposeWith(this);
    }

    /// <summary>Sets the property. While somebody is typing a number, the text may not be one yet, and is ignored.</summary>
    void SetProperty(PropertyInfo property, string text)
    {
        if (property.PropertyType == typeof(string))
            property.SetValue(options, text);
        else if (int.TryParse(text, CultureInfo.InvariantCulture, out var number))
            property.SetValue(options, number);
    }
}
