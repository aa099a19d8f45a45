namespace ZarnGame;

public class SlideToPosDA : DisplayActionBase
{
    public int playerIndex;
    public MapSlotCoordinate nowSlot;
    public MapSlotCoordinate targetSlot;
    public EDirection finalDirection;
    public EDirection slideDirection;
    public MapSlotCoordinate storedSlot;
    public EDirection storedDirection;

    public SlideToPosDA(
        int playerIndex, MapSlotCoordinate nowSlot, MapSlotCoordinate targetSlot, EDirection finalDirection,
        EDirection slideDirection)
    {
        this.playerIndex = playerIndex;
        this.nowSlot = nowSlot;
        this.targetSlot = targetSlot;
        this.finalDirection = finalDirection;
        this.slideDirection = slideDirection;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public static SlideToPosDA GetSlideToPosDA(BattleModel model, PlayerBase player, EDirection slideDirection, int steps) =>
        throw new NotImplementedException();

    public static SlideToPosDA GetPushEnemyPlayerDA(
        BattleModel model, PlayerBase caster, PlayerBase player, int pushStepNum, int distance) => throw new NotImplementedException();

    public static SlideToPosDA? GetPullEnemyPlayerDA(
        BattleModel model, PlayerBase caster, PlayerBase player, int pullStepNum, int distance) => throw new NotImplementedException();
}
