namespace ZarnGame.Client;

/// <summary>A computer player of an online battle for whom this client thinks.</summary>
public class ConnectAIBattleInput : AIBattleInputBase
{
    public override void SetData(PlayerBase ownPlayer, BattleController controller)
    {
        base.SetData(ownPlayer, controller);
        handler = new ClientAIInputHandler(this);
    }
}
