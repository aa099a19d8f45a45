using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame.Client;

/// <summary>
/// Keeps its hand and its frame on the <see cref="GuideTargets">target</see> that the first parameter names, and says the line that
/// the second names beside it, or anywhere if it is about the whole <see cref="GuideTargets.Screen"/>. While the target isn't on the
/// screen, nothing is framed or blocked.
/// </summary>
[NeedsRect]
public partial class Tutorial_Guide : Tutorial_SubFunctionBase
{
    private const float Padding = 8;

    /// <summary>A figure that breathes still stands.</summary>
    private const float StillPixels = 3;

    public RectTransform? hand;
    public Tutorial_WaitAndTips? bubble;

    /// <summary>The bubble takes the one that finds more room.</summary>
    public List<Vector2> bubbleSizes = [];

    public Tutorial_SingleAreaHighlight? frame;

    /// <summary>Takes the clicks beside the target until the <see cref="delay"/> is over.</summary>
    public SceneObject? cover;

    /// <summary>Seconds until anything shows.</summary>
    public float delay;

    [NotCopied] private string? target;
    [NotCopied] private double showTime;
    [NotCopied] private Vector2? loggedSpot;

    /// <summary>The middle of the target in screen pixels; <c>null</c> while nothing is pointed at.</summary>
    [field: NotCopied]
    public Vector2? Spot { get; private set; }

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        target = param1;
        showTime = Clock.GameTime + delay;
        nextLook = 0;
        if (bubble != null)
        {
            bubble.tutorialId = param2;
            bubble.RunFunctions("", "", "", []);
        }
        if (frame != null) frame.RunFunctions("", "", "", []);
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        var isEarly = Clock.GameTime < showTime;
        var area = target is null ? null : GuideTargets.Find(target);
        if (cover != null) cover.Active = isEarly && !IsUnderPointer(area);
        if (isEarly) area = null;
        var before = Spot;
        Spot = target == GuideTargets.Screen ? null : (area?.Min + area?.Max) / 2;
        LogStanding(before);
        if (hand != null) hand.Object.Active = Spot is not null;
        if (frame != null) frame.Object.Active = area is not null;
        if (area is not { } corners) return;

        Place(ToLocal(corners));
    }

    private bool IsUnderPointer((Vector2 Min, Vector2 Max)? area) =>
        area is var (min, max) && Vector2.Clamp(Object.World.Input.PointerPosition, min, max) == Object.World.Input.PointerPosition;

    /// <summary>Logs the target once it stands still, in pixels from the window's upper left corner. <c>build/play-package</c> clicks there.</summary>
    private void LogStanding(Vector2? before)
    {
        if (Spot is not { } spot) loggedSpot = null;
        else if (IsNear(before) && !IsNear(loggedSpot))
        {
            loggedSpot = spot;
            Log.Info($"The tutorial points at {target}, {spot.X:0} {Object.World.Screen.Height - spot.Y:0}");
        }

        bool IsNear(Vector2? other) => other is { } place && Vector2.Distance(place, spot) < StillPixels;
    }

    private SKRect ToLocal((Vector2 Min, Vector2 Max) corners)
    {
        var (low, high) = (ToLocal(corners.Min), ToLocal(corners.Max));
        return new SKRect(low.X, low.Y, high.X, high.Y);
    }

    private Vector2 ToLocal(Vector2 point) =>
        ScreenPoints.ToLocal(Transform, point, Screens.myCanvas.Camera, out var local) ? local : default;
}
