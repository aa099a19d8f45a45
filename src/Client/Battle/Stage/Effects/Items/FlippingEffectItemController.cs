/*
 * Mirrors an effect by comparing its target with the current slot; without a slot the orientation
 * stays as it was.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>Looks from the current player towards the target.</summary>
public class FlippingEffectItemController : ItemControllerBase
{
    public List<ParticleSystem> particleFlipRendererList = [];

    public override void InitController()
    {
        // Both coordinates must not exceed the slot's: from (3, 2), target (1, 2) gives right, (4,
        // 2) left.
        if (CurrentSlot is { } slot) SetRightOrLeft(targetPos.X <= slot.x && targetPos.Y <= slot.y);
    }

    public void SetRightOrLeft(bool isRight)
    {
        Transform.LocalScale = new Vector3(isRight ? 1 : -1, 1, 1);
        foreach (var particles in particleFlipRendererList) particles.FlipX = !isRight;
    }
}
