/*
 * Marks the card's area, settles which player is meant, and then waits for a yes or no. The answer
 * can come from the confirm question or from the board, where a second click on the chosen slot or
 * wonder means yes. It relies on CardInput being filled by the steps before: targetSlot, or
 * otherParam1 for a wonder.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>The board shows what the card will hit, and the player confirms it.</summary>
public class BattleBState_CardArea : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        Panel.KestrandeSlot_Area(Card, CardInput);
        // Without a target there is nothing to confirm, so the step is left before the board
        // darkens and the question opens.
        if (!ChooseTargetPlayer())
        {
            OnClick_Skill_PrevStep();
            return;
        }
        StartBlackBack();
        Confirm().Forget();
    }

    /// <summary>The chosen slot again confirms.</summary>
    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        if (Accepts(slot)) OnClick_Skill_NextStep();
        else GoBackPrev_WithTutorialCheck();
    }

    public override void OnClick_Wonder(WonderBehavior view)
    {
        if (AimsAtWonders && view.wonder?.index == CardInput.otherParam1) OnClick_Skill_NextStep();
        else GoBackPrev_WithTutorialCheck();
    }

    public override void OnClick_Nothing() => OnClick_Skill_PrevStep();

    protected override bool Accepts(MapSlotBehavior slot) => !AimsAtWonders && CardInput.targetSlot == new MapSlotCoordinate(slot.x, slot.y);

    private void GoBackPrev_WithTutorialCheck()
    {
        ShowMessageToPlayer(GameOPResultCode.Battle_PleasePressOK.getDisplayString());
        // The message is shown in either case; only with IsClickForCard does the click also lead
        // back.
        if (bottomArea.IsClickForCard) GoBackUnlessLesson();
    }

    private async Task Confirm()
    {
        var command = UICardConfirmCommand.Create();
        command.CardName = Card.cardBaseExcel!.cardName;
        command.IsNeedAlert = Doubt == Pointless;
        if (command.IsNeedAlert) NoteQuestion(Pointless);
        // No answer (null) moves the cast neither way.
        if (await Ask(command) is not { } isWanted) return;
        if (isWanted) OnClick_Skill_NextStep();
        else OnClick_Skill_PrevStep();
    }

    /// <returns>False if the card needs a target player and there is none.</returns>
    private bool ChooseTargetPlayer()
    {
        var kind = Card.GetTargetType();
        // Relies on the order of the enum: the kinds that need a player lie from AnyPlayer to
        // Self.
        if (kind is < EBattleTargetType.AnyPlayer or > EBattleTargetType.Self) return true;
        // With players 2 and 3 here, a targetPlayerIndex of 3 is kept, while 5 becomes 2.
        var targets = TargetsOnSlot(kind).ToList();
        if (targets.Count == 0) return false;
        // One that was chosen before stays chosen.
        if (targets.All(player => player.playerIndex != CardInput.targetPlayerIndex)) CardInput.targetPlayerIndex = targets[0].playerIndex;
        return true;
    }
}
