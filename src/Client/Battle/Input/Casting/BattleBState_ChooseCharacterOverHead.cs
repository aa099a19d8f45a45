/*
 * Lets the player pick a target by tapping a slot or through OnPlayerSelectionCallback. Both ways
 * end in Aim, which writes the target's slot and index together into CardInput before the next
 * step begins. Candidates are tried on clones of CardInput first.
 */
using System.Numerics;

namespace ZarnGame;

/// <summary>The player chooses whom the card shall hit, wherever they stand.</summary>
public class BattleBState_ChooseCharacterOverHead : BattleBState_SkillBase
{
    protected override bool cardGeneralSelect => true;

    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        Panel.KestrandeSlot_Distance(Card, CardInput);
        if (OverlapUIManager.Instance.PopupDirectly<BattleCardControlArea>(showWithTransparentPanel: true) is not { } bar) return;
        (bar.delegate_next, bar.delegate_prev) = (OnClick_Skill_NextStep, OnClick_Skill_PrevStep);
        // The only one who can be meant needn't be looked for.
        var isClear = Battle.runtimeModel.alivePlayers.Where(MayAimAt).Take(2).ToList() is [var only] && Aim(only.playerIndex);
        // Next is offered only when exactly one living player can be meant, because Aim has then
        // already filled CardInput. With two candidates the list holds two, the pattern fails and
        // the button stays hidden.
        bar.SetData(DescribeCard(), showPrev: true, showNext: isClear, showbuttons: false, Vector3.One);
    }

    /// <summary>The player on the slot is meant.</summary>
    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        // Only the slot is changed on this clone, so a refused tap leaves CardInput as it was.
        var aimed = CardInput.Clone();
        aimed.targetSlot = new(slot.x, slot.y);
        if (Refusal(aimed) is { } reason)
        {
            if (reason == "") ShowWantedTarget(slot.Transform.Position);
            else ShowMessageToPlayer(slot.Transform.Position, reason);
            return;
        }
        var here = Battle.runtimeModel.alivePlayers.Where(player => player.currentSlot is { } own && own.x == slot.x && own.y == slot.y);
        // When several players share the slot, the first one in alivePlayers who may be aimed at
        // is taken.
        if (here.FirstOrDefault(MayAimAt) is { } target) OnPlayerSelectionCallback(target.playerIndex);
        else ShowWantedTarget(slot.Transform.Position);
    }

    public override void OnClick_Wonder(WonderBehavior wonder) => ShowErrorAtScreenPosition(EBattleErrorRuleType.SelectTarget);

    public override void OnClick_Nothing(Vector3 ground) => OnPlayerSelectionCallback(-1);

    /// <param name="index">-1 for nobody.</param>
    public void OnPlayerSelectionCallback(int index)
    {
        if (Aim(index))
        {
            OnClick_Skill_NextStep();
            return;
        }
        // In a lesson a miss shows no error and the step stays open.
        if (IsTutorialNow) return;
        ShowErrorAtScreenPosition(EBattleErrorRuleType.SelectTarget);
        OnClick_Skill_PrevStep();
    }

    /// <returns>Whether there is such a player.</returns>
    private bool Aim(int index)
    {
        // A player without a slot counts as missing, and nothing has been written to CardInput by
        // then.
        if (Battle.runtimeModel.getPlayer(index) is not { currentSlot: { } slot }) return false;
        CardInput.targetSlot = new(slot.x, slot.y);
        CardInput.targetPlayerIndex = index;
        return true;
    }

    private bool MayAimAt(PlayerBase player)
    {
        if (player.currentSlot is not { } slot) return false;
        var aimed = CardInput.Clone();
        (aimed.targetPlayerIndex, aimed.targetSlot) = (player.playerIndex, new(slot.x, slot.y));
        // Both must agree: the card's own check of the input, then the check that this player fits
        // the card's target type.
        return Card.checkUsingForKestrade(Battle, aimed).IsGeneralSuccsess()
            && MapTargetCompter.isViableTarget(Battle.runtimeModel, aimed, Card.GetTargetType()).IsGeneralSuccsess();
    }
}
