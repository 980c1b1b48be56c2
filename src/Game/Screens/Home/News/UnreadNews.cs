namespace Morvesk;

static class UnreadNews
{
    const int Week = 7 * 24 * 60 * 60;

    extension(Stage stage)
    {
        /// <summary>An article is new for a week, or until the player has opened it.</summary>
        public bool IsRecentAndUnread(information_list news) =>
            stage.TimeUtil.CheckStaticDataTime(news.start, news.start + Week) && !stage.LocalStore.HasRead(news.info_id);

        /// <summary>
        /// Loads the news. Returns whether it should open by itself, which it does once for each article. It doesn't for newcomers, who have enough to
        /// look at, or if it can't be loaded.
        /// </summary>
        public async Task<bool> TryLoadUnseenNews()
        {
            if (stage.TutorialManager.CheckHomeTips())
                return false;
            try
            {
                await stage.RPCs.GetInformation();
            }
            catch (Failure failure) when (failure is not SceneTitleException)
            {
                return false;
            }
            var seen = stage.LocalStore.NewsSeenInList;
            return Array.Exists(stage.DATA.information?.list ?? [], news => stage.IsRecentAndUnread(news) && !seen.Contains(news.info_id));
        }
    }
}
