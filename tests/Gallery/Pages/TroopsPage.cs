namespace Morvesk.Gallery;

/// <summary>How large a general is beside the soldiers and guards.</summary>
static class TroopsPage
{
    public static void Build(Node page)
    {
        var footer = page.Bottom(92).Row();
        var test = new UnitSizeTest(page);
        var labels = new Node("Labels", page) { Position = test.WholeTroop.Position - new System.Numerics.Vector2(0, 24) };
        _ = new LabelView(test.General, labels);
        var manager = new TestManager(labels);
        footer.DarkButton("Button_General", "General", "", test.BushouSelect, width: 170);
        footer.DarkButton("Button_Soldiers", "Soldiers", "", test.ZouhyouSelect, width: 170);
        footer.DarkButton("Button_Names", "Names", "", manager.ChangeCanvsActive, width: 170);
        _ = new CameraRotate(test.General.GetAllInChildren<ModelViewer>().First());
    }
}
