/*
 * Turns a player to a given facing as their figure is hidden, and remembers the old facing for
 * undo. Execute must come before Undo, and each Execute overwrites the single stored facing, so
 * the two have to alternate on one instance.
 */
namespace ZarnGame;

/// <summary>Hides a player's figure; the player keeps their slot.</summary>
public class DisapearDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int nowX;
    public int nowY;
    /// <summary>
    /// The constructor doesn't set these; in this class they appear only in the log, as (99,99)
    /// unless changed.
    /// </summary>
    public int x = 99;
    public int y = 99;
    public float beforeWaitTime;
    public float afterWaitTime;
    public EDirection eDirection = EDirection.Middle;
    public EDirection storedDirection;
    public bool isSkill;
    public bool shouldShowDest;
    public string specialEffName = "";

    public DisapearDA(
        int playerIndex, int startingX, int startingY, float beforeWaitTime, float afterWaitTime, EDirection eDirection,
        bool isSkill, bool shouldShowDest, string specialEffName)
    {
        this.playerIndex = playerIndex;
        nowX = startingX;
        nowY = startingY;
        this.beforeWaitTime = beforeWaitTime;
        this.afterWaitTime = afterWaitTime;
        this.eDirection = eDirection;
        this.isSkill = isSkill;
        this.shouldShowDest = shouldShowDest;
        this.specialEffName = specialEffName;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // Checked before anything is stored or turned, so a player off the board keeps their
        // facing when this throws.
        if (player.currentSlot == null) throw new DAExecuteExcetion(this, "Position is Null");
        storedDirection = player.currentDirection;
        player.currentDirection = eDirection;
    }

    /// <summary>
    /// Only the facing is put back, as Execute here leaves the slot alone.
    /// </summary>
    public override void Undo(BattleModel model) => model.players[playerIndex].currentDirection = storedDirection;

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, from ({nowX},{nowY}) to ({x},{y})]";

    /// <summary>
    /// A skill's disappearance adds no entry of its own; otherwise the entry names the slot the
    /// player vanished from.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() => isSkill ? [] :
    [
        new BattleHistory
        {
            receiverIndex = playerIndex, showReceiver = true, slot_x = nowX, slot_y = nowY, DAname = GetType().Name,
        },
    ];
}
