namespace Morvesk;

static class NewsArticle
{
    /// <summary>The article that the server has just sent, as a page for the web view.</summary>
    public static WEBVIEWPARAMS GetLoadedArticlePage(this Stage stage) => new(
        stage.Data.TableText.GetHomeText("TITLE_INFORMATION"), stage.DefineURL.GAMESERVER_URL, stage.DATA.information?.detail?.info_body ?? "");
}
