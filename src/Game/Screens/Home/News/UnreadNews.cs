namespace Morvesk;

static class UnreadNews
{
    const int Week = 7 * 24 * 60 * 60;

    extension(Stage stage)
    {
        /// <summary>An article is new for a week, or until the player has opened it.</summary>
        public bool IsUnread(information_list news) =>
            stage.TimeUtil.CheckStaticDataTime(news.start, news.start + Week) && !stage.LocalStore.HasRead(news.info_id);

        /// <summary>
        /// Whether the news open by themselves, as they do once for each article. A newcomer has enough to look at, and news that cannot be had
        /// hold nobody up.
        /// </summary>
        public async Task<bool> HasNewsToTell()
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
            var seen = stage.LocalStore.SeenNews;
            return Array.Exists(stage.DATA.information?.list ?? [], news => stage.IsUnread(news) && !seen.Contains(news.info_id));
        }
    }
}
