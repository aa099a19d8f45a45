/*
 * Supplies the default view rules and hooks for a vehicle, which subclasses replace where they
 * animate. Front view holds for directions other than Left and Up, mirroring for those other than
 * Down and Up.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A vehicle shown in place of the player's figure.</summary>
public class PossessVehicleBase : PossessBehaviorBase
{
    public RigBillboard? rigBillboard;
    public Renderer? meshRenderer;
    public EDirection currentDirection;

    public virtual bool GetIsAnimFaceFront(EDirection direction) => direction.IsSeenFromFront();

    public virtual bool GetNeededToFlip(EDirection direction) => direction.IsSeenMirrored();

    public virtual void PlayMovingAnim(EDirection direction) { }

    public virtual void SetVehicleLayer(SortingLayerNames layerName, int order) => Put(layerName, order);

    public virtual void SetVisible(bool visible)
    {
        // Switches drawing alone; the object itself stays active.
        if (meshRenderer != null) meshRenderer.Enabled = visible;
    }

    public void SetRoleToken(int cardId, string charModelId) { }
}
