using Morvesk.Content.Art.Basics;
using Morvesk.Content.Art.Puppets;
using SkiaSharp;

namespace Morvesk.Content.Art.Cards;

/// <summary>Famous people, set by hand: hat, weapon and colour show who it is even at thumbnail size.</summary>
public static class Heroes
{
    static readonly SKColor White = new(0xEC, 0xE4, 0xD2);
    static readonly SKColor RedHare = new(0xB8, 0x34, 0x20);
    static readonly SKColor Raven = new(0x36, 0x2C, 0x2C);
    static readonly SKColor Bay = new(0x9A, 0x4A, 0x24);

    static readonly ClanColours Red = new(Palette.Vermilion, new(0x3C, 0x2A, 0x30), Palette.Gold);
    static readonly ClanColours Crimson = new(new(0xA6, 0x2A, 0x30), new(0x6E, 0x4A, 0x2E), Palette.GoldLight);
    static readonly ClanColours Blue = new(Palette.Indigo, new(0x5E, 0x74, 0x96), Palette.Silver);
    static readonly ClanColours Ice = new(new(0x3E, 0x74, 0xA8), new(0x8A, 0xA2, 0xB4), Palette.Silver);
    static readonly ClanColours Teal = new(new(0x2F, 0x76, 0x92), new(0x24, 0x3C, 0x5A), Palette.GoldLight);
    static readonly ClanColours Green = new(new(0x2E, 0x7A, 0x4E), new(0x1E, 0x52, 0x46), Palette.Gold);
    static readonly ClanColours Olive = new(new(0x6A, 0x7C, 0x30), new(0x4A, 0x3E, 0x28), Palette.GoldLight);
    static readonly ClanColours Violet = new(new(0x6A, 0x4E, 0x8C), new(0x34, 0x32, 0x44), Palette.Silver);
    static readonly ClanColours Rose = new(new(0xC6, 0x46, 0x5A), new(0x5A, 0x36, 0x66), Palette.GoldLight);
    static readonly ClanColours Peach = new(new(0xD8, 0x7E, 0x62), new(0x2A, 0x66, 0x6A), Palette.GoldLight);
    static readonly ClanColours Amber = new(new(0xC9, 0x7A, 0x1E), new(0x6A, 0x2E, 0x22), Palette.GoldLight);
    static readonly ClanColours Black = new(new(0x40, 0x38, 0x40), new(0x84, 0x2E, 0x24), Palette.Silver);
    static readonly ClanColours Hemp = new(new(0xA8, 0x86, 0x5C), new(0x5A, 0x46, 0x34), Palette.Parchment);
    static readonly ClanColours Snow = new(new(0xD8, 0xCE, 0xB8), new(0x5A, 0x6A, 0x7C), Palette.Gold);

