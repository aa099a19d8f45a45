/*
 * Keeps the fire effect inactive until FireWonder activates it, and hides it again before the
 * caller's callback runs.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>A building that stays while something comes out of it.</summary>
public class WonderSpriteUsingParticleToFire : WonderSpriteBehavior
{
    [Part] public ObjectEffectWithTrigger fireEffect = null!;

    public override void Init()
    {
        base.Init();
        fireEffect.Object.Active = false;
        Show(wonderBody, false);
        Show(GO_only_show_at_first, true);
        // If the building has no ObjectEffectWithTrigger, this hooks nothing and the body stays
        // hidden until something calls Show.
        ShowBodyWhenBuilt();
    }

    public override void FireWonder(Action? finishCallback)
    {
        fireEffect.OnFinishDelegate = () =>
        {
            fireEffect.Object.Active = false;
            finishCallback?.Invoke();
        };
        fireEffect.Object.Active = true;
    }
}
