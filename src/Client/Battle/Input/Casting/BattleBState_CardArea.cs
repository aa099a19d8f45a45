/*
 * Runs the confirming step of a cast. OnStart marks the card's area, settles a target player, dims
 * the ground and opens the control bar; after that a tap or a bar button either confirms or goes
 * back, and both end in the same two step handlers. The choice is read from CardInput, which must
 * already hold the slot or wonder when this step begins.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

/// <summary>The board shows what the card will hit, and the player confirms it.</summary>
public class BattleBState_CardArea : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        Panel.KestrandeSlot_Area(Card, CardInput);
        if (!ChooseTargetPlayer())
        {
            OnClick_Skill_PrevStep();
            return;
        }
        StartBlackBack();
        if (OverlapUIManager.Instance.PopupDirectly<BattleCardControlArea>(showWithTransparentPanel: true) is not { } bar) return;
        (bar.delegate_next, bar.delegate_prev) = (OnClick_Skill_NextStep, OnClick_Skill_PrevStep);
        bar.SetData(DescribeCard(), showPrev: true, showNext: true, showbuttons: false, Vector3.One);
    }

    /// <summary>The chosen slot again confirms.</summary>
    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        // For a card aimed at wonders no slot tap confirms, not even one on the chosen slot.
        if (Card.GetDistance().rule != EDistanceRule.Wonders && CardInput.targetSlot == new MapSlotCoordinate(slot.x, slot.y)) OnClick_Skill_NextStep();
        else GoBackPrev_WithTutorialCheck();
    }

    public override void OnClick_Wonder(WonderBehavior view)
    {
        if (Card.GetDistance().rule == EDistanceRule.Wonders && view.wonder?.index == CardInput.otherParam1) OnClick_Skill_NextStep();
        else GoBackPrev_WithTutorialCheck();
    }

    public override void OnClick_Nothing(Vector3 ground) => OnClick_Skill_PrevStep();

    private void GoBackPrev_WithTutorialCheck()
    {
        ShowErrorAtScreenPosition(EBattleErrorRuleType.AreaRule);
        GoBackUnlessLesson();
    }

    /// <summary>Dims the ground, so that slots and players stand out.</summary>
    private static void StartBlackBack()
    {
        const int UnderSlots = -100;
        // Without a veil the step goes on undimmed.
        if (DisplayerHandler.Instance.CreateWalkingAnimationByNameAndIndex(GameDefinitions.Instance.UltBlack, null, null, 0) is not { } veil) return;
        veil.SetLayerRecursively_Morvia((int)LayerIndex.BattleMapSlot);
        foreach (var renderer in veil.GetComponentsInChildren<Renderer>()) renderer.Order = UnderSlots;
    }

    /// <returns>Whether there is somebody to hit, if the card needs somebody.</returns>
    private bool ChooseTargetPlayer()
    {
        var kind = Card.GetTargetType();
        // The comparison relies on the declared order of the enum: kinds before AnyPlayer or after
        // Self need no player, and a kind added between them would demand one.
        if (kind is < EBattleTargetType.AnyPlayer or > EBattleTargetType.Self) return true;
        var targets = TargetsOnSlot(kind).ToList();
        // OnStart then goes back before the veil and the bar are opened.
        if (targets.Count == 0) return false;
        // One that was chosen before stays chosen.
        if (targets.All(player => player.playerIndex != CardInput.targetPlayerIndex)) CardInput.targetPlayerIndex = targets[0].playerIndex;
        return true;
    }
}
