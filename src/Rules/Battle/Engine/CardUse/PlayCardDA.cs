namespace ZarnGame;

/// <summary>Takes the card from its pile and pays for it.</summary>
public class PlayCardDA : DisplayActionBase
{
    public UsingCardInput input;
    public int playerIndex;
    public AbstractZarnCardBase playCard;
    public int storedManaCost;

    public PlayCardDA(UsingCardInput input, AbstractZarnCardBase playCard)
    {
        this.input = input;
        this.playCard = playCard;
        playerIndex = input.casterIndex;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, card = {playCard}]";

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            casterIndex = playerIndex, showCaster = true, use_card = playCard, slot_x = input.targetSlot.x,
            slot_y = input.targetSlot.y, DAname = GetType().Name,
        },
    ];
}
