/*
 * Carries the drawing changes for a player who was hit: whether the layer changes, the extra
 * sorting order and whether the material changes too. It has no rule effect of its own.
 */
namespace ZarnGame;

public class GloveSlot_HittedPlayerLayerChangeDA : DisplayActionBase
{
    public int PlayerIndex;
    public bool IsChangingLayer;
    public int additionalSortingOrder;
    public bool NotCurrentPlayerButNeedToChangeMaterial;

    public GloveSlot_HittedPlayerLayerChangeDA(
        int playerIndex, bool isChangingLayer, bool notCurrentPlayerButNeedToChangeMaterial, int additionalSortingOrder)
    {
        PlayerIndex = playerIndex;
        IsChangingLayer = isChangingLayer;
        NotCurrentPlayerButNeedToChangeMaterial = notCurrentPlayerButNeedToChangeMaterial;
        this.additionalSortingOrder = additionalSortingOrder;
    }
}
