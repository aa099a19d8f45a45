using System.Collections;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Something that a skill or card lets run over the board; it shows its front or its back.</summary>
public class RigCaster : ZarnGameObject
{
    public RigBillboard? rigBillboard;
    public Animator? animator;
    public SortingLayerNames layerName;

    /// <summary>At once, for objects that have just been made.</summary>
    public void SetRotationForInit(EDirection direction)
    {
        if (!IsWay(direction)) return;
        SetAnimator(direction.IsSeenFromFront());
        SetIsFlip(direction.IsSeenMirrored());
    }

    /// <summary>The mirroring follows a frame after the new movement, so that no picture of the old one is mirrored.</summary>
    public override void SetRotation(EDirection direction)
    {
        if (IsWay(direction)) StartRoutine(Turn(direction));
    }

    public void SetAnimator(bool isFront)
    {
        if (animator == null) return;
        animator.SetBool("front", isFront);
        animator.SetBool("back", !isFront);
    }

    public void SetIsFlip(bool isFlip)
    {
        if (rigBillboard != null) rigBillboard.isFlip = isFlip != IsReversed;
    }

    public override void SetLayer(int x, int y, int orderLayer)
    {
        layerName = SortingLayerExtension.LayerOfCell(x, y);
        foreach (var part in Object.GetComponentsInChildren<Renderer>(includeInactive: true)) part.SortingLayer = $"{layerName}";
    }

    private IEnumerator Turn(EDirection direction)
    {
        SetAnimator(direction.IsSeenFromFront());
        yield return null;
        SetIsFlip(direction.IsSeenMirrored());
    }

    private static bool IsWay(EDirection direction) =>
        direction is EDirection.Down or EDirection.Left or EDirection.Middle or EDirection.Right or EDirection.Up;
}
