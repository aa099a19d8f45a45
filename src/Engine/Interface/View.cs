using System.Numerics;

namespace Engine;

/// <summary>
/// Shows and hides its object: it fades, grows and slides in, and goes the same way. Every call of Show or Hide
/// is answered by <see cref="Shown"/> or <see cref="Hidden"/>, unless the other one comes before the end.
/// </summary>
[NeedsRect]
public class View : Component
{
    [NotCopied]
    private Tween? motion;
    [NotCopied]
    private Tween? timer;
    [NotCopied]
    private bool knowsHome;
    [NotCopied]
    private Vector3 homeScale;
    [NotCopied]
    private Vector2 homePlace;
    [NotCopied]
    private float openness = 1;

    /// <summary>Raised when the show animation has ended.</summary>
    public ControlEvent Shown { get; set; } = new();

    /// <summary>Raised when the hide animation has ended.</summary>
    public ControlEvent Hidden { get; set; } = new();

    /// <summary>
    /// Whether <c>Show</c> was called last. Setting it starts no animation, but a view marked invisible plays its show animation from the start.
    /// </summary>
    public bool IsVisible { get; set; }

    public float ShowSeconds { get; set; } = 0.25f;

    public float HideSeconds { get; set; } = 0.15f;

    /// <summary>Seconds after which a shown view hides itself; 0 is never.</summary>
    public float HideAfter { get; set; }

    /// <summary>The object is off while the view is hidden.</summary>
    public bool SwitchesOff { get; set; } = true;

    public bool Fades { get; set; } = true;

    /// <summary>The scale when fully hidden.</summary>
    public float HiddenScale { get; set; } = 0.85f;

    /// <summary>The offset when fully hidden.</summary>
    public Vector2 HiddenOffset { get; set; }

    /// <summary>How much of the way in is done; eases may go a little beyond 1.</summary>
    private float Openness
    {
        get => openness;
        set
        {
            openness = value;
            var rect = Object.Rect;
            rect.LocalScale = homeScale * float.Lerp(HiddenScale, 1, value);
            rect.AnchoredPosition = homePlace + (HiddenOffset * (1 - value));
            if (Fades) Group.Alpha = Math.Clamp(value, 0, 1);
        }
    }

    private CanvasGroup Group => Object.GetComponent<CanvasGroup>() is { } group ? group : Object.AddComponent<CanvasGroup>();

    public void Show(bool atOnce = false)
    {
        var isNew = !IsVisible;
        if (!isNew && motion is not null && !atOnce) return;
        IsVisible = true;
        Object.Active = true;
        RememberHome();
        // While it is hiding, it reverses from where it is.
        if (isNew && motion is null) Openness = 0;
        Go(1, isNew && !atOnce ? ShowSeconds : 0, Ease.BackOut);
    }

    public void Hide(bool atOnce = false)
    {
        var isNew = IsVisible;
        if (!isNew && motion is not null && !atOnce) return;
        IsVisible = false;
        RememberHome();
        Go(0, isNew && !atOnce ? HideSeconds : 0, Ease.QuadIn);
    }

    private void Go(float to, float seconds, Ease ease)
    {
        Stop(ref motion);
        Stop(ref timer);
        if (seconds > 0) motion = this.TweenValue(nameof(Openness), to, seconds).SetEase(ease).Then(Arrive);
        else Arrive();
    }

    private void Arrive()
    {
        motion = null;
        Openness = IsVisible ? 1 : 0;
        if (IsVisible)
        {
            if (HideAfter > 0) timer = new Sequence().AppendPause(HideAfter).AppendCall(() => Hide()).SetOwner(this);
            Shown.Invoke();
            return;
        }
        if (SwitchesOff) Object.Active = false;
        Hidden.Invoke();
    }

    private void RememberHome()
    {
        if (knowsHome) return;
        knowsHome = true;
        homeScale = Object.Rect.LocalScale;
        homePlace = Object.Rect.AnchoredPosition;
    }

    private static void Stop(ref Tween? tween)
    {
        var old = tween;
        tween = null;
        if (old is not null) old.Kill();
    }
}
