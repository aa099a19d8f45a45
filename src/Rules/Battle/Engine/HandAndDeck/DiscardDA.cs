namespace ZarnGame;

public class DiscardDA : DisplayActionBase
{
    public int casterIndex = -1;
    public int targetIndex = -1;
    public int targetCardIndex = -1;
    public AbstractZarnCardBase? sellCard;
    public bool isFromSlotDeck;
    public AbstractZarnCardBase? storedCard;
    public EBattleModelState storedState;

    public DiscardDA(int casterIndex, int targetCardIndex, bool isFromSlotDeck)
    {
        this.casterIndex = casterIndex;
        this.targetCardIndex = targetCardIndex;
        this.isFromSlotDeck = isFromSlotDeck;
    }

    public override bool isInterruptAction => true;

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
