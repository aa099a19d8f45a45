/*
 * Starts the strike with an animator trigger and leaves the rest to the clip, which calls back for
 * the sound and the end.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Plays a missile strike, whose clip calls <see cref="Boom"/> and <see cref="FinishAttack"/>.</summary>
[NeedsRect]
public class Tutorial_MissileAttackArena : Tutorial_SubFunctionBase
{
    [Part] public Animator animator = null!;

    public override void RunFunctions(string param1, string param2, string param3, List<TutorialActionData> triggerActions)
    {
        base.RunFunctions(param1, param2, param3, triggerActions);
        StartMissileAttack();
    }

    public void StartMissileAttack() => animator.SetTrigger("StartAttack");

    public void Boom() => AudioManager.Instance.PlaySound(TriggerEvent.BigBoom);

    /// <summary>
    /// Finish isn't called, so what follows the strike depends on the trigger actions.
    /// </summary>
    public void FinishAttack() => TriggerActions();
}
