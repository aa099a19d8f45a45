/*
 * Keeps the sundry record, places and turns the object by it, then makes its billboards face the
 * camera; null clears the record but leaves the object in place.
 */
namespace ZarnGame.Battle;

/// <summary>Something that stands beside the track.</summary>
public class SundryBehaviorBase : ZarnGameObject
{
    protected SundryObjectBase? data;

    public virtual void SetData(SundryObjectBase? sundry)
    {
        data = sundry;
        if (sundry == null) return;
        Transform.LocalPosition = BattleDisplayUtilities.GetPositionBesideTrack(new(sundry.x, sundry.y, sundry.z));
        SetRotation(sundry.direction);
        foreach (var picture in Object.GetComponentsInChildren<RigBillboard>()) picture.FaceToCamera();
    }
}
