namespace Simulation;

/// <summary>One running cast.</summary>
public class Skill
{
    public SkillActiveData data;
    public Unit by;
    public bool isEnding;
    public bool isTogglingOff;
    public float time;
    public int atEvent;
    public int atAnimEvent;
    public int atAnimIndex;
    public float curAnimDur;
    public float timeAtCurAnim;
    public float toggleOffTimeDelta;

    public Skill(SkillActiveData data, Unit by)
    {
        this.data = data;
        this.by = by;
        curAnimDur = data.animEvents is { Count: > 0 } ? data.animEvents[0].time : data.dur;
    }

    public void Update(float dt)
    {
        time += dt;
        if (!isEnding && data.liveCondition != null && data.liveCondition.IsNotOkay(by))
            isEnding = true;
        // An event may cast again or relearn the skill: the list is read anew for each one.
        while (atEvent < data.events.Count && data.events[atEvent].time <= time)
        {
            SkillEvent due = data.events[atEvent];
            atEvent++;
            due.Apply(by);
        }
        timeAtCurAnim += dt;
        UpdatePhase();
    }

    private void UpdatePhase()
    {
        List<SkillAnimEvent>? phases = data.animEvents;
        if (phases == null)
            return;
        int next = atAnimEvent;
        while (next < phases.Count && phases[next].time <= time)
            next++;
        if (next == atAnimEvent)
            return;
        atAnimEvent = next;
        SkillAnimEvent current = phases[next - 1];
        atAnimIndex = current.animIndex;
        curAnimDur = (next < phases.Count ? phases[next].time : data.dur) - current.time;
        timeAtCurAnim = time - current.time;
    }

    /// <summary>Lets the current phase play to its end and goes on with the closing one.</summary>
    public void ToggleOff()
    {
        List<SkillAnimEvent> phases = data.animEvents!;
        if (atAnimEvent >= phases.Count)
            return;
        float timeNext = phases[atAnimEvent].time;
        float timeLast = phases[^1].time;
        atEvent = data.events.Count - 1;
        atAnimEvent = phases.Count - 1;
        isTogglingOff = true;
        toggleOffTimeDelta = time - timeNext;
        time = time - timeNext + timeLast;
    }

    public bool HasEnded() => time > data.dur || isEnding;

    public bool IsTogglingOff() => isTogglingOff;

    public SkillActiveDataBase GetDataBase() => data.dataBase;

    public int GetAnimIndex() => atAnimIndex;

    public float GetCurAnimTimeRatio() => curAnimDur > 0f ? timeAtCurAnim / curAnimDur : 0f;

    public float GetTime() => time;

    public float GetDur() => data.dur;

    public void PlaySound(World world) => data.dataBase.PlaySound(world, by, data);

    public void StopSound(World world) => data.dataBase.StopSound(world, by);
}
