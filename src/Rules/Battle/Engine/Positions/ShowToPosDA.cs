namespace ZarnGame;

/// <summary>A vanished player appears; see <see cref="DisapearDA"/>.</summary>
public class ShowToPosDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int nowX = -1;
    public int nowY = -1;
    public int x;
    public int y;
    public EDirection eDirection = EDirection.Middle;
    public bool isSkill;
    public bool shouldShowDest;
    public string specialEffName = "";
    public bool IsPlayed;
    public MapSlotCoordinate storedPos;
    public EDirection storedDirection;

    public ShowToPosDA(
        int playerIndex, int x, int y, EDirection eDirection, bool isSkill, bool shouldShowDest, string specialEffName)
    {
        this.playerIndex = playerIndex;
        this.x = x;
        this.y = y;
        this.eDirection = eDirection;
        this.isSkill = isSkill;
        this.shouldShowDest = shouldShowDest;
        this.specialEffName = specialEffName;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        var target = this.FindSlot(model, x, y);
        (storedPos, storedDirection) = (player.Place, player.currentDirection);
        player.StandOn(target, eDirection);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        (player.currentSlot, player.currentDirection) = (model.mapData.getSlot(storedPos), storedDirection);
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, to ({x},{y})]";

    public override List<BattleHistory> GetDAHistorys() => isSkill ? [] :
    [
        new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name,
        },
    ];
}
