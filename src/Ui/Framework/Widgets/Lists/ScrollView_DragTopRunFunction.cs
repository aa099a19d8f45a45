using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>
/// Pulled far enough beyond its top and let go, a list is refreshed once. Until that has ended the content is held
/// where the sign of waiting can be seen.
/// </summary>
public class ScrollView_DragTopRunFunction : Component
{
    /// <summary>The list; defaults to the one on the same object.</summary>
    public OverrideScrollView ScrollRect = null!;
    public float PullThreshold = 150;
    public Transform? loadingIcon;

    /// <summary>Degrees per second.</summary>
    public float rotateSpeed = 200;
    public ControlEvent OnRefreshCallBack = new();

    /// <summary>The content's place at rest.</summary>
    [NotCopied] public float initialPosition;
    [NotCopied] private bool isPulled;
    [NotCopied] private bool isRefreshing;
    [NotCopied] private Vector2 stopPos;
    [NotCopied] private bool isFirstRelease;

    private RectTransform Rows => ScrollRect.Content!;

    public float GetContentAnchoredPosition() => Rows.AnchoredPosition.Y;

    public void OnScroll(Vector2 position)
    {
        var distance = initialPosition - GetContentAnchoredPosition();
        if (distance >= 0) OnPull(distance);
    }

    public void OnPull(float distance)
    {
        if (isRefreshing && MathF.Abs(distance) < 1) isRefreshing = false;
        if ((isPulled && ScrollRect.Dragging) || distance < PullThreshold) return;
        if (isPulled && isFirstRelease)
        {
            isFirstRelease = false;
            isRefreshing = true;
            OnRefreshCallBack.Invoke();
        }
        isPulled = true;
    }

    /// <summary>The answer is there; the list is free again.</summary>
    public void EndRefreshing()
    {
        isPulled = isRefreshing = false;
        ScrollRect.Enabled = true;
    }

    /// <summary>To be called after the content has got another length.</summary>
    public void UpdateInitialPos()
    {
        var free = (ScrollRect.Viewport == null ? ScrollRect.Object.Rect : ScrollRect.Viewport).Height - Rows.Height;
        initialPosition = free > 0 ? 40 - (free - PullThreshold) : free;
        if (loadingIcon != null) loadingIcon.LocalPosition = loadingIcon.LocalPosition with { Y = Math.Max(free, 0) };
        stopPos = new Vector2(Rows.AnchoredPosition.X, initialPosition - PullThreshold);
        ScrollRect.Velocity = Vector2.Zero;
    }

    /// <summary>Stands in for a refresh that takes a while.</summary>
    public IEnumerator TestCallBack()
    {
        ScrollRect.Enabled = false;
        yield return Wait.Seconds(3);
        EndRefreshing();
    }

    protected override void OnCreated()
    {
        if (ScrollRect == null) ScrollRect = GetComponent<OverrideScrollView>()!;
    }

    protected override void OnStarted()
    {
        initialPosition = GetContentAnchoredPosition();
        stopPos = new Vector2(Rows.AnchoredPosition.X, initialPosition - PullThreshold);
        ScrollRect.Changed.Add(OnScroll);
        isFirstRelease = true;
    }

    protected override void OnLateFrame()
    {
        if (Object.World.Input.PointerUp) isFirstRelease = true;
        if (!isPulled) return;
        if (loadingIcon != null) loadingIcon.LocalRotation *= Rotations.FromEuler(0, 0, -rotateSpeed * Clock.FrameTime);
        if (!isRefreshing) return;
        Rows.AnchoredPosition = stopPos;
        ScrollRect.Velocity = Vector2.Zero;
    }
}
