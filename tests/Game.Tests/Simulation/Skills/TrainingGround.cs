namespace Tests;

/// <summary>A challenge whose enemies stand still, never die and never end.</summary>
internal sealed class TrainingGround : Challenge
{
    public override void SetEnvironments() =>
        allEnvironments = [activeEnv = new Environment(Environment.Bg.FOREST, [], [], [], null)];

    public void AddDummy()
    {
        EnemyDataBase template = EnemyFactory.CreateEnemy("WOLF", false);
        template.healthMax = 1e12;
        template.goldToDrop = 100;
        var dummy = new Enemy(template, 0, world) { state = Enemy.State.IDLE, pos = new Vector3(0.5f, 0.1f * enemies.Count, 0f) };
        enemies.Add(dummy);
    }

    public override void Update(float dt) => UpdateEnemies(dt);

    public override bool HasWaveProgression() => false;

    public override bool CanGoToBoss() => false;

    public override bool CanLeaveBoss() => false;

    public override bool HasTargetTotWave() => false;

    public override bool CanPrestigeNowExceptRainingGlory() => false;

    public override string GetWaveProgress() => "";
}