    static readonly Dictionary<string, PuppetLook> ByName = new()
    {
        // Chu and Han
        ["Xiang Yu"] = General(Red, Headgear.Feathered, Weapon.Halberd, Beard.Full, "楚") with { HasBackFlags = true, Build = 1.12f, Horse = Raven },
        ["Liu Bang"] = General(Blue, Headgear.Crown, Weapon.Sword, Beard.Long, "漢") with { HasBackFlags = true, Pattern = CutPattern.Coins, Build = 1.26f, FaceLength = 0.94f },
        ["Yu Ji"] = Lady(Rose, Headgear.LadyLoops, Weapon.Sword),
        ["Han Xin"] = General(Teal, Headgear.PrinceCrown, Weapon.Sword, Beard.Moustache, "韓") with { HasBackFlags = true, Pattern = CutPattern.Waves },
        ["Zhang Liang"] = Sage(Teal, Headgear.ScholarCap, Weapon.Fan, Beard.Goatee),
        ["Fan Zeng"] = Sage(Crimson, Headgear.Topknot, Weapon.Scroll, Beard.Long) with { Face = FacePaint.White, Mark = FaceMark.Wrinkles },
        ["Xiao He"] = Sage(Blue, Headgear.ScholarCap, Weapon.Scroll, Beard.Moustache),
        ["Chen Ping"] = Sage(Violet, Headgear.ScholarCap, Weapon.Fan, Beard.Moustache) with { Shape = FaceShape.Gentle },
        ["Fan Kuai"] = General(Black, Headgear.Headband, Weapon.Axe, Beard.Full, "樊") with { Shape = FaceShape.Fierce, HasShield = true, Build = 1.14f },
        ["Ying Bu"] = General(Amber, Headgear.Horned, Weapon.Glaive, Beard.Goatee, "九") with { Mark = FaceMark.Tattoo, Shape = FaceShape.Fierce },
        ["Zhongli Mo"] = General(Crimson, Headgear.General, Weapon.Bow, Beard.Goatee, "楚"),
        ["Ji Bu"] = General(Crimson, Headgear.Soldier, Weapon.Spear, Beard.Moustache, "楚"),
        ["Long Ju"] = General(Red, Headgear.Horned, Weapon.SerpentSpear, Beard.Full, "龍") with { Shape = FaceShape.Fierce, Horse = Bay },
        ["Peng Yue"] = General(Olive, Headgear.Turban, Weapon.Spear, Beard.Full, "彭"),
        ["Lu Zhi"] = Lady(Violet, Headgear.LadyPhoenix, Weapon.Scroll),
        ["Xiang Liang"] = General(Crimson, Headgear.General, Weapon.Sword, Beard.Long, "楚") with { Mark = FaceMark.Wrinkles },
        ["Zhang Han"] = General(Black, Headgear.General, Weapon.Halberd, Beard.Moustache, "秦"),
        ["Guan Ying"] = General(Blue, Headgear.Winged, Weapon.Spear, Beard.Moustache, "灌") with { Horse = Bay },
        ["Meng Huo"] = General(Amber, Headgear.Beast, Weapon.Axe, Beard.Full, "孟") with { Mark = FaceMark.Tattoo, Shape = FaceShape.Fierce, Build = 1.1f },
        ["Inspector Ping"] = General(Black, Headgear.ScholarCap, Weapon.Sword, Beard.Goatee, "監"),
        ["Chen Sheng"] = General(Amber, Headgear.Headband, Weapon.DaggerAxe, Beard.Moustache, "王") with { Garment = Garment.Tunic, HasCloak = false },

        // Opponents in the lessons
        ["Road Inspector"] = Sage(Violet, Headgear.ScholarCap, Weapon.Scroll, Beard.Moustache),
        ["Gate Captain"] = General(Black, Headgear.Soldier, Weapon.Spear, Beard.Full, "門"),
        ["Governor of Sishui"] = General(Violet, Headgear.PrinceCrown, Weapon.Fan, Beard.Goatee, "泗") with { Garment = Garment.Robe },

        // Warring States and before
        ["Ying Zheng"] = General(Black, Headgear.Crown, Weapon.Sword, Beard.Goatee, "秦") with { Pattern = CutPattern.Meander, Shape = FaceShape.Fierce },
        ["Qin Shi Huang"] = General(Black, Headgear.Crown, Weapon.Sword, Beard.Goatee, "秦") with { Pattern = CutPattern.Meander, Shape = FaceShape.Fierce },
        ["Bai Qi"] = General(Violet, Headgear.General, Weapon.Sword, Beard.Goatee, "秦") with { Mark = FaceMark.Scar, Pattern = CutPattern.Studs },
        ["Wang Jian"] = General(Black, Headgear.General, Weapon.Glaive, Beard.Long, "王") with { Face = FacePaint.White, Mark = FaceMark.Wrinkles },
        ["Meng Tian"] = General(Black, Headgear.Soldier, Weapon.DaggerAxe, Beard.Moustache, "蒙") with { Horse = Bay, Pattern = CutPattern.Lattice },
        ["Li Si"] = Sage(Black, Headgear.ScholarCap, Weapon.Scroll, Beard.Goatee),
        ["Wang Ben"] = General(Black, Headgear.Horned, Weapon.Spear, Beard.Moustache, "王") with { Pattern = CutPattern.Waves },
        ["Li Xin"] = General(Black, Headgear.Feathered, Weapon.Spear, Beard.None, "李") with { Horse = Bay },
        ["Xiang Yan"] = General(Crimson, Headgear.General, Weapon.Halberd, Beard.Full, "項") with { Face = FacePaint.White, Shape = FaceShape.Fierce },
        ["Zhao Gao"] = Sage(Violet, Headgear.ScholarCap, Weapon.Scroll, Beard.None) with { Face = FacePaint.White },
        ["Xu Fu"] = Sage(Teal, Headgear.Topknot, Weapon.Fan, Beard.Goatee) with { Pattern = CutPattern.Waves },
        ["Lian Po"] = General(Green, Headgear.General, Weapon.Axe, Beard.Long, "廉") with { Face = FacePaint.White, Shape = FaceShape.Fierce },
        ["Li Mu"] = General(Violet, Headgear.FurHat, Weapon.Bow, Beard.Full, "趙") with { Horse = White },
        ["Lin Xiangru"] = Sage(Green, Headgear.ScholarCap, Weapon.Scroll, Beard.Moustache),
        ["Sun Tzu"] = Sage(Olive, Headgear.Topknot, Weapon.Scroll, Beard.Long),
        ["Sun Wu"] = Sage(Olive, Headgear.Topknot, Weapon.Scroll, Beard.Long),
        ["Sun Bin"] = Sage(Green, Headgear.Headband, Weapon.Scroll, Beard.Goatee),
        ["Wu Qi"] = General(Olive, Headgear.PrinceCrown, Weapon.DaggerAxe, Beard.Goatee, "吳"),
        ["Yue Yi"] = General(Amber, Headgear.Winged, Weapon.Halberd, Beard.Long, "燕"),
        ["Tian Dan"] = General(Green, Headgear.Beast, Weapon.Mace, Beard.Full, "齊"),
        ["Jing Ke"] = General(Snow, Headgear.Headband, Weapon.Sword, Beard.None, "燕") with { Garment = Garment.Tunic, HasCloak = false },
        ["Goujian"] = General(Teal, Headgear.Crown, Weapon.Sword, Beard.Moustache, "越"),
        ["Xi Shi"] = Lady(Peach, Headgear.LadyLoops, Weapon.Fan),
        ["Fu Hao"] = Heroine(new(new(0x2A, 0x84, 0x72), new(0xA8, 0x5A, 0x2C), Palette.GoldLight), Headgear.Winged, Weapon.Axe, "婦"),

        // Three Kingdoms
        ["Cao Cao"] = General(Violet, Headgear.Crown, Weapon.Sword, Beard.Goatee, "魏") with { Face = FacePaint.White, HasBackFlags = true },
        ["Xiahou Dun"] = General(Blue, Headgear.General, Weapon.Glaive, Beard.Full, "夏") with { Mark = FaceMark.EyePatch, Horse = Raven },
        ["Xiahou Yuan"] = General(Blue, Headgear.Beast, Weapon.Bow, Beard.Goatee, "夏") with { Horse = Bay },
        ["Zhang Liao"] = General(Ice, Headgear.Horned, Weapon.Halberd, Beard.Moustache, "張") with { Horse = Raven },
        ["Xu Chu"] = General(Olive, Headgear.Soldier, Weapon.Mace, Beard.None, "虎") with { Shape = FaceShape.Fierce, Build = 1.18f },
        ["Dian Wei"] = General(Black, Headgear.Headband, Weapon.Axe, Beard.Full, "典") with { Shape = FaceShape.Fierce, Build = 1.18f },
        ["Sima Yi"] = Sage(Violet, Headgear.PrinceCrown, Weapon.Fan, Beard.Long) with { Shape = FaceShape.Fierce },
        ["Guo Jia"] = Sage(Ice, Headgear.PrinceCrown, Weapon.Scroll, Beard.None) with { Shape = FaceShape.Gentle },
        ["Liu Bei"] = General(Green, Headgear.PrinceCrown, Weapon.Sword, Beard.Moustache, "蜀") with { Pattern = CutPattern.Coins, Shape = FaceShape.Gentle },
        ["Guan Yu"] = General(Green, Headgear.Turban, Weapon.Glaive, Beard.Long, "關") with { Face = FacePaint.Red, Build = 1.08f, Horse = RedHare },
        ["Zhang Fei"] = General(Black, Headgear.Soldier, Weapon.SerpentSpear, Beard.Full, "張")
            with { Face = FacePaint.Black, Shape = FaceShape.Fierce, Build = 1.16f, Horse = Raven },
        ["Zhao Yun"] = General(Ice, Headgear.Winged, Weapon.Spear, Beard.None, "趙") with { Horse = White, SecondPattern = CutPattern.Clouds },
        ["Ma Chao"] = General(Snow, Headgear.Beast, Weapon.Spear, Beard.None, "馬") with { Horse = White },
        ["Huang Zhong"] = General(Amber, Headgear.General, Weapon.Bow, Beard.Long, "黃") with { Face = FacePaint.White, Mark = FaceMark.Wrinkles },
        ["Wei Yan"] = General(Crimson, Headgear.Horned, Weapon.Glaive, Beard.Full, "魏") with { Face = FacePaint.Red },
        ["Jiang Wei"] = General(Green, Headgear.Winged, Weapon.Spear, Beard.None, "姜"),
        ["Zhuge Liang"] = Sage(Snow, Headgear.ScholarCap, Weapon.Fan, Beard.Goatee) with { Pattern = CutPattern.Clouds },
        ["Pang Tong"] = Sage(Olive, Headgear.StrawHat, Weapon.Scroll, Beard.Full) with { Shape = FaceShape.Fierce },
        ["Sun Quan"] = General(Red, Headgear.Crown, Weapon.Sword, Beard.Full, "吳") with { Pattern = CutPattern.Waves },
        ["Sun Jian"] = General(Red, Headgear.Turban, Weapon.Sword, Beard.Goatee, "孫"),
        ["Sun Ce"] = General(Crimson, Headgear.Feathered, Weapon.Spear, Beard.None, "孫") with { Horse = Bay },
        ["Sun Shangxiang"] = Heroine(Crimson, Headgear.Bun, Weapon.Bow, "孫"),
        ["Zhou Yu"] = Sage(Crimson, Headgear.PrinceCrown, Weapon.Zither, Beard.None) with { Shape = FaceShape.Gentle },
        ["Lu Su"] = Sage(Teal, Headgear.ScholarCap, Weapon.Scroll, Beard.Full),
        ["Lu Xun"] = Sage(Peach, Headgear.PrinceCrown, Weapon.Scroll, Beard.None) with { Shape = FaceShape.Gentle },
        ["Lu Meng"] = General(Teal, Headgear.Soldier, Weapon.Glaive, Beard.Moustache, "呂"),
        ["Gan Ning"] = General(Amber, Headgear.Headband, Weapon.Sword, Beard.Moustache, "甘") with { Mark = FaceMark.Tattoo, HasCloak = false },
        ["Taishi Ci"] = General(Olive, Headgear.General, Weapon.Bow, Beard.Moustache, "太"),
        ["Huang Gai"] = General(Crimson, Headgear.Soldier, Weapon.Mace, Beard.Long, "黃") with { Face = FacePaint.White },
        ["Lu Bu"] = General(Crimson, Headgear.Feathered, Weapon.Halberd, Beard.None, "呂") with { Horse = RedHare, Build = 1.1f, HasBackFlags = true },
        ["Diao Chan"] = Lady(Rose, Headgear.LadyPhoenix, Weapon.Fan),
        ["Dong Zhuo"] = General(Black, Headgear.FurHat, Weapon.Mace, Beard.Full, "董") with { Build = 1.18f, Shape = FaceShape.Fierce },
        ["Yuan Shao"] = General(Amber, Headgear.Crown, Weapon.Sword, Beard.Moustache, "袁"),
        ["Meng Da"] = General(Teal, Headgear.Feathered, Weapon.Sword, Beard.Goatee, "孟"),
        ["Cao Shuang"] = General(Amber, Headgear.FurHat, Weapon.Bow, Beard.Moustache, "曹") with { Build = 1.16f, Shape = FaceShape.Gentle },
        ["Zhang Xiu"] = General(Olive, Headgear.Winged, Weapon.Spear, Beard.Moustache, "張") with { Horse = Bay },
        ["Zhang Jiao"] = Sage(Amber, Headgear.Turban, Weapon.Standard, Beard.Long) with { Emblem = "天" },
        ["Hua Tuo"] = Sage(Snow, Headgear.Topknot, Weapon.Scroll, Beard.Long) with { Face = FacePaint.White },
        ["Da Qiao"] = Lady(Peach, Headgear.LadyPhoenix, Weapon.Flute),
        ["Xiao Qiao"] = Lady(Rose, Headgear.Bun, Weapon.Zither),

        // Later and legendary
        ["Li Guang"] = General(Amber, Headgear.Beast, Weapon.Bow, Beard.Goatee, "李") with { Pattern = CutPattern.Lattice, HasCloak = false },
        ["Wei Qing"] = General(Red, Headgear.General, Weapon.Halberd, Beard.Moustache, "漢") with { Horse = Bay },
        ["Huo Qubing"] = General(Ice, Headgear.Horned, Weapon.Spear, Beard.None, "霍") with { Horse = White, Shape = FaceShape.Gentle },
        ["Hua Mulan"] = Heroine(Crimson, Headgear.Winged, Weapon.Sword, "木"),
        ["Mu Guiying"] = Heroine(Rose, Headgear.Feathered, Weapon.Spear, "穆") with { HasBackFlags = true, Horse = White },
        ["Yue Fei"] = General(Snow, Headgear.General, Weapon.Spear, Beard.Moustache, "岳"),
        ["Li Jing"] = General(Blue, Headgear.General, Weapon.Mace, Beard.Long, "唐"),
        ["Qin Qiong"] = General(Amber, Headgear.Horned, Weapon.Mace, Beard.Full, "秦"),
        ["Yuchi Gong"] = General(Black, Headgear.Horned, Weapon.Mace, Beard.Full, "尉") with { Face = FacePaint.Black, Shape = FaceShape.Fierce },
    };

