using Engine.Drawing;

namespace Tests;

/// <summary>A thing without a picture is an empty spot on a screen that somebody opens weeks later.</summary>
public sealed class PictureTests : IDisposable
{
    private readonly Screens screens = Screens.Grown();

    public void Dispose() => screens.Dispose();

    [Fact]
    public void EverythingThePlayerCanOwnHasItsPicture()
    {
        UiManager ui = screens.ui;
        Simulator sim = screens.sim;
        var without = new List<string>();
        foreach (MerchantItem item in sim.allWorlds.SelectMany(world => world.merchantItems))
            Ask("item " + item.GetId(), ui.GetSpriteMerchantItem(item.GetId()));
        foreach (HeroDataBase hero in sim.allHeroes)
        {
            Ask("hero " + hero.id, ui.GetSpriteHeroPortrait(hero.id));
            Ask("skill " + hero.skillTree.ulti.GetType().Name, ui.GetSpriteSkillIconMainScreen(hero.skillTree.ulti.GetType()));
            foreach (SkillTreeNode skill in hero.skillTree.branches.SelectMany(branch => branch).Append(hero.skillTree.ulti))
                Ask("skill " + skill.GetType().Name, ui.GetSpriteSkillIconSkillScreen(skill.GetType()));
        }

        foreach (GearData gear in sim.allGears)
            Ask("gear " + gear.GetId(), ui.GetSpriteGearIcon(gear.GetId()));
        foreach (TotemDataBase totem in sim.allTotems)
        {
            Ask("ring " + totem.id, ui.GetSpriteTotem(totem.id));
            Ask("small ring " + totem.id, ui.GetSpriteTotemSmall(totem.id));
        }

        foreach (Rune rune in sim.allRunes)
            Ask("rune " + rune.id, ui.GetSpriteRune(rune.id));
        foreach (int charm in sim.allCharmEffects.Keys)
            Ask("charm " + charm, ui.spritesCharmEffectIcon.GetValueOrDefault(charm));
        foreach (RiftEffect effect in sim.worldRift.allChallenges.SelectMany(rift => ((ChallengeRift)rift).riftEffects))
        {
            Ask("rule " + effect.GetType().Name, ui.GetRiftEffectSprite(effect.GetType()));
            Ask("grey rule " + effect.GetType().Name, ui.GetRiftEffectSmallSprite(effect.GetType()));
        }

        foreach (SkinData skin in sim.allSkins)
        {
            if (skin.index > ui.spritesHeroPortraits[skin.belongsTo.id].Length)
                without.Add($"outfit {skin.GetKey()} has no portrait among the skinIcons of assets/art/uidata.json");
            if (Record.Exception(() => ui.panelSkinBuyingPopup.heroAnimation.SetHeroAnimation(skin.belongsTo.id, skin.index, false)) != null)
                without.Add($"outfit {skin.GetKey()} has no look among the skins of its hero in assets/rigs");
            if (skin.GetName().Contains('#'))
                without.Add($"outfit {skin.GetKey()} has no name in assets/texts");
        }
        Faults.None(without.Distinct());

        void Ask(string thing, Picture? picture)
        {
            if (picture is not { IsMissing: false })
                without.Add(thing + " has no picture: UiManager.Tables.cs names none that assets/art holds");
        }
    }
}
