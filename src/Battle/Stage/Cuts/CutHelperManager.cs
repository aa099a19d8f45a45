/*
 * Brings callbacks and loaded helpers together by name. Registering and loading each store their
 * side first and then call TryReplace, which calls back only if both sides are present, so either
 * may come first.
 */
using System.Collections.Concurrent;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Loads the lists of steps once, and hands each to those who asked for it, whichever comes first.</summary>
public class CutHelperManager : Singleton<CutHelperManager>
{
    public const string InBattleCut = "InBattleCut";

    private readonly ConcurrentDictionary<string, Action<ICutCreaterHelper>> _replaceTargetDict = [];
    private readonly ConcurrentDictionary<string, ICutCreaterHelper> _helperDict = [];

    public Task InitDatas() => LoadInBattleCupHelper();

    /// <summary>
    /// Callbacks of one name form a single delegate, so registering another after the helper has
    /// loaded calls the earlier ones again too.
    /// </summary>
    public void RegisterReplace(string name, Action<ICutCreaterHelper> callback)
    {
        _replaceTargetDict.AddOrUpdate(name, callback, (_, others) => others + callback);
        TryReplace(name);
    }

    public void UnegisterReplace(string name, Action<ICutCreaterHelper> callback)
    {
        if (!_replaceTargetDict.TryGetValue(name, out var callbacks)) return;
        // Taking away the last callback leaves null, and the name is then removed.
        if (callbacks - callback is { } others) _replaceTargetDict[name] = others;
        else _replaceTargetDict.TryRemove(name, out _);
    }

    public void TryReplace(string name)
    {
        if (_helperDict.TryGetValue(name, out var helper) && _replaceTargetDict.TryGetValue(name, out var callbacks)) callbacks(helper);
    }

    public async Task LoadInBattleCupHelper()
    {
        if (_helperDict.ContainsKey(InBattleCut)) return;
        Log.Info("[CutHelperManager.LoadInBattleCupHelper]");
        await Delay.NextFrame();
        // The helper must be stored before TryReplace, which looks it up there.
        _helperDict[InBattleCut] = StaticDataGetter.LoadAsset<SceneObject>("Data", InBattleCut).GetComponent<CutCreaterHelperObject>()!;
        TryReplace(InBattleCut);
    }
}