    /// <summary>Minor characters of the stories, who never appear on banners.</summary>
    static readonly Dictionary<string, PuppetLook> MinorCharacters = new()
    {
        ["Old Tao"] = Sage(Hemp, Headgear.Turban, Weapon.None, Beard.Long) with { Mark = FaceMark.Wrinkles, Shape = FaceShape.Gentle, Pattern = CutPattern.Lattice, Build = 0.9f },
        ["Wick"] = Lady(Hemp, Headgear.Bun, Weapon.None) with { Pattern = CutPattern.Lattice, SecondPattern = CutPattern.Lattice, Build = 0.8f, FaceLength = 0.9f, LegLength = 0.6f },
        ["Old Liu"] = Sage(Olive, Headgear.StrawHat, Weapon.None, Beard.Long) with { Mark = FaceMark.Wrinkles, Build = 0.9f },
        ["Ferryman"] = Sage(Blue, Headgear.StrawHat, Weapon.None, Beard.Goatee) with { Garment = Garment.Tunic, Pattern = CutPattern.Waves },
        ["Convict"] = Sage(Hemp, Headgear.Topknot, Weapon.None, Beard.Full) with { Garment = Garment.Tunic, Pattern = CutPattern.Lattice, Shape = FaceShape.Gentle },
        ["Cook"] = Sage(Hemp, Headgear.Headband, Weapon.None, Beard.Moustache) with { Garment = Garment.Tunic, Pattern = CutPattern.Lattice, Build = 1.02f },
        ["Boy"] = Child(Crimson, Headgear.Topknot) with { Garment = Garment.Tunic, Build = 0.84f, LegLength = 0.75f },
        ["Zheng"] = Child(Black, Headgear.Topknot),
        ["Dan"] = Child(Green, Headgear.PrinceCrown) with { Build = 0.84f, LegLength = 0.74f },
        ["Lady Zhao"] = Lady(Violet, Headgear.LadyLoops, Weapon.None),
        ["Master Guo"] = Sage(Hemp, Headgear.StrawHat, Weapon.None, Beard.Goatee) with { Garment = Garment.Tunic, Pattern = CutPattern.Waves, Mark = FaceMark.Wrinkles },
        ["King Jia"] = General(Olive, Headgear.Crown, Weapon.Sword, Beard.Long, "魏") with { Garment = Garment.Robe, Shape = FaceShape.Gentle },
        ["Wang Li"] = Child(Red, Headgear.Headband),
        ["Cao Ang"] = General(Violet, Headgear.Winged, Weapon.Sword, Beard.None, "曹") with { Shape = FaceShape.Gentle },
        ["Xu You"] = Sage(Amber, Headgear.Topknot, Weapon.None, Beard.Moustache) with { Garment = Garment.Tunic },
        ["Sima Zhao"] = General(Violet, Headgear.Horned, Weapon.Spear, Beard.Moustache, "司"),
        ["Li Sheng"] = Sage(Teal, Headgear.ScholarCap, Weapon.None, Beard.Moustache) with { Shape = FaceShape.Gentle },
        ["Lady Zhang"] = Lady(Olive, Headgear.Bun, Weapon.None) with { Mark = FaceMark.Wrinkles },
        ["Sima Yan"] = Child(Violet, Headgear.PrinceCrown),
        ["Hammer Man"] = General(Hemp, Headgear.Headband, Weapon.Hammer, Beard.Full, "海") with { Garment = Garment.Tunic, Shape = FaceShape.Fierce, HasCloak = false, Build = 1.18f },
        ["Lady Huang"] = Lady(Olive, Headgear.Bun, Weapon.None),
        ["Sweeper"] = Sage(Green, Headgear.StrawHat, Weapon.None, Beard.Moustache) with { Garment = Garment.Tunic, Pattern = CutPattern.Lattice, Mark = FaceMark.Wrinkles },
        // Heroes without their usual weapon or dress, for scenes in which they don't have it.
        ["Yu Ji Unarmed"] = Lady(Rose, Headgear.LadyLoops, Weapon.None),
        ["Liu Bang the Constable"] = Sage(Blue, Headgear.StrawHat, Weapon.None, Beard.Long) with { Pattern = CutPattern.Coins, Build = 1.36f, FaceLength = 0.92f },
        ["Wang Jian at Home"] = Sage(Hemp, Headgear.StrawHat, Weapon.None, Beard.Long) with { Face = FacePaint.White, Mark = FaceMark.Wrinkles },
        ["Zhuge Liang at Home"] = Sage(Snow, Headgear.Topknot, Weapon.None, Beard.Goatee),
        ["Zhuge Liang at the Zither"] = Sage(Snow, Headgear.ScholarCap, Weapon.Zither, Beard.Goatee),
    };

