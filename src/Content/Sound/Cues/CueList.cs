using Morvesk.Content.Sound.Effects;
using Morvesk.Content.Sound.Pieces;

namespace Morvesk.Content.Sound.Cues;

/// <summary>Every sound of the game. Never change a sound's number: the game and its data refer to it.</summary>
public static class CueList
{
    public static IReadOnlyList<Cue> All { get; } =
    [
        new MusicCue(102, "cards", 0.85f, CardsPiece.Create),
        new MusicCue(103, "shop", 0.85f, ShopPiece.Create),
        new MusicCue(104, "house", 0.9f, TitlePiece.Create, MenuPiece.Create),
        new MusicCue(110, "battle-opening", 0.6f, BattleOpeningPiece.Create),
        new MusicCue(111, "battle-clash", 0.65f, BattleClashPiece.Create),
        new MusicCue(112, "battle-storm", 0.7f, BattleStormPiece.Create),
        new MusicCue(113, "last-turns", 0.7f, LastTurnsPiece.Create),
        new MusicCue(114, "duel", 0.7f, DuelPiece.Create),
        new MusicCue(115, "victory", 1, VictoryPiece.Create),
        new MusicCue(116, "defeat", 0.9f, DefeatPiece.Create),
        new MusicCue(120, "story-calm", 0.8f, StoryCalmPiece.Create),
        new MusicCue(121, "story-tense", 0.85f, StoryTensePiece.Create),
        new MusicCue(140, "battle-hegemon", 0.65f, LeaderThemes.Hegemon, BattleClashPiece.Create),
        new MusicCue(141, "battle-founder", 0.65f, LeaderThemes.Founder, BattleOpeningPiece.Create),
        new MusicCue(142, "battle-strategist", 0.65f, LeaderThemes.Strategist, DuelPiece.Create),
        new MusicCue(143, "battle-rider", 0.65f, LeaderThemes.Rider, BattleStormPiece.Create),
        new MusicCue(144, "battle-lady", 0.65f, LeaderThemes.Lady, BattleOpeningPiece.Create),
        new MusicCue(145, "battle-elder", 0.65f, LeaderThemes.Elder, LastTurnsPiece.Create),
        new MusicCue(146, "battle-outlaw", 0.65f, LeaderThemes.Outlaw, BattleClashPiece.Create),
        new MusicCue(147, "battle-warden", 0.65f, LeaderThemes.Warden, DuelPiece.Create),

        Effect(200, "tap", 0.15, 0.22f, ButtonSounds.Tap),
        Effect(201, "confirm", 0.7, 0.35f, ButtonSounds.Confirm),
        Effect(202, "big-confirm", 1.4, 0.55f, ButtonSounds.BigConfirm),
        Effect(203, "back", 0.6, 0.28f, ButtonSounds.Back),
        Effect(204, "open", 0.4, 0.28f, ButtonSounds.Open),
        Effect(205, "close", 0.35, 0.28f, ButtonSounds.Close),
        Effect(206, "refuse", 0.45, 0.35f, ButtonSounds.Refuse),
        Effect(207, "page", 0.35, 0.25f, ButtonSounds.Page),
        Effect(208, "choose", 0.2, 0.22f, ButtonSounds.Choose),
        Effect(209, "toggle-on", 0.25, 0.22f, ButtonSounds.ToggleOn),
        Effect(210, "toggle-off", 0.25, 0.22f, ButtonSounds.ToggleOff),
        Effect(211, "notice", 1.4, 0.32f, ButtonSounds.Notice),
        Effect(212, "error", 0.9, 0.4f, ButtonSounds.Error),

        Effect(220, "count", 0.1, 0.18f, RewardSounds.Count),
        Effect(221, "success", 0.7, 0.28f, RewardSounds.Success),
        Effect(222, "coin", 0.5, 0.28f, RewardSounds.Coin),
        Effect(223, "coins", 1.0, 0.35f, RewardSounds.Coins),
        Effect(224, "reward", 2.2, 0.5f, RewardSounds.Reward),
        Effect(225, "unlock", 2.0, 0.55f, RewardSounds.Unlock),

        Effect(226, "count-run", 2.0, 0.26f, RewardSounds.CountRun),
        Effect(227, "battle-won", 2.6, 0.7f, RewardSounds.BattleWon),
        Effect(228, "battle-lost", 3.0, 0.6f, RewardSounds.BattleLost),

        Effect(230, "card-moved", 0.35, 0.3f, CardSounds.Moved),
        Effect(231, "card-put-down", 0.3, 0.3f, CardSounds.PutDown),
        Effect(232, "card-turned", 0.3, 0.3f, CardSounds.Turned),
        Effect(233, "card-played", 1.1, 0.5f, CardSounds.Played),
        Effect(234, "card-destroyed", 1.0, 0.5f, CardSounds.Destroyed),
        Effect(235, "cards-shuffled", 0.8, 0.35f, CardSounds.Shuffled),
        Effect(236, "points-up", 0.9, 0.28f, CardSounds.PointsUp),
        Effect(237, "points-down", 0.8, 0.25f, CardSounds.PointsDown),

        Effect(240, "turn-start", 1.8, 0.65f, TurnSounds.Start),
        Effect(241, "turn-other", 1.3, 0.5f, TurnSounds.Enemy),
        Effect(242, "turn-end", 0.5, 0.35f, TurnSounds.End),
        Effect(243, "drum-beat", 0.4, 0.4f, TurnSounds.DrumBeat),
        Effect(244, "time-out", 1.5, 0.5f, TurnSounds.TimeOut),

        Effect(250, "march", 0.95, 0.45f, MarchSounds.March),
        Effect(251, "gallop", 1.05, 0.5f, MarchSounds.Gallop),
        Effect(252, "formation-ready", 1.0, 0.45f, MarchSounds.FormationReady),
        Effect(253, "formation", 1.8, 0.75f, MarchSounds.Formation),
        Effect(254, "ambush", 1.5, 0.75f, MarchSounds.Ambush),
        Effect(255, "summon", 1.4, 0.6f, MarchSounds.Summon),

        Effect(260, "sword-light", 0.6, 0.6f, WeaponSounds.SwordLight),
        Effect(261, "sword-heavy", 1.1, 0.75f, WeaponSounds.SwordHeavy),
        Effect(262, "spear", 0.45, 0.6f, WeaponSounds.Spear),
        Effect(263, "damage", 0.45, 0.6f, WeaponSounds.Damage),
        Effect(264, "arrow-shot", 0.5, 0.55f, WeaponSounds.ArrowShot),
        Effect(265, "arrow-hit", 0.5, 0.6f, WeaponSounds.ArrowHit),
        Effect(266, "volley", 1.2, 0.75f, WeaponSounds.Volley),
        Effect(267, "siege-stone", 2.0, 0.85f, WeaponSounds.SiegeStone),
        Effect(268, "shield", 0.7, 0.55f, WeaponSounds.Shield),

        Effect(270, "heal", 1.8, 0.45f, FieldSounds.Heal),
        Effect(271, "strengthen", 1.2, 0.5f, FieldSounds.Strengthen),
        Effect(272, "weaken", 0.9, 0.45f, FieldSounds.Weaken),
        Effect(273, "fire", 1.4, 0.6f, FieldSounds.Fire),
        Effect(274, "thunder", 2.4, 0.95f, FieldSounds.Thunder),
        Effect(275, "rain", 1.7, 0.35f, FieldSounds.Rain),
        Effect(276, "wind", 1.6, 0.4f, FieldSounds.Wind),
        Effect(277, "duel-gong", 4.0, 0.9f, FieldSounds.DuelGong),
        Effect(278, "unit-falls", 0.7, 0.65f, FieldSounds.UnitFalls),
        Effect(279, "leader-falls", 3.5, 1, FieldSounds.LeaderFalls),

        Effect(280, "stamp", 0.3, 0.45f, PackSounds.Stamp),
        Effect(281, "seal-breaks", 0.4, 0.45f, PackSounds.SealBreaks),
        Effect(282, "pack-taken", 1.0, 0.4f, PackSounds.PackTaken),
        Effect(283, "pack-torn", 0.7, 0.5f, PackSounds.PackTorn),
        Effect(284, "pack-shines", 1.8, 0.55f, PackSounds.PackShine),
        Effect(285, "card-common", 0.9, 0.35f, PackSounds.CommonCard),
        Effect(286, "card-rare", 2.0, 0.5f, PackSounds.RareCard),
        Effect(287, "card-epic", 3.8, 0.8f, PackSounds.EpicCard),

        Call(300, "greeting", 0.8, Shouts.Greeting),
        Call(301, "thanks", 0.9, Shouts.Thanks),
        Call(302, "taunt", 1.0, Shouts.Taunt),
        Call(303, "surprise", 0.7, Shouts.Surprise),
        Call(304, "worry", 1.1, Shouts.Worry),
        Call(305, "praise", 0.8, Shouts.Praise),
        Call(306, "attack", 0.8, Shouts.Attack),
        Call(307, "defeated", 1.0, Shouts.Defeat),
        Call(308, "cheer", 1.5, Shouts.Cheer),
    ];

    static readonly Dictionary<int, Cue> ByNumber = All.ToDictionary(cue => cue.Number);

    public static Cue? Find(int number) => ByNumber.GetValueOrDefault(number);

    static SketchCue Effect(int number, string name, double seconds, float volume, Action<SoundSketch> draw) =>
        new(number, name, CueKind.Effect, seconds, volume, draw);

    static SketchCue Call(int number, string name, double seconds, Action<SoundSketch> draw) =>
        new(number, name, CueKind.Call, seconds, 0.6f, draw);
}
