using Engine;

namespace ZarnGame.Battle;

/// <summary>Beside a figure's animator: passes on what its clips and states tell.</summary>
public class CharacterAnimEventReciever : Component
{
    public Action? OnAttackTrigger;
    public Action? OnAttackFinish;
    public Action<float>? OnUpdate;

    public void AttackTrigger() => OnAttackTrigger?.Invoke();

    public void AttackFinish() => OnAttackFinish?.Invoke();

    /// <param name="ratioOfAnim">How much of the movement has passed, 1 being all.</param>
    public void OnUpdateFunction(float ratioOfAnim) => OnUpdate?.Invoke(ratioOfAnim);
}
