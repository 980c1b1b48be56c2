using Morvesk.Content.Data.Writing;
using Morvesk.Content.Texts.Dialogs;
using Morvesk.Content.Texts.Guidance;
using Morvesk.Content.Texts.Rewards;
using Morvesk.Content.Texts.Shop;
using Morvesk.Content.Texts.Voices;
using Morvesk.Content.Texts.Words;
using staticdata;

namespace Morvesk.Content.Texts;

/// <summary>The master data that screens read, apart from the card set.</summary>
public static class ScreenData
{
    /// <summary>The data that the game needs before it has downloaded anything: texts, dialogs, errors, sounds and tips.</summary>
    public static void FillBuiltIn(DATAPOOL pool)
    {
        pool.sd_TableTextTop = ToTable<TableTextTop>(StartTexts.All);
        pool.sd_TableTextHome = ToTable<TableTextHome>([
            .. StandingTexts.All, .. RewardTexts.All, .. CardTexts.All, .. DeckTexts.All, .. MatchTexts.All, .. ShopTexts.All,
        ]);
        pool.sd_TableTextGame = ToTable<TableTextGame>([.. BattleTexts.All, .. ResultTexts.All]);
        pool.sd_DialogCommon = new[] { StartDialogs.All, HomeDialogs.All, CardDialogs.All, MatchDialogs.All, ShopDialogs.All }
            .SelectMany(dialogs => dialogs).AssignNumbers((row, id) => row.ID = id);
        pool.sd_ErrorListData = [.. ErrorCodes.All.Select((error, index) => new ErrorListData { ID = index + 1, error_code = error.Code, noticeid = error.Dialog })];
        pool.sd_Tips = Advice.All;
        pool.sd_Bgm = SoundTables.Music;
        pool.sd_Se = SoundTables.Effects;
    }

    /// <summary>
    /// All data for the screens. Leaders get their lines, soldiers their help pages and the shop its goods from the card set,
    /// so fill that one first.
    /// </summary>
    public static void Fill(DATAPOOL pool)
    {
        FillBuiltIn(pool);

        pool.sd_DialogTips = FirstVisits.All;
        pool.sd_Help = HelpBook.Create(pool.sd_SoldierType);
        pool.sd_StoryTips = Glossary.All;
        pool.sd_HomeBanner = Banners.All;
        pool.sd_Emotion = Emotes.Create(pool.sd_Card.Where(card => card.attribute == SoldierKind.Leader));
        pool.sd_AdventureEmotion = StoryEmotes.All;

        pool.sd_Mission = Missions.All;
        pool.sd_LoginBonus = LoginBonuses.All;
        pool.sd_HistoryMessage = RewardSources.All;
        pool.sd_HoumotsuLot = MixingRates.All;

        pool.sd_ItemType = ItemTables.Types;
        pool.sd_ItemCost = ItemTables.Currencies;
        pool.sd_ItemPurchase = JadeOffers.All;
        pool.sd_DefineTable = JadeOffers.SpendingLimits;
        pool.sd_ShopGacha = Packs.Create(pool.sd_Clan);
        pool.GachaRateList = PackRates.Create(pool.sd_ShopGacha, pool.sd_Card);
        pool.sd_ShopItem = ShopItems.Create(pool);
        pool.sd_ShopTitle = Storefront.PageTitles;
        pool.sd_ShopCategory = Storefront.Categories;
        pool.sd_ShopMaster = Storefront.CreateOffers(pool.sd_ShopGacha, pool.sd_ShopItem);
    }

    static T[] ToTable<T>((string Id, string Text)[] texts) where T : TableText, new() =>
        [.. texts.Select((text, index) => new T { ID = index + 1, text_id = text.Id, message = text.Text, message_eng = text.Text })];
}
