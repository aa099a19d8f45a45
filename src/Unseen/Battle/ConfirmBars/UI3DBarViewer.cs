using Engine;

namespace ZarnGame.Unseen;

/// <summary>Shows sets of confirm bars over the stage.</summary>
public class UI3DBarViewer : UISingleton<UI3DBarViewer>
{
    [Part] public UI3DBarProvider _ui3DBarProvider = null!;
    [NotCopied] private readonly Dictionary<Guid, List<UI3DBar>> _batSet = [];

    public static Task<UI3DBarViewer?> GetInstance() => GetInstanceOn(UITransformReference.PopupCanvas);

    /// <returns>The key for <see cref="RemoveBarSet"/>.</returns>
    public async Task<Guid> CreateBarSet(params IUIBarInfo[] infos)
    {
        var bars = infos.Select(_ui3DBarProvider.Create).ToList();
        await Task.WhenAll(bars.Zip(infos, static (bar, info) => bar.SetUpData(info)));
        var key = Guid.NewGuid();
        _batSet.Add(key, bars);
        return key;
    }

    /// <summary>The key is forgotten: its bars may be part of another set by the time of a second call.</summary>
    public void RemoveBarSet(Guid key)
    {
        if (!_batSet.Remove(key, out var bars)) return;
        foreach (var bar in bars) bar.Object.Active = false;
    }
}
