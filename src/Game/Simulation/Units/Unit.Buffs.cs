using System.Globalization;

namespace Simulation;

public abstract partial class Unit
{
    // A buff added while the list is being walked waits here until the totals are summed.
    public Buff? buffToAdd;

    public virtual void AddBuff(BuffData buffData, int genericCounter, bool lateAdd)
    {
        var buff = new Buff(buffData, this, world, genericCounter);
        if (!buffData.isStackable)
        {
            for (int i = buffs.Count - 1; i >= 0; i--)
            {
                if (buffs[i].HasSameId(buffData))
                {
                    buffs[i] = buff;
                    return;
                }
            }
        }
        if (lateAdd)
            buffToAdd = buff;
        else
            buffs.Add(buff);
    }

    /// <summary>Shows an indicator without any effect; the next one replaces it.</summary>
    public void AddVisualBuff(float dur, int visualBit) => AddBuff(new BuffDataIndicator { dur = dur, visuals = visualBit }, 0, false);

    public void UpdateBuffs(float dt)
    {
        int last = buffs.Count - 1;
        for (int i = last; i >= 0; i--)
        {
            buffs[i].Update(dt);
            // Read again: one of the buff's own events may have replaced it.
            if (buffs[i].HasEnded())
                RemoveBySwap(i, last--);
        }
    }

    public void UpdateBuffTotalEffect(float dt)
    {
        buffTotalEffect.Init();
        for (int i = buffs.Count - 1; i >= 0; i--)
            buffs[i].ApplyEffects(buffTotalEffect, dt);
        if (buffToAdd != null)
        {
            buffs.Add(buffToAdd);
            buffToAdd = null;
        }
    }

    public virtual void UpdateBuffTotalWorldEffect(BuffTotalWorldEffect buffTotalWorldEffect)
    {
        for (int i = 0; i < buffs.Count; i++)
            buffs[i].ApplyEffects(buffTotalWorldEffect);
    }

    public bool IsInvulnerable() => HasBuffOfType(typeof(BuffDataInvulnerability));

    public bool HasBuffStun() => HasBuffOfType(typeof(BuffDataStun));

    public bool HasWeaponAntiHeatBuff() => HasBuffOfType(typeof(BuffDataWeaponAntiHeat));

    public bool HasBuffTargetAll() => HasBuffOfType(typeof(BuffDataTargetAllCounted));

    public bool HasBuffOfType(Type type) => FindBuffOfType(type) != null;

    public void ZeroBuffGenericCounter(Type type) => FindBuffOfType(type)?.ZeroGenericCounter();

    public void IncrementDurationOfBuff(Type type, float time) => FindBuffOfType(type)?.IncreaseDuration(time);

    /// <summary>An enemy's death: takes even permanent buffs.</summary>
    public void RemoveBuffsOnDeath()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
        {
            if (!buffs[i].DontRemoveOnDeath())
                buffs.RemoveAt(i);
        }
    }

    /// <summary>A hero's death.</summary>
    public void ClearNonpermenantBuffs()
    {
        for (int i = buffs.Count - 1; i >= 0; i--)
        {
            if (!buffs[i].IsPermenant() && !buffs[i].DontRemoveOnDeath())
                buffs.RemoveAt(i);
        }
    }

    /// <summary>Takes the permanent buffs off so that they can be built anew, and hands out what they had counted, by buff id.</summary>
    public void ClearPermenantBuffs(
        out Dictionary<int, int> oldGenericCounters,
        out Dictionary<int, float> oldGenericTimers,
        out Dictionary<int, bool> oldGenericFlags)
    {
        oldGenericCounters = [];
        oldGenericTimers = [];
        oldGenericFlags = [];
        int last = buffs.Count - 1;
        for (int i = last; i >= 0; i--)
        {
            Buff buff = buffs[i];
            if (!buff.IsPermenant())
                continue;
            int id = buff.GetDataId();
            oldGenericCounters.TryAdd(id, buff.GetGenericCounter());
            oldGenericTimers.TryAdd(id, buff.GetGenericTimer());
            oldGenericFlags.TryAdd(id, buff.GetGenericFlag());
            RemoveBySwap(i, last--);
        }
    }

    public void ClearAllBuffs() => buffs.Clear();

    public double GetPermBuffDamageFactor()
    {
        var total = new BuffTotalUnitEffect();
        total.Init();
        for (int i = buffs.Count - 1; i >= 0; i--)
        {
            if (buffs[i].IsPermenant())
                buffs[i].ApplyEffects(total, 0f);
        }
        return total.damageFactor * total.damageTEFactor;
    }

    public Dictionary<string, string> GetSaveDataGeneric()
    {
        Dictionary<string, string> data = [];
        foreach (Buff buff in buffs)
        {
            if (buff.IsToSave())
                data[buff.GetSaveDataGenericKey()] = buff.GetGenericCounter().ToString(CultureInfo.InvariantCulture);
        }
        return data;
    }

    public void LoadSaveDataGeneric(Dictionary<string, string> data)
    {
        foreach (Buff buff in buffs)
        {
            if (buff.IsToSave())
                buff.LoadSaveDataGeneric(data);
        }
    }

    // Exactly this class: a subclass does not count.
    private Buff? FindBuffOfType(Type type)
    {
        for (int i = 0; i < buffs.Count; i++)
        {
            if (buffs[i].HasDataType(type))
                return buffs[i];
        }
        return null;
    }

    // The walk runs from the back, so what a buff appends meanwhile lies behind the last position and stays.
    private void RemoveBySwap(int index, int last)
    {
        buffs[index] = buffs[last];
        buffs.RemoveAt(last);
    }
}
