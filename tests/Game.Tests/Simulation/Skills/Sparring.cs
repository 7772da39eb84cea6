using System.Globalization;

namespace Tests;

/// <summary>A hero and a friend before three dummies, with dice that always show the middle.</summary>
internal sealed class Sparring
{
    public readonly World world;
    public readonly Hero hero;
    public readonly Hero friend;

    public Sparring(string heroId)
    {
        var ground = new TrainingGround();
        var battle = new Battle(ground, GameMode.STANDARD);
        GameMath.noSeedSource = new Unbiased();
        battle.Begin(false, heroId, heroId == HeroIds.HORATIO ? HeroIds.THOUR : HeroIds.HORATIO);
        world = battle.world;
        hero = world.heroes[0];
        friend = world.heroes[1];
        for (int i = 0; i < 3; i++)
            ground.AddDummy();
        world.Update(0f, null);
    }

    public Enemy Foe => world.activeChallenge.enemies[0];

    /// <summary>A skill of the hero's tree by its class and a level: "Anger 4".</summary>
    public (SkillTreeNode Node, int Level) Find(string learned)
    {
        string[] words = learned.Split(' ');
        SkillTree tree = hero.GetSkillTree();
        SkillTreeNode node = tree.branches.SelectMany(branch => branch).Prepend(tree.ulti)
            .Single(node => node.GetType().Name.EndsWith(words[0], StringComparison.Ordinal));
        return (node, int.Parse(words[1], CultureInfo.InvariantCulture));
    }

    public SkillActiveData GetActive(string learned)
    {
        (SkillTreeNode node, int level) = Find(learned);
        return new SkillActiveData((SkillActiveDataBase)node, [], level);
    }

    /// <summary>Gives the hero a passive skill and returns its buff.</summary>
    public BuffData LearnPassive(string learned)
    {
        (SkillTreeNode node, int level) = Find(learned);
        BuffData buff = new SkillPassiveData((SkillPassiveDataBase)node, [], level).passiveBuff;
        hero.AddBuff(buff, 0, false);
        return buff;
    }

    public void Run(float seconds)
    {
        for (float time = 0f; time < seconds; time += 0.01f)
            world.Update(0.01f, null);
    }

    /// <summary>One exact hit; returns it as it was resolved.</summary>
    public Damage Hit(Unit by, UnitHealthy target, double amount, bool isMissed = false)
    {
        var damage = new Damage(amount) { isExact = true, isMissed = isMissed };
        world.DamageMain(by, target, damage);
        return damage;
    }
}
