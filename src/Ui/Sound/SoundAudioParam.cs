/*
 * Keeps a template's list of entries and builds a dictionary from it on the first read of Datas;
 * entries added to the list later don't appear there.
 */
using Engine;

namespace ZarnGame.Ui;

/// <summary>The sounds and effects of events, written down in a template.</summary>
public class SoundAudioParam : Component
{
    public List<SoundAudioData> mValues = [];
    [NotCopied] private Dictionary<string, SoundAudioData>? mDatas;

    public Dictionary<string, SoundAudioData> Datas => mDatas ??= GetTable();

    /// <summary>
    /// Throws an ArgumentException when two entries share an EventName.
    /// </summary>
    public Dictionary<string, SoundAudioData> GetTable() => mValues.ToDictionary(static entry => entry.EventName);

    public void GetLog()
    {
        Log.Info($"{mValues.Count}");
        if (mValues is [var first, ..]) Log.Info($"{first.EffectName}/{first.EventName}");
    }
}
