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
        bar.SetData(DescribeCard(), showPrev: true, showNext: false, showbuttons: false, Vector3.One);
    }

    /// <summary>The player on the slot is meant.</summary>
    public override void OnClick_Slot(MapSlotBehavior slot)
    {
        var aimed = CardInput.Clone();
        aimed.targetSlot = new(slot.x, slot.y);
        if (Refusal(aimed) is { } reason)
        {
            if (reason == "") ShowWantedTarget(slot.Transform.Position);
            else ShowMessageToPlayer(slot.Transform.Position, reason);
            return;
        }
        if (Battle.runtimeModel.alivePlayers.FirstOrDefault(player => MayAimAt(aimed, player)) is { } target) OnPlayerSelectionCallback(target.playerIndex);
        else ShowWantedTarget(slot.Transform.Position);
    }

    public override void OnClick_Wonder(WonderBehavior wonder) => ShowErrorAtScreenPosition(EBattleErrorRuleType.SelectTarget);

    public override void OnClick_Nothing(Vector3 ground) => OnPlayerSelectionCallback(-1);

    /// <param name="index">-1 for nobody.</param>
    public void OnPlayerSelectionCallback(int index)
    {
        if (Battle.runtimeModel.getPlayer(index) is { currentSlot: { } slot })
        {
            CardInput.targetSlot = new(slot.x, slot.y);
            CardInput.targetPlayerIndex = index;
            OnClick_Skill_NextStep();
            return;
        }
        if (IsTutorialNow) return;
        ShowErrorAtScreenPosition(EBattleErrorRuleType.SelectTarget);
        OnClick_Skill_PrevStep();
    }

    private bool MayAimAt(UsingCardInput aimed, PlayerBase player)
    {
        if (player.currentSlot is not { } slot || slot.x != aimed.targetSlot.x || slot.y != aimed.targetSlot.y) return false;
        var atPlayer = aimed.Clone();
        atPlayer.targetPlayerIndex = player.playerIndex;
        return MapTargetCompter.isViableTarget(Battle.runtimeModel, atPlayer, Card.GetTargetType()).IsGeneralSuccsess();
    }
}
