using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Looks from the current player towards the target.</summary>
public class FlippingEffectItemController : ItemControllerBase
{
    public List<ParticleSystem> particleFlipRendererList = [];

    public override void InitController()
    {
        if (CurrentSlot is not { } slot) return;

        // Positions instead of cells: a mirrored board swaps left and right.
        var way = BattleDisplayUtilities.GetPositionOnBoard(targetPos) - BattleDisplayUtilities.getPositionByGridSlot(slot.x, slot.y);
        SetRightOrLeft(way.X <= 0 && way.Z <= 0);
    }

    public void SetRightOrLeft(bool isRight)
    {
        Transform.LocalScale = new Vector3(isRight ? 1 : -1, 1, 1);
        foreach (var particles in particleFlipRendererList) particles.FlipX = !isRight;
    }
}
