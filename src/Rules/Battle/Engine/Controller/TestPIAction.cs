/*
 * Applies a ready-made list of display actions as one player's input. ExecuteAction runs the base
 * checks, hands the list to the controller and passes the turn on if the player died of it;
 * getRecord and AbsorbRecord carry the player's index through a replay row.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Lets testers apply any actions; scripted battles only.</summary>
[ProtoContract]
public class TestPIAction : PlayerInputActionBase
{
    public List<DisplayActionBase> testDAs = [];
    public bool foolDirectDamageSecret;

    public TestPIAction() { }

    public TestPIAction(int playerIndex, List<DisplayActionBase> testDAs, bool foolDirectDamageSecret) : base(playerIndex)
    {
        this.testDAs = testDAs;
        this.foolDirectDamageSecret = foolDirectDamageSecret;
    }

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;

        var model = controller.dataModel;
        var current = model.currentPlayerIndex;
        // With player 0 acting and 1 alive, the actions run as if it were 1's turn; with nobody
        // else alive, nothing changes.
        if (foolDirectDamageSecret && model.alivePlayers.Find(player => player.playerIndex != playerIndex) is { } other)
            model.currentPlayerIndex = other.playerIndex;
        var isInterrupted = controller.EnqueueDisplayActionList(testDAs);
        // Must come before the turn change below, which starts from the current player.
        if (foolDirectDamageSecret) model.currentPlayerIndex = current;
        if (isInterrupted && model.getPlayer(playerIndex) is { status: EPlayerStatus.Death }) controller.MainSequence_GeneralChangeTurn();
        return result;
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        // AbsorbRecord reads the index back from this same column.
        row.intParam1 = playerIndex;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
    }

    public override string GetPIALog() => base.GetPIALog() + $"{string.Join(",", testDAs)}";
}
