/*
 * Turns events of the player into animator triggers named after PlayerState values. Most setters
 * go through React, which clears waiting reactions before it sets the new trigger, while Attack
 * and the two releases use SetTrigger alone and leave waiting triggers as they are. Attack also
 * stores two callbacks, which OnAttackTrigger and OnAttackFinish call later. Without an animator
 * no trigger is set.
 */
namespace ZarnGame;

// What the figure does when something happens to its player.
public partial class BattleCharacter
{
    /// <summary>Those of them that hold until they are taken back are no reactions.</summary>
    private static readonly string[] Reactions = [.. Enum.GetValues<PlayerState>()
        .Where(static state => state is not (PlayerState.Idle or PlayerState.Freeze or PlayerState.Sleepwalk
            or PlayerState.DisFreeze or PlayerState.DisSleepwalk or PlayerState.MAX))
        .Select(static state => $"{state}")];

    public Action<BattleCharacter>? onAttackTriggerDelegate;
    public Action<BattleCharacter>? onAttackFinishDelegate;

    /// <summary>
    /// Clears the names in Reactions only, so a waiting Freeze or Sleepwalk trigger survives.
    /// AtkGen isn't among the exceptions and is cleared too.
    /// </summary>
    public void ResetAllAnimTrigger()
    {
        if (animator == null) return;
        foreach (var reaction in Reactions) animator.ResetTrigger(reaction);
    }

    public void SetAnimHappy() => React(PlayerState.Happy);

    public void SetAnimSad() => React(PlayerState.Sad);

    public void SetAnimHurt() => React(PlayerState.Hurt);

    public void SetAnimFreeze() => React(PlayerState.Freeze);

    public void SetAnimNormalWalk() => React(PlayerState.Idle);

    /// <summary>
    /// The freeze effect is switched off even when there is no animator to receive the trigger.
    /// </summary>
    public void SetAnimDisFreeze()
    {
        DisplayerHandler.Instance.SetSpecialEffect(this, ESpecialEffect.Freeze, false);
        SetTrigger(PlayerState.DisFreeze);
    }

    public void SetAnimDisSleepWalk() => SetTrigger(PlayerState.DisSleepwalk);

    public void SetAnimTriggerEvent(CharacterEvent trigger) => SetAnimTriggerEvent($"{trigger}");

    /// <summary>What this character does at an event of that name, if anything.</summary>
    public void SetAnimTriggerEvent(string trigger)
    {
        // The reactions are looked up by the id of the player's character card; a role without
        // any, or an event name that isn't listed, changes nothing.
        if (AudioResource.RoleAudioParam((RoleId)playerBaseData.characterCard.cardId) is not { } reactions) return;
        if (reactions.Find(trigger) is { } reaction) React(reaction.State);
    }

    /// <summary>Either callback may be left out; they are forgotten when the attack ends.</summary>
    public void Attack(Action<BattleCharacter>? onAttackFinishDelegate, Action<BattleCharacter>? onAttackTriggerDelegate)
    {
        // A second call before the attack has ended replaces both callbacks of the first.
        this.onAttackFinishDelegate = onAttackFinishDelegate;
        this.onAttackTriggerDelegate = onAttackTriggerDelegate;
        SetTrigger(PlayerState.AtkGen);
    }

    public void OnAttackTrigger() => onAttackTriggerDelegate?.Invoke(this);

    public void OnAttackFinish()
    {
        // The callbacks are cleared before the finishing one runs, so that it may start another
        // attack without having its new callbacks wiped.
        var finished = onAttackFinishDelegate;
        (onAttackTriggerDelegate, onAttackFinishDelegate) = (null, null);
        finished?.Invoke(this);
    }

    /// <summary>
    /// For SetAnimHurt, a waiting Happy or Sad is cleared first and then Hurt is set, so the older
    /// reaction can't play after the newer one.
    /// </summary>
    private void React(PlayerState state)
    {
        ResetAllAnimTrigger();
        SetTrigger(state);
    }

    private void SetTrigger(PlayerState state)
    {
        if (animator != null) animator.SetTrigger($"{state}");
    }
}
