namespace ZarnGame;

/// <summary>From here on the battle takes only blessing choices.</summary>
public class StartGame_BlessSelection_DA : DisplayActionBase
{
    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        model.currentPlayerIndex = -1;
        model.SetRemainTime?.Invoke(GameDefinitions.Instance.ServerForceMoveTime_SelectBuffState, false);
        model.modelState = EBattleModelState.ChooseBless;
    }
}
