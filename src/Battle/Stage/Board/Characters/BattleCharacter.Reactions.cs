using Engine;

namespace ZarnGame.Battle;

// What the figure does when something happens to its player.
public partial class BattleCharacter
{
    /// <summary>The one-shot animation states; those that hold until reset are excluded.</summary>
    private static readonly string[] Reactions = [.. Enum.GetValues<PlayerState>()
        .Where(static state => state is not (PlayerState.Idle or PlayerState.Freeze or PlayerState.Sleepwalk
            or PlayerState.DisFreeze or PlayerState.DisSleepwalk or PlayerState.MAX))
        .Select(static state => $"{state}")];

    public Action<BattleCharacter>? onAttackTriggerDelegate;
    public Action<BattleCharacter>? onAttackFinishDelegate;

    /// <summary>The figure's own material while it is shown through ice.</summary>
    [NotCopied] private Material? thawedLook;
    [NotCopied] private bool isIcy;

    /// <summary>What the figure does whatever happens to it; <c>null</c> if it is free.</summary>
    private PlayerState? HeldPose => isIcy ? PlayerState.Freeze : HasBuff(static buff => buff.BuffType == EBuffType.SleepWalk) ? PlayerState.Sleepwalk : null;

    public bool HasBuff(Func<AbilityBuffBase, bool> isMeant) => mPlayerBaseData is { } player && player.buffCarrier.buffDictionary.Values.Any(isMeant);

    /// <summary>An icy figure is tinted blue and keeps its frozen pose whatever happens to it.</summary>
    public void SetIcy(bool isIcy)
    {
        if (isIcy == this.isIcy) return;
        this.isIcy = isIcy;
        if (rigMeshRenderer == null) return;
        if (isIcy) thawedLook = rigMeshRenderer.Material;
        rigMeshRenderer.Material = isIcy ? new Material(FrozenLook.Shared) : thawedLook;
    }

    /// <summary>The figure falls on its back and stays there.</summary>
    public void SetAnimFall()
    {
        ResetAllAnimTrigger();
        if (animator != null) animator.SetTrigger("Fall");
    }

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

    public void SetAnimDisFreeze()
    {
        DisplayerHandler.Instance.SetSpecialEffect(this, ESpecialEffect.Freeze, false);
        SetTrigger(HeldPose ?? PlayerState.DisFreeze);
    }

    public void SetAnimDisSleepWalk() => SetTrigger(HeldPose ?? PlayerState.DisSleepwalk);

    /// <summary>A figure that was hidden begins anew, and would look awake or thawed.</summary>
    public void TakeHeldPose()
    {
        if (HeldPose is { } pose) SetTrigger(pose);
    }

    public void SetAnimTriggerEvent(CharacterEvent trigger) => SetAnimTriggerEvent($"{trigger}");

    /// <summary>What this character does at an event of that name, if anything.</summary>
    public void SetAnimTriggerEvent(string trigger)
    {
        if (AudioResource.RoleAudioParam(AudioResource.RoleOf(playerBaseData.characterCard.cardId)) is not { } reactions) return;
        if (reactions.Find(trigger) is { } reaction) React(reaction.State);
    }

    /// <summary>Either callback may be left out; they are forgotten when the attack ends.</summary>
    public void Attack(Action<BattleCharacter>? onAttackFinishDelegate, Action<BattleCharacter>? onAttackTriggerDelegate)
    {
        this.onAttackFinishDelegate = onAttackFinishDelegate;
        this.onAttackTriggerDelegate = onAttackTriggerDelegate;
        SetTrigger(PlayerState.AtkGen);
    }

    public void OnAttackTrigger() => onAttackTriggerDelegate?.Invoke(this);

    public void OnAttackFinish()
    {
        var finished = onAttackFinishDelegate;
        onAttackTriggerDelegate = null;
        onAttackFinishDelegate = null;
        finished?.Invoke(this);
    }

    private void React(PlayerState state)
    {
        ResetAllAnimTrigger();
        SetTrigger(HeldPose ?? state);
    }

    /// <summary>A figure that is hidden, as during its own leap, doesn't react.</summary>
    private void SetTrigger(PlayerState state)
    {
        if (animator != null && animator.Object.ActiveInHierarchy) animator.SetTrigger($"{state}");
    }
}
