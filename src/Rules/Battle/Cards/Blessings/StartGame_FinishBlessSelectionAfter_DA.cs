/*
 * Ends the blessing choice by moving the battle to ReStartAgain, after the blessings' actions.
 */
namespace ZarnGame;

public class StartGame_FinishBlessSelectionAfter_DA : DisplayActionBase
{
    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        model.modelState = EBattleModelState.ReStartAgain;
    }
}
