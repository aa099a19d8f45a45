/*
 * Turns an effect around when the running battle is in mirror mode, and leaves it as it stands
 * when there is no battle.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>Is mirrored with the board.</summary>
public class FlippingByMirrorItemController : ItemControllerBase
{
    public List<ParticleSystem> particleFlipRendererList = [];

    public override void InitController()
    {
        if (ClientBattleControllerBase.Instance is { } battle) FlipAll(battle.IS_MIRROR_MODE);
    }

    public void FlipAll(bool isFlip)
    {
        FlipTransform(Transform, isFlip);
        foreach (var particles in particleFlipRendererList) FlipRenderer(particles, isFlip);
    }

    public static void FlipTransform(Transform transform, bool isFlip)
    {
        // Negates the present value instead of setting a side: an X of 2 becomes -2, and a second
        // call with true makes it 2 again. False changes nothing.
        if (isFlip) transform.LocalScale = transform.LocalScale with { X = -transform.LocalScale.X };
    }

    public static void FlipRenderer(Renderer renderer, bool isFlip)
    {
        if (isFlip) renderer.FlipX = !renderer.FlipX;
    }
}
