namespace ZarnGame;

public class SellCardDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int sellCardIndex = -1;
    public bool isFromSlotDeck;
    public AbstractZarnCardBase? storedCard;

    public SellCardDA(int playerIndex, int sellCardIndex, bool isFromSlotDeck)
    {
        this.playerIndex = playerIndex;
        this.sellCardIndex = sellCardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, card control Index = {sellCardIndex}]";
}
