/*
 * Plays card, skill and panel animations and passes the caller's onFinish to whatever ends them.
 * Where nothing is to be played, because no executor is set, the move is another player's or the
 * animator can't run, onFinish is invoked at once so that the battle goes on. The two fades keep
 * their callback in a field until OnAnimShown or OnAnimHidden takes it out.
 */
using Engine;

namespace ZarnGame.Battle;

// Moments that the battle waits for. Each calls back exactly once.
public partial class BattleInputPanel1
{
    [NotCopied] private Action? ShowCallBackFinish;
    [NotCopied] private Action? HideCallBackFinish;
    [NotCopied] private bool isPanelHide;

    /// <summary>Fades everything around the board in and out; the panel's own animator is for showing the screen.</summary>
    private Animator? Fader => animCallBack.GetComponent<Animator>();

    public void UseCardAnimtion(PlayCardDA play, Action? onFinish)
    {
        // The own card is animated whatever the settings say; another player's only if
        // showEnemyUseCardAnim is on.
        if (inputExecutor is not { } executor) onFinish?.Invoke();
        else if (play.playerIndex == executor.ownPlayer.playerIndex) handPanelV3.UseCardAnimtion(play, onFinish);
        else if (ClientDataController.Instance.clientLocalData.showEnemyUseCardAnim) handPanelV3.EnemyUseCardAnimtion(play, onFinish);
        else onFinish?.Invoke();
    }

    public void GainCardAnimation(GainOneCardDA gain, BattleCharacter character, ECardGetType way, Action? onFinish)
    {
        if (inputExecutor is not { } executor || gain.playerIndex != executor.ownPlayer.playerIndex)
        {
            onFinish?.Invoke();
            return;
        }
        handPanelV3.GainCard(gain, character, way, () =>
        {
            RefreshHand();
            onFinish?.Invoke();
        });
    }

    /// <summary>The skill is ready: its button gives way to its card.</summary>
    public void SkillCardAnimation(SkillCooldownDA cooldown, Action? onFinish)
    {
        // A button that is not active in the hierarchy can't show the change, so the battle is
        // released at once.
        if (inputExecutor is not { } executor || cooldown.playerIndex != executor.ownPlayer.playerIndex || !bottomArea.activeSkill.Object.ActiveInHierarchy)
        {
            onFinish?.Invoke();
            return;
        }
        // Set before ShowSkillCooldown, so the callback is in place if that call already makes the
        // skill usable.
        bottomArea.activeSkill.Del_OnSkillUsable = () =>
        {
            RefreshHand();
            onFinish?.Invoke();
            var card = handPanelV3.activeSkillCard;
            card.SetRaycastTarget(true);
            // The other cards have pulsed already, when the turn began.
            card.WaitUsableSetted(default).Forget();
        };
        ShowSkillCooldown();
    }

    public void Anim_ShowPanel(Action? onFinish)
    {
        ShowCallBackFinish = onFinish;
        // With no active animator, a panel already in "Shown" or a refused trigger, no fade
        // starts, so the end step is run directly.
        if (Fader is not { IsActiveAndEnabled: true } animator || animator.IsInState("Shown") || !animator.SetTrigger("Show")) OnAnimShown();
    }

    public void Anim_HidePanel(Action? onFinish)
    {
        HideCallBackFinish = onFinish;
        // Set when hiding begins but cleared only when showing ends, so it stays true during both
        // fades.
        isPanelHide = true;
        if (Fader is not { IsActiveAndEnabled: true } animator || !animator.SetTrigger("Hide")) OnAnimHidden();
    }

    private void OnAnimShown()
    {
        isPanelHide = false;
        // The field is emptied before the call, so a callback that starts another fade doesn't
        // have its new callback wiped, and a second end event finds null.
        var call = ShowCallBackFinish;
        ShowCallBackFinish = null;
        call?.Invoke();
    }

    private void OnAnimHidden()
    {
        var call = HideCallBackFinish;
        HideCallBackFinish = null;
        call?.Invoke();
    }
}
