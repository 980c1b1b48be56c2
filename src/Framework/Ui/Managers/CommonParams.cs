using static Morvesk.PartsMenu;

namespace Morvesk;

/// <summary>Values that screens leave for each other. They last as long as the game.</summary>
public sealed class CommonParams
{
    /// <summary>The screen to which the ranking returns, and its argument.</summary>
    public string RankingBackSceneName { get; set; } = "";

    public MENUPARAM? RankingBackMenuParams { get; set; }

    /// <summary>Whether the pack shop asks the server for its packs when it opens.</summary>
    public bool needgachaupdate { get; set; } = true;

    /// <summary>The pack chosen last, or −1.</summary>
    public int lastgachaid { get; set; } = -1;

    /// <summary>Whether the home screen still has to show the news.</summary>
    public bool viewinformation { get; set; } = true;

    /// <summary>Whether a deck is being saved under a new name right now.</summary>
    public bool setdeckname { get; set; }

    /// <summary>Whether the deck editor opens with a deck just built by the server.</summary>
    public bool createauto { get; set; }
}
