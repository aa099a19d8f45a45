using System.Collections;
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Shakes the board: it sits on the parent of the battle's cameras.</summary>
public class CameraShake : Component
{
    public float shakeTime = 1;
    public float shakeLevel = 300;

    /// <summary>How often in a second the view jumps.</summary>
    public float shakeFps = 45;
    public float shakeDelta = 0.005f;
    [NotCopied] private float frameTime = 0.033f;

    public void StartCameraShake() => StartCameraShake(shakeTime, shakeLevel, shakeFps);

    /// <summary>Takes the place of a shake that is under way.</summary>
    public void StartCameraShake(float time, float level, float fps)
    {
        StopAllRoutines();
        Transform.LocalPosition = Vector3.Zero;
        StartRoutine(Shake(time, level, fps));
    }

    private IEnumerator Shake(float time, float level, float fps)
    {
        while (time > 0)
        {
            time -= Clock.FrameTime;
            frameTime += Clock.FrameTime;
            if (frameTime > 1 / fps)
            {
                frameTime = 0;
                var x = Step(level);
                Transform.LocalPosition = new(x, Step(level), 0);
            }
            yield return null;
        }
        Transform.LocalPosition = Vector3.Zero;
    }

    private float Step(float level) => shakeDelta * (level * Object.World.Random.Next(-1, 1) - 1);
}
