using System.Numerics;
using Engine;

namespace ZarnGame.Client;

/// <summary>Turns a picture while something loads.</summary>
public class LoadingCircle : Component
{
    /// <summary><c>null</c> turns this object.</summary>
    public Transform? rectComponent;

    /// <summary>Degrees per second.</summary>
    public float rotateSpeed = -400;

    protected override void OnFrame() =>
        (rectComponent == null ? Transform : rectComponent).LocalRotation *=
            Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(rotateSpeed * Clock.FrameTime));
}
