/*
 * Asks in a popup what a wonder shall turn into. The input's otherParam1 already names the wonder,
 * and the answer goes to otherParam2 before the cast moves on.
 */
namespace ZarnGame.Battle;

/// <summary>What shall the chosen wonder become?</summary>
public class BattleBState_Spec_Reconstruction : BattleBState_SkillBase
{
    public override void OnStart()
    {
        base.OnStart();
        bottomArea.ControllAllVisible(false);
        // Without a wonder there are no types to offer, so the step is left before the popup
        // opens.
        if (Battle.runtimeModel.mapData.GetWonderObject(CardInput.otherParam1) is not { } wonder)
        {
            OnClick_Skill_PrevStep();
            return;
        }
        OverlapUIManager.Instance.GetPanel<BattleWonder_ReconstructPanel>(EUIPanelType.Popup).SetData(
            wonder.index, ReconstructionCard.NewTypesFor(wonder, Battle.dataModel), OnWonderSelectionCallback,
            () => Close(OnClick_Skill_PrevStep), DescribeCard(), GetTwoStepMode());
        OverlapUIManager.Instance.PopupDirectly<BattleWonder_ReconstructPanel>(battleUseBlackPanel: true);
    }

    private void OnWonderSelectionCallback(int wonderIndex, EWonderType type)
    {
        // Empty counts as giving up, just like the panel's cancel callback.
        if (type == EWonderType.Empty) Close(OnClick_Skill_PrevStep);
        else
        {
            // The input is written after the popup has closed, and an answer that comes when the
            // step was already left changes nothing.
            Close(() =>
            {
                CardInput.otherParam2 = (int)type;
                OnClick_Skill_NextStep();
            });
        }
    }

    private void Close(Action then) => CloseThen<BattleWonder_ReconstructPanel>(then);
}