    public static IReadOnlyCollection<string> Names => ByName.Keys;

    /// <summary>Finds the hero whose name the card's name begins with, such as "Guan Yu, the Just"; "Guan Yu's Guard" is not him.</summary>
    public static PuppetLook? Find(string cardName)
    {
        var name = cardName.Replace('ü', 'u');
        for (var end = name.Length; end > 0; end = name.LastIndexOfAny([' ', ','], end - 1))
            if (ByName.TryGetValue(name[..end], out var look) || MinorCharacters.TryGetValue(name[..end], out look))
                return look;
        return null;
    }

    static PuppetLook General(ClanColours colours, Headgear headgear, Weapon weapon, Beard beard, string emblem) => new()
    {
        Role = Role.Leader, Colours = colours, Headgear = headgear, Weapon = weapon, Beard = beard, Emblem = emblem,
        Garment = Garment.Armour, HasCloak = true,
    };

    static PuppetLook Heroine(ClanColours colours, Headgear headgear, Weapon weapon, string emblem) =>
        General(colours, headgear, weapon, Beard.None, emblem) with { IsWoman = true, Shape = FaceShape.Gentle, Build = 0.89f };

    static PuppetLook Sage(ClanColours colours, Headgear headgear, Weapon weapon, Beard beard) => new()
    {
        Role = Role.Strategist, Colours = colours, Headgear = headgear, Weapon = weapon, Beard = beard,
        Garment = Garment.Robe, Pattern = CutPattern.Clouds, Build = 0.94f,
    };

    static PuppetLook Child(ClanColours colours, Headgear headgear) =>
        Sage(colours, headgear, Weapon.None, Beard.None) with { Shape = FaceShape.Gentle, Build = 0.8f, FaceLength = 0.9f, LegLength = 0.6f };

    static PuppetLook Lady(ClanColours colours, Headgear headgear, Weapon weapon) => new()
    {
        Role = Role.Lady, Colours = colours, Headgear = headgear, Weapon = weapon, IsWoman = true, Shape = FaceShape.Gentle,
        Garment = Garment.Robe, Pattern = CutPattern.Petals, SecondPattern = CutPattern.Petals, Build = 0.84f,
    };
}
