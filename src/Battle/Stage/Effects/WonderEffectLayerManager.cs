/*
 * Moves the renderers to another layer on a refresh while each keeps its current order.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>For views of wonders, whose parts keep their own order.</summary>
public class WonderEffectLayerManager : ObjectEffectLayerManager
{
    public override void RefreshLayer(SortingLayerNames layerName, int sortingOrder)
    {
        foreach (var renderer in All) Put(renderer, layerName, renderer.Order);
    }

    protected override void OnCreated()
    {
        // An empty array counts as unassigned here and is filled from the children; the base does
        // so only for null.
        if (all_subParticle is not { Length: > 0 }) all_subParticle = Collect<ParticleSystem>();
        if (all_mesh is not { Length: > 0 }) all_mesh = Collect<MeshRenderer>();
        if (all_sprite is not { Length: > 0 }) all_sprite = Collect<SpriteRenderer>();
    }
}
