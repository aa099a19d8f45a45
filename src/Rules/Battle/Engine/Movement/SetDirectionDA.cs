/*
 * Turns a player, and on request also flips the sense in which they go round. Execute stores both
 * old values before it changes anything, so Undo can put them back without knowing which of them
 * changed.
 */
namespace ZarnGame;

public class SetDirectionDA : DisplayActionBase
{
    public int playerIndex;
    public EDirection direction = EDirection.Middle;
    public bool isSkill;
    /// <summary>
    /// Asks for a flip of the player's sense, not for clockwise: with true, a player going
    /// clockwise goes counterclockwise afterwards. False leaves the sense alone.
    /// </summary>
    public bool isClockwise;
    public EDirection storedDirection;
    public EDirection storedClockDirection;

    public SetDirectionDA(int playerIndex, EDirection direction, bool isSkill, bool isClockwise)
    {
        this.playerIndex = playerIndex;
        this.direction = direction;
        this.isSkill = isSkill;
        this.isClockwise = isClockwise;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        storedDirection = player.currentDirection;
        storedClockDirection = player.currentClockDirection;
        player.currentDirection = direction;
        if (isClockwise) player.currentClockDirection = OtherSense(storedClockDirection);
    }

    /// <summary>
    /// Values other than the two senses come back unchanged, so flipping a player whose clock
    /// direction is Middle has no effect.
    /// </summary>
    private static EDirection OtherSense(EDirection sense) => sense switch
    {
        EDirection.Clockwise => EDirection.Counterclockwise,
        EDirection.Counterclockwise => EDirection.Clockwise,
        _ => sense,
    };

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.currentDirection = storedDirection;
        player.currentClockDirection = storedClockDirection;
    }

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, direction = {direction}]";

    /// <summary>
    /// A turn chosen at a fork is enqueued with isSkill false and so leaves no history entry.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() =>
        isSkill ? [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }] : [];
}
