using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>People who only speak in the stories. In no pack, no deck and no battle; their looks are in Heroes.</summary>
static class Noncombatants
{
    public static readonly CardDraft[] Cards =
    [
        Person(195010, "Old Tao", "老陶", "Lǎo Táo").Flavour("He has played the wars for fifty years, and still ducks."),
        Person(195020, "Wick", "燈芯", "Dēngxīn").Woman().Flavour("She holds the lamp, so she has seen everything."),
        Person(195030, "Old Liu", "劉太公", "Liú Tàigōng").Flavour("He had two clever sons, and the third became emperor."),
        Person(195040, "Ferryman", "烏江亭長", "Wūjiāng Tíngzhǎng").Flavour("He had hidden all the other boats."),
        Person(195050, "Liu Bang the Constable", "劉邦", "Liú Bāng").Flavour("He made the hat himself, out of bamboo. Later everybody wanted one."),
        Person(195060, "Convict", "刑徒", "Xíngtú").Flavour("He was to dig an emperor's grave, and kept the rope as a belt."),

        Person(195310, "Cook", "火頭軍", "Huǒtóujūn").Flavour("He is from Wujiang, and never lets you forget it."),
        Person(195320, "Boy", "少年", "Shàonián").Flavour("He has told everybody that he is seventeen."),
        Person(195330, "Yu Ji Unarmed", "虞姬", "Yú Jī").Woman().Flavour("Her own sword was made of wood."),

        Person(195410, "Zheng", "趙政", "Zhào Zhèng").Flavour("He could count before he could sleep."),
        Person(195420, "Dan", "太子丹", "Tàizǐ Dān").Flavour("His father sent pears."),
        Person(195430, "Lady Zhao", "趙姬", "Zhào Jī").Woman().Flavour("She used to dance. Now she listens at doors."),
        Person(195440, "Master Guo", "鄭國", "Zhèng Guó").Flavour("He was sent to ruin a kingdom with a canal, and fed it."),

        Person(195520, "Wang Jian at Home", "王翦", "Wáng Jiǎn").Flavour("He won his longest war against the slugs."),
        Person(195510, "Wang Li", "王離", "Wáng Lí").Flavour("His grandfather had left him nobody to fight."),

        Person(195610, "Cao Ang", "曹昂", "Cáo Áng").Flavour("He was twenty, and had the faster horse."),
        Person(195620, "Xu You", "許攸", "Xǔ Yōu").Flavour("He had known the great when they still stole piglets, and liked to say so."),

        Person(195710, "Lady Huang", "黃月英", "Huáng Yuèyīng").Woman().Flavour("The wooden oxen were her idea. So was the fan."),
        Person(195720, "Lu Su", "魯肅", "Lǔ Sù").Flavour("He lent Liu Bei a province, and asked for it back until he died."),
        Person(195730, "Zhuge Liang at the Zither", "諸葛亮", "Zhūgě Liàng").Flavour("He knew one piece by heart. It was long enough."),
        Person(195750, "Zhuge Liang at Home", "諸葛亮", "Zhūgě Liàng").Flavour("He slept until noon, with one eye open."),
        Person(195740, "Sweeper", "掃門老兵", "Sǎomén Lǎobīng").Flavour("Those three steps have never been cleaner."),

        Person(195810, "Sima Zhao", "司馬昭", "Sīmǎ Zhāo").Flavour("Everybody in the street knew what he wanted."),
        Person(195820, "Li Sheng", "李勝", "Lǐ Shèng").Flavour("He wrote home that the old man had one foot in the grave. It was the other foot that counted."),
        Person(195830, "Lady Zhang", "張春華", "Zhāng Chūnhuá").Woman().Flavour("She did the laundry herself, so that nobody counted the spoons."),
        Person(195840, "Sima Yan", "司馬炎", "Sīmǎ Yán").Flavour("He was to put the three kingdoms into one box."),
    ];

    static CardDraft Person(int id, string name, string chineseName, string pinyin) => Hero(id, name, chineseName, pinyin, Infantry, Common, cost: 0, attack: 0, health: 1);
}
