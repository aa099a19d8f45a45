/*
 * Asks in a single question whose dice shall show which number. OnStart doesn't wait for it:
 * ConfirmTarget resumes when the answer comes, fills target and otherParam1, and leads the cast on
 * or back.
 */
using System.Numerics;
using Engine;

namespace ZarnGame.Battle;

/// <summary>Whose dice shall show what?</summary>
public class BattleBState_Spec_RemoteDiceNew : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        StartBlackBack();
        ConfirmTarget().Forget();
    }

    public override void OnClick_Nothing() => OnClick_Skill_PrevStep();

    private async Task ConfirmTarget()
    {
        // The input is taken before the wait, because CardInput reads the area's current one,
        // which SetUseCardData can replace meanwhile.
        var (command, input) = (UICardDiceCommand.Create(), CardInput);
        command.CardName = Card.cardBaseExcel!.cardName;
        command.SelfPlayerIndex = input.casterIndex;
        command.AvaliblePlayers.AddRange(Battle.runtimeModel.alivePlayers.Where(player => ErrorOf(player) is BattlePlayerSelectOption.ErrorCode.None));
        if (Card is StepCardBase card) command.UseableNumbers = card.GetAllChooseAbleSteps();

        // Unlike a refusal, null must not lead back, since the player has already moved on to
        // something else.
        if (await Ask(command) is not { } isWanted) return;
        // The refusal is tested first, so PlayerIndex is read only after a yes.
        if (!isWanted || Battle.runtimeModel.getPlayer(command.PlayerIndex!.Value) is not { } target)
        {
            OnClick_Skill_PrevStep();
            return;
        }
        input.targetSlot = target.Place;
        input.targetPlayerIndex = target.playerIndex;
        input.otherParam1 = command.Number!.Value;
        OnClick_Skill_NextStep();
    }
}
