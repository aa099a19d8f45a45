/*
 * Swaps a building's body for its fire effect while it fires, and brings the body back before
 * telling the caller that firing is over.
 */
using Engine;

namespace ZarnGame.Unseen;

/// <summary>A building that turns into what it fires.</summary>
public class WonderSpriteHideSelfOnFire : WonderSpriteBehavior
{
    [Part] public ObjectEffectWithTrigger fireEffect = null!;

    public override void Init()
    {
        base.Init();
        fireEffect.Object.Active = false;
        ShowBodyWhenBuilt();
    }

    public override void FireWonder(Action? finishCallback)
    {
        // Set before the effect is activated, so that even an effect that finishes at once
        // restores the body.
        fireEffect.OnFinishDelegate = () =>
        {
            fireEffect.Object.Active = false;
            Show();
            finishCallback?.Invoke();
        };
        fireEffect.Object.Active = true;
        Hide();
    }
}
