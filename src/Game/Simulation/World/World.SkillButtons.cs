namespace Simulation;

// What the skill buttons show, one entry for each hero in slot order.
public partial class World
{
    private readonly List<bool> mainSkillIsActives = [];
    private readonly List<bool> mainSkillIsTogglable = [];
    private readonly List<float> mainSkillToggleDelta = [];
    private readonly List<bool> mainSkillIsToggling = [];
    private readonly List<bool> mainSkillCanActivates = [];
    private readonly List<float> mainSkillCooldownRatios = [];
    private readonly List<float> mainSkillCooldownMaxes = [];
    private readonly List<float>[] autoSkillCooldownRatios = [[], []];
    private readonly List<float> heroReviveTimes = [];
    private readonly List<float> heroReviveTimeMaxes = [];
    private readonly List<bool> heroRechargeBuffs = [];
    private readonly List<HeroDataBase.UltiCatagory> ultiCategories = [];
    private readonly List<Type> skillTypes = [];

    public List<bool> GetMainSkillIsActives() => Collect(mainSkillIsActives, static hero => hero.IsSkillActive(0));

    public List<bool> GetMainSkillIsTogglable() => Collect(mainSkillIsTogglable, static hero => hero.IsSkillTogglable(0));

    public List<float> GetMainSkillToggleDelta() => Collect(mainSkillToggleDelta, static hero => hero.GetToggleDelta(0));

    public List<bool> GetMainSkillIsToggling() => Collect(mainSkillIsToggling, static hero => hero.IsSkillToggling(0));

    public List<bool> GetMainSkillCanActivates() => Collect(mainSkillCanActivates, static hero => hero.CanActivateSkill(0));

    public List<float> GetMainSkillCooldownRatios() => Collect(mainSkillCooldownRatios, static hero => hero.GetMainSkillCooldownTimeRatio());

    public List<float> GetMainSkillCooldownMaxes() => Collect(mainSkillCooldownMaxes, static hero => hero.GetMainSkillCooldownMax());

    /// <summary>Index 0 is the left side of the hero's button, 1 the right.</summary>
    public List<float> GetAutoSkillCooldownRatios(int index) => index switch
    {
        0 => Collect(autoSkillCooldownRatios[0], static hero => hero.GetLeftSideAutoAtiveColldownRate()),
        1 => Collect(autoSkillCooldownRatios[1], static hero => hero.GetRightSideAutoAtiveColldownRate()),
        _ => heroes.Count == 0 ? [] : throw new ArgumentException("GetAutoSkillCooldownRatios failed, index: " + index),
    };

    public List<float> GetHeroReviveTimes() => Collect(heroReviveTimes, static hero => hero.GetTillReviveTime());

    public List<float> GetHeroReviveTimeMaxes() => Collect(heroReviveTimeMaxes, static hero => hero.GetReviveDuration());

    /// <summary>Whether something speeds up the recharge of an ultimate that is recharging.</summary>
    public List<bool> GetHeroRechargeBuffs() => Collect(heroRechargeBuffs, static hero =>
        (hero.statCache.skillCoolFactor > 1f || hero.world.buffTotalEffect.heroUltiCoolFactor > 1f)
        && !hero.CanActivateSkill(0) && !hero.IsSkillActive(0));

    public List<HeroDataBase.UltiCatagory> GetUltiCategories() => Collect(ultiCategories, static hero => hero.GetData().GetDataBase().ultiCatagory);

    public List<Type> GetSkillTypes() => Collect(skillTypes, static hero => hero.GetUltiSkillType());

    public bool DoesPlayerControlAutoActiveSkills() => false;

    // The buttons ask every frame, so each list is filled anew instead of made anew.
    private List<T> Collect<T>(List<T> list, Func<Hero, T> get)
    {
        list.Clear();
        for (int i = 0; i < heroes.Count; i++)
            list.Add(get(heroes[i]));
        return list;
    }
}
