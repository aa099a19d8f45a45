using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Keeps what hangs on it facing the camera, mirrored if wanted.</summary>
public class RigBillboard : Component
{
    private static readonly Quaternion AboutUp = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI);

    public bool isFlip;

    public void FaceToCamera()
    {
        if (Camera.Main is not { } camera) return;
        var facing = camera.Transform.Rotation;
        Transform.Rotation = isFlip ? facing * AboutUp : facing;
    }

    /// <summary>Stops facing the camera and follows its parent's rotation, for use on a screen.</summary>
    public void FaceLikeParent()
    {
        Enabled = false;
        Transform.LocalRotation = isFlip ? AboutUp : Quaternion.Identity;
    }

    protected override void OnEnabled() => FaceToCamera();

    protected override void OnLateFrame() => FaceToCamera();
}
