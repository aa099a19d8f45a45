namespace ZarnGame;

public class TeleportToPosDA : PlacePlayerDA
{
    public int nowX = -1;
    public int nowY = -1;
    public int x;
    public int y;
    public EDirection eDirection = EDirection.Middle;
    public bool isSkill;
    public bool shouldShowDest;
    public string specialEffName = "";
    public bool showSecondEffect;
    public bool ChangeCharSortingLayer;

    public TeleportToPosDA(
        int playerIndex, int x, int y, EDirection eDirection, bool isSkill, bool shouldShowDest, string specialEffName,
        bool showSecondEffect, bool changeCharSortingLayer)
    {
        this.playerIndex = playerIndex;
        this.x = x;
        this.y = y;
        this.eDirection = eDirection;
        this.isSkill = isSkill;
        this.shouldShowDest = shouldShowDest;
        this.specialEffName = specialEffName;
        this.showSecondEffect = showSecondEffect;
        ChangeCharSortingLayer = changeCharSortingLayer;
    }

    public TeleportToPosDA(
        int playerIndex, int startingX, int startingY, int x, int y, EDirection eDirection, bool isSkill,
        bool shouldShowDest, string specialEffName, bool changeCharSortingLayer)
    {
        this.playerIndex = playerIndex;
        nowX = startingX;
        nowY = startingY;
        this.x = x;
        this.y = y;
        this.eDirection = eDirection;
        this.isSkill = isSkill;
        this.shouldShowDest = shouldShowDest;
        this.specialEffName = specialEffName;
        ChangeCharSortingLayer = changeCharSortingLayer;
    }

    protected override (MapSlotCoordinate slot, EDirection facing) Destination => (new(x, y), eDirection);

    public override void Execute(BattleModel model)
    {
        var place = this.FindPlayer(model, playerIndex).Place;
        if (nowX == -1 || nowY == -1) (nowX, nowY) = (place.x, place.y);
        base.Execute(model);
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, from ({nowX},{nowY}) to ({x},{y})]";

    public override List<BattleHistory> GetDAHistorys() => isSkill ? [] :
    [
        new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, slot_x = nowX, slot_y = nowY, DAname = GetType().Name,
        },
    ];
}
