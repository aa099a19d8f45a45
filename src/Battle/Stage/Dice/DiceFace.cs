using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>The faces of a die by where they look in its own space, whatever number they show.</summary>
public enum DiceFace
{
    /// <summary>+x</summary>
    Front = 1,

    /// <summary>+y</summary>
    Top = 2,

    /// <summary>-z</summary>
    Left = 3,

    /// <summary>+z</summary>
    Right = 4,

    /// <summary>-y</summary>
    Bottom = 5,

    /// <summary>-x</summary>
    Back = 6,
}

public static class DiceFaceExtension
{
    public static Vector3 Axis(this DiceFace face) => face switch
    {
        DiceFace.Front => Vector3.UnitX,
        DiceFace.Top => Vector3.UnitY,
        DiceFace.Left => -Vector3.UnitZ,
        DiceFace.Right => Vector3.UnitZ,
        DiceFace.Bottom => -Vector3.UnitY,
        DiceFace.Back => -Vector3.UnitX,
        _ => throw new ArgumentOutOfRangeException(nameof(face)),
    };
}
