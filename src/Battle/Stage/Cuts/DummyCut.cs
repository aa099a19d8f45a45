using Engine;

namespace ZarnGame.Battle;

/// <summary>
/// A placeholder for a step that is only known by name. The object that performs the step registers as its real cut; without one the step is skipped.
/// </summary>
public class DummyCut : ICut
{
    private readonly string _cutName;
    private ICut? _realCut;

    public DummyCut(string cutName)
    {
        _cutName = cutName;
        RegisterDummyCut(this);
        UpdateRealCut(this);
    }

    /// <summary>The latest dummy of each name, which is notified when real cuts register or leave.</summary>
    private static readonly WorldLocal<Dictionary<string, DummyCut>> _dummyCutDict = new(static () => []);

    private static readonly WorldLocal<Dictionary<string, ICut>> _realCutTempDict = new(static () => []);

    public static void AddRealCut(string cutName, ICut cut)
    {
        Log.Info($"[DummyCut.AddRealCut] {cutName}");
        _realCutTempDict.Value[cutName] = cut;
        ReplaceDummy(cutName, cut);
    }

    /// <param name="own">Removed only while it is the registered one: a follower of the same name stays.</param>
    public static void RemoveRealCut(string cutName, ICut? own = null)
    {
        if (own is not null && _realCutTempDict.Value.TryGetValue(cutName, out var registered) && !ReferenceEquals(registered, own)) return;
        Log.Info($"[DummyCut.RemoveRealCut] {cutName}");
        _realCutTempDict.Value.Remove(cutName);
        ReplaceDummy(cutName, null);
    }

    public static void ReplaceDummy(string cutName, ICut? cut)
    {
        if (!_dummyCutDict.Value.TryGetValue(cutName, out var dummy)) return;
        Log.Info($"[DummyCut.ReplaceDummy] {cutName} replaced.");
        dummy._realCut = cut;
    }

    public static void RegisterDummyCut(DummyCut dummy) => _dummyCutDict.Value[dummy._cutName] = dummy;

    public static void UntegisterDummyCut(DummyCut dummy) => _dummyCutDict.Value.Remove(dummy._cutName);

    /// <returns>Whether there is a real cut.</returns>
    public static bool UpdateRealCut(DummyCut dummy) => _realCutTempDict.Value.TryGetValue(dummy._cutName, out dummy._realCut);

    public Task Play(CancellationToken cancel)
    {
        UntegisterDummyCut(this);
        if (_realCut is { } real)
        {
            Log.Info($"[DummyCut.Play] {_cutName} played.");
            return real.Play(cancel);
        }
        RegisterDummyCut(this);
        if (UpdateRealCut(this)) Log.Info($"[DummyCut.Play] {_cutName} update after play.");
        Log.Warning($"[DummyCut.Play] {_cutName}");
        return Task.CompletedTask;
    }

    public void Refresh() => _realCut?.Refresh();
}
