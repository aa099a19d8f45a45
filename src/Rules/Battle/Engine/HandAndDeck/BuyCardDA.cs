namespace ZarnGame;

/// <summary>Draws one card; prepared on each model anew, so that each draws its own.</summary>
public class BuyCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    public bool hasCost = true;
    public AbstractZarnCardBase? storedCard;

    public BuyCardDA(int playerIndex, bool hasCost)
    {
        this.playerIndex = playerIndex;
        this.hasCost = hasCost;
    }

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
