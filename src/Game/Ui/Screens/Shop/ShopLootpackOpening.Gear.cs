using Engine.Drawing;
using Engine.Motion;
using Engine.Scene;
using Engine.Widgets;

namespace Ui;

// Cards for gear, and the hero's three places that it goes to.
public partial class ShopLootpackOpening
{
    // What comes between two cards is short, or it would take the taps that are meant for the next one.
    public float periodGearBegin = 0.2f, periodGearOpen = 1f, periodGearReceive = 0.7f, periodGearScraps = 0.8f, periodGearFadeOut = 0.12f;

    public Node gearParent, gearInfoParent, gearEmptyParent, gearCanvasGroup;
    public Image gearGlowOrnament, imageGearBg, imageGearHero, imageGear;
    public Label textGearName, textGearBonus, textGearPercent;
    public Picture[] spritesGearLevel, spritesGearLevelSmall;
    public Image[] imageHeroGearBgs, imageHeroGears, imageHeroGearFlashes;

    public List<Gear> lootGears = [];
    public List<GearChange> lootGearChanges = [];
    public int gearIndex;

    /// <summary>Each hero's gear as far as it was shown.</summary>
    public Dictionary<string, List<Gear>> allHeroesBoughtGears = [];

    public Dictionary<string, Picture> spritesHeroCircle, spritesGearIcon;
    public UniversalTotalBonus universalBonus;
    public int gearIdForShineEffect;
    public bool updatedHeroGears;

    private Vector2 gearGoalPos;
    private float gearGoalScale, heroGearScale;

    private void BeginGear()
    {
        period = periodGearBegin;
        Gear gear = lootGears[gearIndex];
        imageGearBg.Picture = spritesGearLevel[gear.level];
        imageGearHero.Picture = spritesHeroCircle.GetValueOrDefault(gear.data.belongsTo.id);
        imageGear.Picture = spritesGearIcon.GetValueOrDefault(gear.GetId());
        textGearName.Text = LM.Get(gear.data.nameKey);
        textGearBonus.Text = gear.UniversalBonusString() + "\n" + gear.SkillBonusString();
        textGearPercent.Text = gear.UniversalBonusPercentString(universalBonus, 0) + "\n" + gear.SkillBonusPercentString(0);
        gearInfoParent.Active = false;
        gearEmptyParent.Active = true;
        gearParent.Scale = Vector3.Zero;
        gearGlowOrnament.Alpha = 0f;
        chestSpine.NewItemAppears();
        numItemsLeft--;
    }

    private void AnimGearBegin()
    {
        PlaceGear(Easing.SineEaseOut(timer, 0f, 1f, period));
        gearCanvasGroup.Alpha = 1f;
    }

    private void PlaceGear(float e)
    {
        gearParent.At = lootFirstPos + (gearGoalPos - lootFirstPos) * e;
        gearParent.Scale = new Vector3(e * gearGoalScale, e * gearGoalScale, gearGoalScale);
    }

    private void BeginGearOpen()
    {
        period = periodGearOpen;
        UiManager.AddUiSound(SoundArchieve.inst.uiLootpackItem, lootGears[gearIndex].level);
        gearIdForShineEffect = UpdateHeroGears(true);
        updatedHeroGears = levelMark.Active = false;
        heroRow.Alpha = 0f;
        gearCanvasGroup.Alpha = 1f;
    }

    private void AnimGearOpen(float r)
    {
        const float GLOWS = 0.65f;
        const float TURNS_AT = 0.3f;
        heroRow.Alpha = r;
        gearGlowOrnament.Alpha = Math.Clamp(r <= GLOWS ? 6f * r : 1f - 6f * (r - GLOWS), 0f, 1f);
        float f = Easing.CircEaseInOut(r > TURNS_AT ? MathF.Min(1f, (timer - TURNS_AT) / (0.7f * period)) : 0f, 0f, 1f, 1f);
        Turn(gearParent, gearGoalScale, f);
        gearInfoParent.Active = f >= 0.5f;
        gearEmptyParent.Active = f < 0.5f;
    }

    private void CompleteGearOpen()
    {
        gearParent.Scale = new Vector3(gearGoalScale);
        gearInfoParent.Active = true;
        gearEmptyParent.Active = false;
        heroRow.Alpha = gearGlowOrnament.Alpha = 1f;
    }

    private void BeginGearReceive()
    {
        period = periodGearReceive;
        HeroDataBase hero = lootGears[gearIndex].data.belongsTo;
        UiManager.sounds.Add(new SoundEventUiVariedVoiceSimple(hero.soundVoItem, hero.id, 1f));
    }

    private void AnimGearReceive(float r)
    {
        if (r >= 0.5f)
            ShowNewGear();
        imageHeroGearFlashes[gearIdForShineEffect].Alpha = 2f * MathF.Min(r, 1f - r);
    }

    private void CompleteGearReceive()
    {
        ShowNewGear();
        imageHeroGearFlashes[gearIdForShineEffect].Alpha = 0f;
    }

    private void ShowNewGear()
    {
        if (updatedHeroGears)
            return;
        updatedHeroGears = true;
        UpdateHeroGears(false);
        levelMark.Active = lootGearChanges[gearIndex].levelOld != -1;
        levelMark.At = imageHeroGears[gearIdForShineEffect].At + new Vector2(40f, 38f);
    }

    /// <summary>
    /// Shows the places of the hero whose gear was won, then puts the new gear among them if wanted: it is drawn the next time.
    /// Answers the place that changes.
    /// </summary>
    private int UpdateHeroGears(bool addToGears)
    {
        Gear gear = lootGears[gearIndex];
        List<Gear> owned = allHeroesBoughtGears[gear.data.belongsTo.id];
        int index = -1;
        for (int i = 0; i < imageHeroGears.Length; i++)
        {
            bool isTaken = i < owned.Count;
            if (index == -1 && (!isTaken || owned[i].GetId() == gear.GetId()))
                index = i;
            imageHeroGearBgs[i].Picture = spritesGearLevelSmall[isTaken ? owned[i].level : 0];
            imageHeroGears[i].Scale = new Vector3(isTaken ? heroGearScale : 0f);
            if (isTaken)
                imageHeroGears[i].Picture = spritesGearIcon.GetValueOrDefault(owned[i].GetId());
        }
        GearChange change = lootGearChanges[gearIndex];
        if (!addToGears || change.scraps != 0.0)
            return index;
        if (change.levelOld != -1)
        {
            owned[index].level = change.level;
            return index;
        }
        owned.Add(new Gear(change.data, change.level));
        return owned.Count - 1;
    }
}
