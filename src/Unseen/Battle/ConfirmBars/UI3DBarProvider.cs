using Engine;

namespace ZarnGame.Unseen;

/// <summary>Makes confirm bars, and pools those that are switched off.</summary>
[NeedsRect]
public class UI3DBarProvider : Component
{
    [Part] public UIPlayerConfirm3DBar _confirmPosPerfab = null!;
    [Part] public UITargetConfirm3DBar _targetPosPrefab = null!;
    [NotCopied] private readonly Dictionary<Type, Stack<UI3DBar>> _barPoolDict = [];

    /// <returns>An active bar of the class that fits the info.</returns>
    public UI3DBar Create(IUIBarInfo info)
    {
        var pattern = GetAssetReference(info);
        if (!PoolOf(pattern).TryPop(out var bar))
        {
            bar = SceneObject.Instantiate(pattern, Transform);
            bar.OnDisableEvent = OnBarObjDisableHandler;
        }
        bar.Object.Active = true;
        return bar;
    }

    public UI3DBar GetAssetReference(IUIBarInfo info) => info is TargetChooseBarInfo ? _targetPosPrefab : _confirmPosPerfab;

    /// <summary>A bar that is only hidden with its parent is still in use.</summary>
    public void OnBarObjDisableHandler(UI3DBar bar)
    {
        if (!bar.Object.Active) PoolOf(bar).Push(bar);
    }

    public void ClearPool() => _barPoolDict.Clear();

    protected override void OnDestroyed() => ClearPool();

    private Stack<UI3DBar> PoolOf(UI3DBar bar) => _barPoolDict.TryGetValue(bar.GetType(), out var pool) ? pool : _barPoolDict[bar.GetType()] = new();
}
