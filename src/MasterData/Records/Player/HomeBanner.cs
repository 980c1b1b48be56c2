namespace staticdata;

/// <summary>A banner of the home screen.</summary>
public sealed class HomeBanner : IStaticData
{
    public int ID;
    public long end; // epoch seconds
    public string gra_id = "";
    public int infoid; // news item opened on tap
    public int isnew; // not 0: NEW mark
    public int shopitemid; // shop_item_id of the card pack opened on tap
    public long start; // epoch seconds
    public int type; // what a tap opens: 1 card packs, 2 item shop, 3 news item, 4 battles against people, 5 web page
    public int version; // of the asset bundle
    public string url = "";
}
