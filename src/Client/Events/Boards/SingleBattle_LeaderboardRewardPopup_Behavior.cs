using Engine;

namespace ZarnGame.Client;

/// <summary>On a state of a <see cref="RankRewardPopup"/>'s celebration: its buttons work from that state on.</summary>
public class SingleBattle_LeaderboardRewardPopup_Behavior : StateHook
{
    protected override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        if (animator.GetComponentInParent<RankRewardPopup>() is { } popup) popup.EnableButtons(true);
    }
}
