/*
 * Supplies the defaults of a vehicle, which subclasses may override: the direction rules come from
 * StageDirections, and sorting goes through Put.
 */
using Engine;

namespace ZarnGame;

/// <summary>What a player sits in; it stands in his figure's place.</summary>
public class PossessVehicleBase : PossessBehaviorBase
{
    public RigBillboard? rigBillboard;
    public Renderer? meshRenderer;
    public EDirection currentDirection;

    public virtual bool GetIsAnimFaceFront(EDirection direction) => direction.IsSeenFromFront();

    /// <summary>
    /// With the rule above, Down is front and unmirrored, Right front and mirrored, Up behind and
    /// unmirrored, Left behind and mirrored.
    /// </summary>
    public virtual bool GetNeededToFlip(EDirection direction) => direction.IsSeenMirrored();

    public virtual void PlayMovingAnim(EDirection direction) { }

    public virtual void SetVehicleLayer(SortingLayerNames layerName, int order) => Put(layerName, order);

    public virtual void SetVisible(bool visible)
    {
        if (meshRenderer != null) meshRenderer.Enabled = visible;
    }

    public void SetRoleToken(int cardId, string charModelId) { }
}
