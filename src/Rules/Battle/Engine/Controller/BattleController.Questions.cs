namespace ZarnGame;

// Asking players: each question sets the runtime model's state and calls one executor.
public partial class BattleController
{
    public virtual void SetToAcceptActionMode() => throw new NotImplementedException();

    public void SetToAcceptDirectionMode(PlayerBase controllerPlayer, PlayerBase targetPlayer, List<EDirection> directions) =>
        throw new NotImplementedException();

    public void SetToAcceptWonderBuildingMode(SelectBuildWonderDA da) => throw new NotImplementedException();

    public void SetToAcceptDiscardMode(PlayerBase controllerPlayer, PlayerBase targetPlayer, SelectDiscardDA da) =>
        throw new NotImplementedException();

    public void SetToAcceptIngredientBuyingMode(SelectBuyIngredientDA da) => throw new NotImplementedException();

    public void RefreshInputs(EUIType parts)
    {
        foreach (var input in playerInputs.Values) input.RefreshData(parts);
    }
}
