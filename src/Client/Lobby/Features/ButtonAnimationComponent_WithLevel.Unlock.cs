using Engine;

namespace ZarnGame.Client;

/// <summary>How a feature opens: with an animation, once per account.</summary>
public partial class ButtonAnimationComponent_WithLevel
{
    /// <summary>Looks whether the feature's red hint is due.</summary>
    [NotCopied] public Action? UpdateHintDelegate;
    [NotCopied] public Action? AnimFinishCallBack;

    /// <summary>False for a button whose unlock animation is played by a copy on another screen.</summary>
    [field: NotCopied]
    public bool WaitsForUnlock { get; set; } = true;

    private string UnlockFlag => "UnlockAnimPlay_" + SystemConstraintId;

    /// <param name="hasRunAnim">The feature opens now, with its animation.</param>
    public void RefreshLevel(out bool hasRunAnim, bool forceRefresh = false) => InteractableChange(isEnable, GetPressEnable(), out hasRunAnim);

    public void SetAlreadyGrayButtonGray() => InteractableChangeJustForNonInteractable(isEnable, GetPressEnable());

    public void SetUpdateDelegate(Action? action) => UpdateHintDelegate = action;

    public void SetAnimFinishDelegate(Action? action) => AnimFinishCallBack = action;

    public void InvokeUpdateFunction()
    {
        if (isEnable) UpdateHintDelegate?.Invoke();
    }

    public virtual void InteractableChange(bool oldState, bool newState, out bool hasRunAnim)
    {
        hasRunAnim = false;
        if (!newState && redHint != null) redHint.Active = false;
        else UpdateHintDelegate?.Invoke();

        if (newState && !Player.HasFlag(UnlockFlag))
        {
            if (ConnectionController.Instance.IsPlayerLoaded) new SetPlayerFlagRequestAndResponseHandler(UnlockFlag, "true").Send();
            else Player.SetFlag(UnlockFlag, "true");
            if (!oldState && systemExcel is { unlockAnimation: true })
            {
                hasRunAnim = true;
                ShowUnlockAnim();
                return;
            }
        }
        if (newState) UnlockAnimFinishCallBack();
        else ShowLockedAgain();
    }

    public virtual void InteractableChangeJustForNonInteractable(bool oldState, bool newState)
    {
        if (redHint != null) redHint.Active = false;
        if (unlockEffect != null) unlockEffect.Active = false;
        // A button whose unlock animation is still to come looks locked until then.
        var awaitsUnlock = systemExcel is { unlockAnimation: true } && !Player.HasFlag(UnlockFlag) && WaitsForUnlock;
        if (!newState || awaitsUnlock) ShowLockedAgain();
        else SetEnable(true);
    }

    public virtual void ShowUnlockAnim()
    {
        Switch(showObjectsWhenLock, true);
        Switch(showObjectsWhenLockButNotShowWhenLockingAnim, false);
        if (unlockEffect != null) unlockEffect.Active = true;
        // Without an unlock animation, unlock immediately; otherwise it would stay locked for ever.
        if (anim is not { HasDefinition: true } || !anim.HasTrigger("Unlock") || !anim.SetTrigger("Unlock")) UnlockAnimFinishCallBack();
    }

    /// <summary>The unlock animation calls it when the lock breaks.</summary>
    public void UnlockImageHide()
    {
        if (anim is { HasDefinition: true } && anim.HasTrigger("BreakingPop")) anim.SetTrigger("BreakingPop");
        if (lockImage != null) lockImage.Object.Active = false;
    }

    public void UnlockAnimFinishCallBack()
    {
        isEnable = true;
        if (unlockEffect != null) unlockEffect.Active = false;
        AnimFinishCallBack?.Invoke();
        InvokeUpdateFunction();
        var flags = ClientDataController.Instance.clientLocalData.tempFlagTable;
        if (flags.GetValueOrDefault(UnlockFlag) == "true") return;
        flags[UnlockFlag] = "true";
        TutorialRuntimeManager.StaticRecheckTutorial();
    }

    /// <summary>The locked look, whatever was shown before.</summary>
    private void ShowLockedAgain()
    {
        SetEnable(false, forceRefresh: true);
        if (unlockEffect != null) unlockEffect.Active = false;
    }
}
