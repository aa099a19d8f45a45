using System.Numerics;

namespace ZarnGame;

/// <summary>The counters on the screen that gains fly to.</summary>
public partial class DisplayerHandler
{
    /// <summary>Where a gain of the interface flies to, in the world.</summary>
    public bool GetTargetPos(int playerIndex, EWordType str_type, out Vector3 targetPos)
    {
        targetPos = default;
        return false;
    }

    private static Vector3? FindCounter(int playerIndex, EWordType kind) => null;

    /// <summary>The player's counter rolls on when the icons arrive.</summary>
    private static void TellCounter(int playerIndex, EWordType kind, VundoConvergenceEffect? flight) { }
}
