using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Shakes a thing about its place, for a while and less and less, or until it is told to stop.</summary>
public class UIShakingEffect : Component
{
    /// <summary>Heard when the shaking begins; empty is silent.</summary>
    public string SoundFileName = "PreBattleCollision";
    public Transform? targetTrans;

    /// <summary>In units of the world.</summary>
    public float shakeMagnitude = 10;

    [NotCopied] private bool isPermanentShaking;
    [NotCopied] private float shakeTime;
    [NotCopied] private float remainShakeTime;
    [NotCopied] private Vector3 initPos;

    public void StartShaking(float seconds)
    {
        shakeTime = remainShakeTime = seconds;
        PlaySound();
    }

    public void StartPermanetShaking()
    {
        isPermanentShaking = true;
        PlaySound();
    }

    public void StopShaking()
    {
        isPermanentShaking = false;
        shakeTime = remainShakeTime = 0;
    }

    /// <summary>Where it stands now is where it rests.</summary>
    public void SetTransform(Transform? target)
    {
        if (target == null) return;
        targetTrans = target;
        initPos = target.Position;
    }

    protected override void OnStarted() => SetTransform(targetTrans);

    protected override void OnFrame()
    {
        if (targetTrans == null) return;
        var strength = isPermanentShaking ? 1 : 0f;
        if (!isPermanentShaking && remainShakeTime > 0)
        {
            remainShakeTime -= Clock.FrameTime;
            strength = Math.Max(remainShakeTime / shakeTime, 0);
        }
        var place = initPos + (PointInSphere() * shakeMagnitude * strength);
        if (targetTrans.Position != place) targetTrans.Position = place;
    }

    private Vector3 PointInSphere()
    {
        var random = Object.World.Random;
        while (true)
        {
            var point = new Vector3(random.Next(-1, 1), random.Next(-1, 1), random.Next(-1, 1));
            if (point.LengthSquared() <= 1) return point;
        }
    }

    private void PlaySound()
    {
        if (SoundFileName != "") AudioManager.Instance.PlaySound(SoundFileName);
    }
}
