/*
 * Ends the battle on the server's order. ExecuteAction queues a GameOverDA, which changes the
 * model's state, and the record methods save and reload the winner and the time-up flag.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class GameOverPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public int winningRace;
    [ProtoMember(20)] public bool isTimeUp;

    /// <summary>
    /// Needed by the serializer to create the object.
    /// </summary>
    public GameOverPIAction() { }

    public GameOverPIAction(int winningRace, bool isTimeUp)
    {
        this.winningRace = winningRace;
        this.isTimeUp = isTimeUp;
        // The order comes from no player.
        playerIndex = -1;
    }

    public override bool IsServerSendOnly => true;

    /// <summary>
    /// The battle can be ended in whatever state it is.
    /// </summary>
    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // Surrender is always false on this path; ConcedePIAction creates its own GameOverDA for
        // that.
        controller.EnqueueDisplayAction(new GameOverDA(winningRace, isTimeUp, isSurrender: false, isServerForceAction));
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = winningRace;
        row.intParam2 = isTimeUp ? 1 : 0;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        winningRace = row.intParam1;
        // Only 1 reads back as true, matching the 1 or 0 that getRecord writes.
        isTimeUp = row.intParam2 == 1;
    }

    public override string GetPIALog() => base.GetPIALog() + $"[Winning race = {winningRace}]";
}
