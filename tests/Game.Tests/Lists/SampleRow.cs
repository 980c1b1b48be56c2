namespace Morvesk.Tests;

/// <summary>A row that says which entry it shows.</summary>
sealed class SampleRow : ScrollItemBase
{
    readonly Func<int, string>? picture;

    public SampleRow(Node list, float height, Func<int, string>? picture = null) : base(new("Row", list) { Size = new(600, height) })
    {
        this.picture = picture;
        Icon = new(new("Icon", Node));
    }

    public Image Icon { get; }

    public int Entry { get; private set; } = -1;

    public override async Task AwakeItem(int num)
    {
        Entry = num;
        if (picture is not null)
            await SetIcon(picture(num), "icons", Icon);
    }
}
