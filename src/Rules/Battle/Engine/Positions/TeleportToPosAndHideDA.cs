/*
 * Sets a player's slot and facing directly from coordinates, which may name no slot. Execute
 * records where the player was, and Undo looks that place up again, so Undo must follow Execute.
 */
namespace ZarnGame;

/// <summary>Takes a player off the board when the target is no slot.</summary>
public class TeleportToPosAndHideDA : DisplayActionBase
{
    /// <summary>A coordinate that no board has.</summary>
    public const int Nowhere = -999;

    public int playerIndex = -1;
    /// <summary>
    /// -1 means that the origin is not yet known; Execute fills it in.
    /// </summary>
    public int nowX = -1;
    public int nowY = -1;
    public int x;
    public int y;
    public EDirection eDirection = EDirection.Middle;
    public EDirection storedDirection;

    public TeleportToPosAndHideDA(int playerIndex, int x, int y, EDirection eDirection)
    {
        this.playerIndex = playerIndex;
        this.x = x;
        this.y = y;
        this.eDirection = eDirection;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // Keeps an origin that is already known, so a repeated Execute does not overwrite it. A
        // player without a slot gets Nowhere rather than -1, which would count as unknown.
        if (nowX == -1 || nowY == -1) (nowX, nowY) = player.currentSlot is { } slot ? (slot.x, slot.y) : (Nowhere, Nowhere);
        storedDirection = player.currentDirection;
        player.currentSlot = model.mapData.getSlot(x, y);
        player.currentDirection = eDirection;
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.currentSlot = model.mapData.getSlot(nowX, nowY);
        player.currentDirection = storedDirection;
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, from ({nowX},{nowY}) to ({x},{y})]";

    /// <summary>
    /// The history shows the slot the player left, not the target, so it needs the origin from
    /// Execute.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, slot_x = nowX, slot_y = nowY, DAname = GetType().Name,
        },
    ];
}
