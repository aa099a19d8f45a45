/*
 * Takes a ball from its drop to its place in the row. SetData hides it and stores its stop and
 * arrival callback; an upper ball then plays the drop clip, whose event makes the machine start
 * the scripted flight of both twins. ForceMoveToTarget skips all that and doesn't invoke the
 * callback.
 */
using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>A drawn ball.</summary>
[NeedsRect]
public class SingleLotteryBallObject : Component
{
    /// <summary>The share of the remaining way that a frame of the flight covers, on top of the frame time.</summary>
    public float speed = 0.1f;

    /// <summary>Degrees per frame.</summary>
    public float rotationSpeed = 5;

    [Part] private Text numberText = null!;

    [NotCopied] private Transform? targetTrans;
    [NotCopied] private Action? callBack;

    private Animator anim => GetComponent<Animator>()!;

    /// <summary>Leaves the ball hidden until it is released.</summary>
    public void SetData(int number, Transform? place, Action? onArrival)
    {
        ShowNumber(number);
        targetTrans = place;
        callBack = onArrival;
        Object.Active = false;
    }

    public void ShowNumber(int number) => numberText.Content = $"{number}";

    public void StartNormalAnim()
    {
        Object.Active = true;
        anim.SetTrigger("Draw");
    }

    /// <summary>Clip event: the drop has ended.</summary>
    public void AnimCallback() => GetComponentInParent<LotteryGachaSubPanel>()!.AnimCallback_BallAnimToScri();

    /// <summary>
    /// The animator goes off so that it can't overwrite the scripted position. The lower twin has
    /// no drop and first appears here.
    /// </summary>
    public void StartScriptMove()
    {
        anim.Enabled = false;
        Object.Active = true;
        StartRoutine(MoveToTarget(targetTrans!.Position));
    }

    public void ForceMoveToTarget()
    {
        anim.Enabled = false;
        Object.Active = true;
        Transform.Position = targetTrans!.Position;
    }

    private IEnumerator MoveToTarget(Vector3 target)
    {
        var start = Transform.Position;
        // Ends once the ball is at least as far from its start as the target is, so overshooting
        // also stops it.
        for (var degrees = rotationSpeed; Vector3.DistanceSquared(start, target) > Vector3.DistanceSquared(start, Transform.Position); degrees += rotationSpeed)
        {
            var way = target - Transform.Position;
            if (way == Vector3.Zero) break;
            // At 100 units away with a frame time of 0.02, the step is 100 * 0.12 + 1 = 13. The
            // extra unit makes it arrive, as a share of a shrinking way never would.
            Transform.Position += way * (Clock.FrameTime + speed) + Vector3.Normalize(way);
            Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(degrees));
            yield return null;
        }
        // Removes the overshoot and the spin before the callback hears of the arrival.
        Transform.Position = target;
        Transform.LocalRotation = Quaternion.Identity;
        callBack?.Invoke();
    }
}
