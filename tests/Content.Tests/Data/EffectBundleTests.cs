using System.IO.Compression;
using Morvesk.Content.Art;
using Morvesk.Content.Art.Effects;
using Morvesk.Content.Bundles;
using Morvesk.Content.Data;
using Morvesk.Content.Sound;
using Xunit;

namespace Morvesk.Content.Tests.Data;

public sealed class EffectBundleTests
{
    [Fact]
    public void Every_effect_used_in_the_data_has_a_timeline()
    {
        var data = GameData.Build();
        var bundles = new EffectBundles(data);
        var files = bundles.Manifest.bundles.ToDictionary(bundle => bundle.name, bundle => bundles.Build(bundle.name));
        IEnumerable<(string Bundle, string Name)> shown =
        [
            .. data.sd_AbilityEffect.Select(effect => (effect.AssetBundleDirector(), effect.asset)),
            .. data.sd_AbilityContents.Select(state => (state.AssetBundleDirector(), state.asset)),
            .. data.sd_BoardObject.Select(ground => (ground.AssetBundleDirector(), ground.asset)),
        ];
        Assert.All(shown.Distinct().Where(effect => effect.Name.Length > 0), effect => Assert.True(
            AssetBundleFile.Read(new MemoryStream(files[effect.Bundle]), effect.Name) is not null, $"The data show \"{effect.Name}\": write it into EffectList."));
    }

    [Fact]
    public void Every_effect_uses_existing_pictures_and_sounds_and_ends_in_about_a_second()
    {
        foreach (var effect in EffectList.Names.Select(name => EffectList.Find(name)!))
        {
            Assert.All(effect.particleObject, particle => Assert.True(PictureKit.Find(particle.picture) is not null, $"{particle.name}: there is no picture {particle.picture}."));
            Assert.All(effect.AudioId, sound => Assert.Contains(sound, GameSounds.Effects));
            Assert.InRange(effect.particleObject.Sum(particle => particle.count), 1, 40);
            Assert.DoesNotContain(effect.effectTime.Zip(effect.particleObject), flight => flight.First + flight.Second.life > 110);
        }
    }

    /// <summary>Such a skill leaves no record, so only its name shows that it has worked.</summary>
    [Fact]
    public void A_skill_that_takes_effect_later_has_a_name()
    {
        const int pointsInTheNextTurn = 50, noFormations = 45;
        var data = GameData.Build();
        var silent = data.sd_AbilityEffect.Where(effect => effect.effect is pointsInTheNextTurn or noFormations).Select(effect => effect.ID).ToHashSet();
        Assert.Empty(data.sd_Ability.Where(ability => ability.ui_visible == 1 && ability.is_awake == 0 && ability.effects.All(silent.Contains)).Select(ability => ability.text));
    }

    /// <summary>Its hash is that of the file: a time in it would offer every player the same effects again at each start.</summary>
    [Fact]
    public void A_bundle_contains_no_timestamp()
    {
        using var archive = new ZipArchive(new MemoryStream(AssetBundleFile.Pack([new("rain", [1, 2, 3])])));
        Assert.Equal(1980, archive.Entries[0].LastWriteTime.Year);
    }
}
