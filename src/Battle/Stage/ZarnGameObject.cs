using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Whatever stands on the battle's board: it takes its place, its turn and its layer from a cell.</summary>
public class ZarnGameObject : Component
{
    /// <summary>On a mirrored board it turns the other way.</summary>
    public virtual bool NeedReverseInMirrorMode => true;

    /// <summary>Whether the board is shown mirrored now, and this object with it.</summary>
    protected bool IsReversed => NeedReverseInMirrorMode && ClientBattleControllerBase.Instance is { IS_MIRROR_MODE: true };

    public virtual void SetToZarnGamePosition(int x, int y) => Transform.LocalPosition = BattleDisplayUtilities.getPositionByGridSlot(x, y);

    public virtual void SetToHomeLandPosition(int x, int y) => Transform.LocalPosition = BattleDisplayUtilities.getPositionByHomeSlot(x, y);

    public virtual void SetRotation(EDirection direction)
    {
        if (IsReversed) direction = direction.GetHorizonMirrorDirection();
        Transform.LocalRotation = GetRotation(direction);
    }

    public virtual Quaternion GetRotation(EDirection direction) => Rotations.FromEuler(0, direction switch
    {
        EDirection.Right => 90,
        EDirection.Down => 180,
        EDirection.Left => 270,
        _ => 0,
    }, 0);

    /// <summary>Takes sorting layer and order from the cell.</summary>
    public virtual void SetLayer(int x, int y, int orderLayer) { }
}
