/*
 * Adds rotateSpeed times the frame's duration to the Z angle, so the pace doesn't depend on the
 * frame rate.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Turns evenly.</summary>
[NeedsRect]
public class UIRotate : Component
{
    /// <summary>Degrees per second.</summary>
    public float rotateSpeed = 20;

    protected override void OnFrame() => Transform.EulerAngles += new Vector3(0, 0, rotateSpeed * Clock.FrameTime);
}
