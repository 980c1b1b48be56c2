using System.Globalization;

namespace Morvesk;

/// <summary>
/// Where players enter their month of birth. They type it, then check it together with the spending limit for their age, and only then
/// is it sent.
/// </summary>
public sealed class PurchaseAgeController : GameComponent
{
    const int FirstYear = 1901;

    readonly Text paTitle;
    readonly Text paMessage;
    readonly Text paNote;
    readonly PushButton confirmButton;
    readonly PushButton completeButton;
    readonly Node userInput;
    readonly Node seal;
    readonly NumberEntry year;
    readonly NumberEntry month;
    readonly AgeInfoController[] limitInfo;
    int ageClass = -1;

    /// <param name="title">The window's title.</param>
    /// <param name="buttons">Where to add the buttons that continue.</param>
    public PurchaseAgeController(Node node, Text title, Node buttons, Func<Task> accept, Action complete) : base(node)
    {
        paTitle = title;
        confirmButton = buttons.GoldButton("Button_Accept", "Go on", "check", accept, width: 270);
        completeButton = buttons.GoldButton("Button_Complete", "To jade", "jade-ring", complete, width: 270);
        paMessage = node.Top(68).Paragraph("", 490).Aligned(TextAlign.Center);
        var middle = node.Top(96);
        seal = middle.Picture("seal-done", 92, 101).Node;
        userInput = middle.Inset(0, 0, 0, 0, "Entry");
        var entry = userInput.Board().Row(12);
        entry.Label("Year");
        year = new(entry, "Year", 4, 120, number => number >= FirstYear && TimeUtil.CheckAge(number, 1) >= 0);
        entry.Label("Month");
        month = new(entry, "Month", 2, 84, static number => number is >= 1 and <= 12);
        paNote = node.Bottom(56).Note("", 490).Aligned(TextAlign.Center);
        var ages = node.RemainingSpace().Column(2);
        limitInfo = [new(ages, "Under 16"), new(ages, "16 to 19"), new(ages, "20 and older: no limit")];
    }

    /// <summary>Whether the player is checking the entry.</summary>
    public bool ConfirmStatus() => ageClass >= 0;

    /// <summary>Whether the tap just ending has corrected the entry. The player must see that before continuing.</summary>
    public bool WasCorrected => year.WasCorrected || month.WasCorrected;

    public void Init()
    {
        completeButton.Node.Hide();
        seal.Hide();
        ShowTexts("TITLE_PURCHASE_AGE", "PURCHASE_AGE_MESSAGE");
        var limits = Array.Find(SD.sd_DefineTable, row => row.ID == 1) ?? new();
        limitInfo[0].DispInit(GetHomeText("PURCHASE_AGE_LIMIT_TEXT_2", limits.MAX_PURCHASE_AMOUNT_CESA_16.FormatAmount()));
        limitInfo[1].DispInit(GetHomeText("PURCHASE_AGE_LIMIT_TEXT_2", limits.MAX_PURCHASE_AMOUNT_CESA_19.FormatAmount()));
        SetAgeDefault();
    }

    public void SetAgeDefault() => (year.Text, month.Text) = ("1997", "1");

    /// <returns>Negative for a month in the future.</returns>
    public int GetCurrentAge() => Stage.GetCurrentAge($"{year.Text}-{month.Text}");

    public void ConfirmInit()
    {
        ageClass = ShopPurchase.CheckAgeClass(GetCurrentAge());
        year.MakeReadOnly();
        month.MakeReadOnly();
        for (var i = 0; i < limitInfo.Length; i++)
            limitInfo[i].DispOff(i != ageClass);
        ShowTexts("TITLE_PURCHASE_AGE_CONFIRM", "PURCHASE_AGE_CONFIRM");
    }

    /// <summary>Sends the entry. If that fails, it can be sent again.</summary>
    public async Task CompleteInit()
    {
        await RPCs.SetBirth(int.Parse(year.Text, CultureInfo.InvariantCulture), int.Parse(month.Text, CultureInfo.InvariantCulture));
        userInput.Hide();
        seal.Show();
        confirmButton.Node.Hide();
        completeButton.Node.Show();
        ShowTexts("TITLE_PURCHASE_AGE_COMPLETE", "PURCHASE_AGE_COMPLETE");
    }

    void ShowTexts(string title, string message)
    {
        (paTitle.Value, paMessage.Value) = (GetHomeText(title), GetHomeText(message));
        paNote.Value = ageClass == ShopPurchase.Adult ? "" : GetHomeText("PURCHASE_AGE_NOTE");
    }
}
