/*
 * Shows the robot walking or idle, from the front or the back, by way of Show, which plays the
 * animation and mirrors the billboard.
 */
namespace ZarnGame.Battle;

/// <summary>A robot on patrol. It walks before everything and stands behind.</summary>
public class SecurityRobotNPC_Behav : MovingNPCBehaviourBase<MovingNPCBase>
{
    public RigBillboard? rigBillboard;

    public enum AnimClipName
    {
        Back = 0,
        Back_IDLE = 1,
        Front = 2,
        Front_IDLE = 3,
    }

    /// <summary>
    /// Needs SetData to have run, since npcData is null until then.
    /// </summary>
    public override void Init() => Idle(npcData.currentDirection);

    /// <summary>
    /// Does nothing, as the direction is shown through StartMoving and Idle.
    /// </summary>
    public override void SetRotation(EDirection direction) { }

    public override void StartMoving(EDirection direction) => Show(direction, AnimClipName.Front, AnimClipName.Back);

    public override void Idle(EDirection direction) => Show(direction, AnimClipName.Front_IDLE, AnimClipName.Back_IDLE);

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        // The order decides here, not the cell as in the base class.
        layerName = sortingOrder >= SortingLayerExtension.SORTINGORDER_EFFECT ? SortingLayerNames.FrontObjectLayer : SortingLayerNames.BackObjectLayer;
        if (meshRenderer != null) meshRenderer.SortingLayer = $"{layerName}";
    }

    private void Show(EDirection direction, AnimClipName front, AnimClipName back)
    {
        Play($"{(GetIsFront(direction) ? front : back)}");
        // Two mirrorings cancel out: a direction seen mirrored on a reversed object gives true !=
        // true, so no flip.
        if (rigBillboard != null) rigBillboard.isFlip = GetNeededToFlip(direction) != IsReversed;
    }
}
