using System.Numerics;
using Engine;

namespace ZarnGame.Ui;

/// <summary>Turns by the same angle in every frame.</summary>
public class SelfRotateImage : Component
{
    /// <summary>Degrees per frame.</summary>
    public float speed;
    public bool isRotate = true;

    protected override void OnFrame()
    {
        if (isRotate) Transform.LocalRotation *= Rotations.FromEuler(new Vector3(0, 0, speed));
    }
}
