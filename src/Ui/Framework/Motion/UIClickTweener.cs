using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Answers a click after a short motion. Each click has its own motion and its own answer.</summary>
[NeedsRect]
public class UIClickTweener : Component, IClickHandler
{
    public bool IsInteractable = true;
    public ControlEvent OnClickEvent = new();

    /// <summary>The size at the middle of the motion.</summary>
    public Vector3 _scaleSzie = Vector3.One;

    /// <summary>Seconds of the whole motion.</summary>
    public float _during;

    public void OnPointerClick(PointerEvent e)
    {
        if (IsInteractable) MoveAndAnswer().Forget();
    }

    private async Task MoveAndAnswer()
    {
        var half = _during * 0.5f;
        var rest = Transform.LocalScale;
        await Transform.TweenScale(_scaleSzie, half);
        if (this == null) return;
        await Transform.TweenScale(rest, half);
        if (this != null) OnClickEvent.Invoke();
    }
}
