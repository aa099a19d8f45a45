using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>A display that hangs on a token and must stay readable when the token is mirrored.</summary>
public class PossessUI_Base : ZarnGameObject
{
    public void SetSelfDirection(bool isFlip) =>
        Transform.LocalRotation = isFlip ? Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI) : Quaternion.Identity;
}
