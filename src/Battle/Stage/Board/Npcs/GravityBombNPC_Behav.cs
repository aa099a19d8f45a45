using Engine;

namespace ZarnGame.Battle;

/// <summary>Only its pull has a place in the order of drawing.</summary>
public class GravityBombNPC_Behav : NPCBehaviourBaseByType<GravityBombNPC>
{
    public Renderer? psRenderer;

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        layerName = SortingLayerExtension.LayerOfCell(x, y);
        if (psRenderer != null) psRenderer.SortingLayer = $"{layerName}";
    }
}
