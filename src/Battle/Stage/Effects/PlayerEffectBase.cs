using System.Numerics;

namespace ZarnGame.Battle;

/// <summary>An effect that stays with a token, at a place beside its anchor.</summary>
public class PlayerEffectBase : ObjectEffectWithTrigger
{
    public Vector3 position;

    protected override void OnStarted()
    {
        base.OnStarted();
        Transform.LocalPosition = position;
    }
}
