using System.Globalization;
using Morvesk.Content.Art.Battle;
using Morvesk.Content.Art.Interface;
using Morvesk.Content.Art.Items;
using Morvesk.Content.Art.Scenery;

namespace Morvesk.Content.Art;

/// <summary>The pictures of the interface, the scenery and the battle, by name.</summary>
public static class PictureKit
{
    public static IReadOnlyList<Painting> All { get; } =
        [.. Buttons.Pictures, .. Panels.Pictures, .. Bars.Pictures, .. Inputs.Pictures, .. Frames.Pictures, .. Overlays.Pictures,
            .. BattleBoard.Pictures, .. TutorialOverlay.Pictures, .. LetterboxPictures.Pictures, .. Forge.Pictures, .. ScreenBackgrounds.Pictures,
            .. TitleStage.Pictures, .. BattleMoments.Pictures, .. LoginBonusStages.Pictures, .. BattleSetupPictures.Pictures, .. Ambush.Pictures,
            .. PackStage.Pictures, .. SceneStage.Pictures, .. StoryMapOverlays.Pictures, .. SceneEmotes.Pictures, .. PuzzleHall.Pictures,
            .. MenuTiles.Pictures, .. GiftBackgrounds.Pictures, .. ShopPageHeaders.Pictures, .. RoomStage.Pictures, .. SearchStage.Pictures,
            .. StoryBackgrounds.Pictures, .. RoadByNight.Pictures, .. StoryLandscapes.Pictures, .. FeastTent.Pictures, .. PuppetWorkshop.Pictures,
            .. EmptyListPictures.Pictures, .. CellLights.Pictures, .. Stands.Pictures, .. BattleMarks.Pictures, .. ParticlePictures.Pictures,
            .. EffectSymbols.Pictures, .. GroundObjects.Pictures, .. FieldPictures.Pictures];

    static readonly Dictionary<string, Painting> PicturesByName = All.ToDictionary(picture => picture.Name);

    /// <summary>
    /// Finds "button-gold", or the same painted for another size: "button-gold@420x92", "icon-home@32".
    /// Null if there is no such picture.
    /// </summary>
    public static Painting? Find(string name)
    {
        var parts = name.Split('@');
        if (!PicturesByName.TryGetValue(parts[0], out var picture) || parts.Length == 1)
            return picture;

        var sizes = parts[1].Split('x');
        return ParseLength(sizes[0]) is { } width && ParseLength(sizes[^1]) is { } height && parts.Length == 2 && sizes.Length <= 2
            ? picture.WithSize(width, height) with { Name = name }
            : null;
    }

    static float? ParseLength(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var length) && length is > 0 and <= 4096 ? length : null;
}
