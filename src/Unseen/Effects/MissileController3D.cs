/*
 * Places a missile at its caster and connects its clip to the effect it belongs to. The missile
 * isn't moved along a path here: it jumps to the target when the clip announces the landing.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A missile that starts at its caster and is at the target when it lands.</summary>
public class MissileController3D : ItemControllerBase
{
    [Part] public MissileAnimatorController rocketAnimController = null!;

    public override void SetCastingAndTargetPosition(Vector2 castingPos, Vector2 targetPos)
    {
        this.castingPos = castingPos;
        this.targetPos = targetPos;
        SetPosition(castingPos);
        InitController();
    }

    public override void InitController()
    {
        objectEffectWithTrigger = GetComponent<ObjectEffectWithTrigger>();
        // Reads the effect's delegates at this moment, so an OnFinishDelegate assigned later isn't
        // heard until this runs again. Where a delegate is null, SetCallBack keeps the one it had.
        rocketAnimController.SetCallBack(
            objectEffectWithTrigger != null ? objectEffectWithTrigger.OnTriggerDelegate : null,
            objectEffectWithTrigger != null ? objectEffectWithTrigger.OnFinishDelegate : null,
            TransformPositionToLandingPos);
        rocketAnimController.Init();
    }

    public void TransformPositionToLandingPos() => SetPosition(targetPos);
}
