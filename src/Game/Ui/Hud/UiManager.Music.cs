/*
 * Chooses the music when the player moves between hub and battle or the standard mode's music
 * becomes due, and blends in the boss's. InitMusic has to run before the first UpdateMusic, which
 * compares with the old flags it sets.
 */
namespace Ui;

// Which music plays, and how loud the boss's is.
public partial class UiManager
{
    private const float BOSS_BLEND_PER_SECOND = 2f;
    private const float QUIETER_AT_BOSS = 0.75f;

    public bool isInHubMenusOld, musicStandardExistsOld;
    public float volumeMusicBoss;

    // The first frame always chooses the music.
    private void InitMusic()
    {
        volumeMusicBoss = 0f;
        musicStandardExistsOld = false;
        isInHubMenusOld = !IsInHubMenus();
    }

    private void UpdateMusic(float dt)
    {
        // The old flags stay untouched while muted, so a change in that time is noticed once the
        // music is back.
        if (soundManager.muteMusic)
            return;
        bool isInHub = IsInHubMenus();
        bool isStandard = sim.currentGameMode == GameMode.STANDARD;
        bool standardMusicExists = !isInHub && isStandard && TutorialManager.first > TutorialManager.First.HERO_BUY_BUTTON;
        if (isInHub != isInHubMenusOld || standardMusicExists != musicStandardExistsOld)
        {
            isInHubMenusOld = isInHub;
            musicStandardExistsOld = standardMusicExists;
            soundManager.PlayMusic(this, sim);
        }
        bool hasBoss = !isInHubMenusOld && isStandard && sim.activeWorld.activeChallenge is ChallengeStandard challenge && challenge.HasEpicBoss();
        // At 2 per second a full blend takes half a second; a step of 0.1 s moves it by 0.2.
        volumeMusicBoss = Math.Clamp(volumeMusicBoss + (hasBoss ? BOSS_BLEND_PER_SECOND : -BOSS_BLEND_PER_SECOND) * dt, 0f, 1f);
        float fade = panelTransitionSpine.IsPlaying() ? 1f - panelTransitionSpine.GetAnimRatioClose() : 1f;
        // With the boss at full volume and no transition, 1 - 0.75 leaves the normal music at
        // 0.25.
        soundManager.SetVolumeMusic(fade - QUIETER_AT_BOSS * volumeMusicBoss);
        soundManager.SetVolumeMusicBoss(volumeMusicBoss);
    }
}
