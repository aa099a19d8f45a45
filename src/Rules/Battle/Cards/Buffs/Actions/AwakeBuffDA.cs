namespace ZarnGame;

/// <summary>Tells the display that an awake secret cancelled an effect.</summary>
public class AwakeBuffDA : DisplayActionBase
{
    public int playerIndex = -1;

    public AwakeBuffDA(int playerIndex) => this.playerIndex = playerIndex;

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, playerIndex);
    }
}
