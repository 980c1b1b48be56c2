namespace Morvesk;

/// <summary>The news.</summary>
public sealed class information : IDataPool
{
    public information_list[] list = [];
    public information_banner[] banner = [];
    public information_detail? detail;
}

/// <summary>A news item in the list.</summary>
public sealed class information_list : IDataPool
{
    public int info_category_id;
    public string info_category_name = "";
    public string info_title = "";
    public int info_id;
    public int start; // epoch seconds
}

/// <summary>A news banner.</summary>
public sealed class information_banner : IDataPool
{
    public int info_id;
    public string info_image_url = "";
}

/// <summary>An opened news item.</summary>
public sealed class information_detail : IDataPool
{
    public int info_category_id;
    public string info_category_name = "";
    public string game_small_icon_url = "";
    public string info_image_url = "";
    public string info_title = "";
    public int info_id;
    public string info_body = ""; // HTML
    public int end; // epoch seconds
    public int start; // epoch seconds
}
