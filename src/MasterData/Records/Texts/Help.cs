namespace staticdata;

/// <summary>A help page.</summary>
public sealed class Help : IStaticData
{
    public int ID;
    public string gra_id = "";
    public string helptext = "";
    public string helptext_eng = "";
    public int menu; // menu the page belongs to
    public string menutext = "";
    public string menutext_eng = "";
    public string name = "";
    public string name_eng = "";
    public string title = "";
    public string title_eng = "";
    public int type;
    public int version; // of the asset bundle
}
