/*
 * Draws a stun gun with the centred count on top of it. The layer, visibility and direction calls
 * each treat the gun sprite and the digits together, so the two stay in step.
 */
using Engine;

namespace ZarnGame.Battle;

public class PossessStunGun : PossessBehaviourWithNumberAtMiddleBase
{
    [Part] public SpriteRenderer StunRenderer = null!;

    public override void SetLayer(int x, int y, int sortingOrder)
    {
        base.SetLayer(x, y, sortingOrder);
        SetSortingLayer(sortingOrder);
    }

    public override void SetSortingLayer(int startLayerOrder)
    {
        StunRenderer.Order = startLayerOrder + 1;
        foreach (var digit in numberSpriteList) digit.Order = startLayerOrder + 2;
    }

    public override void SetRenderActive(bool show)
    {
        numberSet.Object.Active = show;
        StunRenderer.Object.Active = show;
    }

    public override void SetCountNumberDirection(bool isFlip)
    {
        base.SetCountNumberDirection(isFlip);
        // The gun is mirrored by its sprite flag, apart from numberSet, which the base call turns
        // for reading.
        StunRenderer.FlipX = isFlip;
    }
}
