namespace ZarnGame;

/// <summary>A vanished player appears; see <see cref="DisapearDA"/>.</summary>
public class ShowToPosDA : PlacePlayerDA
{
    public int nowX = -1;
    public int nowY = -1;
    public int x;
    public int y;
    public EDirection eDirection = EDirection.Middle;
    public bool isSkill;
    public bool shouldShowDest;
    public string specialEffName = "";
    public bool IsPlayed;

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

    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (new(x, y), eDirection);

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, to ({x},{y})]";

    public override List<BattleHistory> GetDAHistorys() => isSkill ? [] :
    [
        new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name,
        },
    ];
}
