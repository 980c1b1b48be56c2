using Morvesk.Content.Data.Writing;
using static Morvesk.Content.Data.Writing.Words;

namespace Morvesk.Content.Data.Cards;

/// <summary>When units stand as drawn, the caller (o, or @ if it is a member) may use the formation, once per battle and caller.</summary>
static class Formations
{
    public static readonly FormationDraft Arrowhead = new(1, "Arrowhead", "鋒矢陣", "鋒 矢",
        ["x",
         "@"],
        ActAgain().And(Strengthen(1, turns: 1)).To(MemberUnits));

    public static readonly FormationDraft WildGeese = new(2, "Wild Geese", "雁行陣", "雁 行 陣",
        ["x.x",
         ".@."],
        Damage(1).To(EnemyUnits));

    public static readonly FormationDraft FishScale = new(3, "Fish Scale", "魚鱗陣", "魚 鱗 陣",
        ["xx",
         ".@"],
        Buff(1, 1).To(MemberUnits));

    public static readonly FormationDraft EightGates = new(4, "Eight Gates", "八門金鎖陣", "八門 金鎖 陣",
        ["x.x",
         ".@."],
        Give(Paralysis, turns: 2).To(RandomEnemyUnits(2)), Draw(1));

    public static readonly FormationDraft Square = new(5, "Square", "方陣", "不 動 如 山",
        ["xx",
         "x@"],
        Give(Armour, 1).To(MemberUnits));

    public static readonly FormationDraft Crescent = new(6, "Crescent Moon", "偃月陣", "偃 月 陣",
        ["x.x",
         ".@."],
        Heal(2).To(Members));

    // The caller isn't a member. Only the unit at the head acts again: the one on the first cell of the drawing.
    public static readonly FormationDraft LongSnake = new(7, "Long Snake", "長蛇陣", "長 蛇",
        ["x",
         "x",
         "o"],
        ActAgain().And(Give(FirstStrike, turns: 2)).To(FirstMember));

    public static readonly FormationDraft Yoke = new(8, "Yoke", "衡軛陣", "衡 軛 陣",
        ["x@x"],
        GainPoints(2), Draw(1));

    public static readonly FormationDraft BackToTheRiver = new(9, "Back to the River", "背水陣", "背 水 陣",
        ["x@x"],
        Strengthen(2, turns: 1).To(MemberUnits));

    public static readonly FormationDraft[] All = [Arrowhead, WildGeese, FishScale, EightGates, Square, Crescent, LongSnake, Yoke, BackToTheRiver];
}
