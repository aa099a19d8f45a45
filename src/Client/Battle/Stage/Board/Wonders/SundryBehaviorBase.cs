/*
 * Places a stage object from its data: position first, then rotation, then the pictures in it.
 */
using System.Numerics;

namespace ZarnGame;

/// <summary>Something that stands beside the track.</summary>
public class SundryBehaviorBase : ZarnGameObject
{
    protected SundryObjectBase? data;

    public virtual void SetData(SundryObjectBase? sundry)
    {
        data = sundry;
        // Null forgets the data but leaves the object where it stands.
        if (sundry == null) return;
        var cell = new Vector2(sundry.x, sundry.z) / BattleDisplayUtilities.SLOT_DISTANCE;
        Transform.LocalPosition = BattleDisplayUtilities.GetPositionOnBoard(cell) with { Y = sundry.y };
        SetRotation(sundry.direction);
        // Must follow the rotation, which turns the child pictures along with the object.
        foreach (var picture in Object.GetComponentsInChildren<RigBillboard>()) picture.FaceToCamera();
    }
}
