using Engine;

namespace ZarnGame.Ui;

/// <summary>Shows the small windows over all screens, and keeps them to be used again.</summary>
public class UITapWindowViewer : UISingleton<UITapWindowViewer>
{
    [Part] public UITapTextDetail _textInfoPrefab = null!;
    [Part] public UITapShowText _showPrefab = null!;
    [NotCopied] private readonly List<UITapUnit> units = [];

    /// <summary>What each pointer holds; the last one on top.</summary>
    [NotCopied] private readonly Dictionary<int, Stack<UITapUnit>> _pointerDict = [];

    /// <summary>Returns the instance, creating it on first use.</summary>
    public static Task<UITapWindowViewer?> GetInstance() => GetInstanceOn(UITransformReference.PopupCanvas);

    public void ShowTap(UITapShowTextInfo info) => Show(_showPrefab, info);

    /// <summary>Explains a word until its pointer lets go.</summary>
    public void ShowTap(UITapInfoTextDesc info)
    {
        if (!_pointerDict.TryGetValue(info.PointerId, out var held)) held = _pointerDict[info.PointerId] = [];
        held.Push(Show(_textInfoPrefab, info));
    }

    /// <summary>The pointer has let go of what it held last.</summary>
    public void HideTap(int pointerId)
    {
        if (_pointerDict.TryGetValue(pointerId, out var held) && held.TryPop(out var unit)) unit.Object.Active = false;
    }

    private UITapUnit Show(UITapUnit pattern, IUITapInfo info)
    {
        var unit = units.Find(unit => !unit.Object.Active && unit.GetType() == pattern.GetType());
        if (unit == null) units.Add(unit = SceneObject.Instantiate(pattern, Transform));
        unit.Object.Active = true;
        unit.Transform.SetAsLastSibling();
        unit.SetUpInfo(info);
        return unit;
    }
}
