/*
 * Starts the next round on the controller: it raises the round number, queues the display actions
 * that go with it and then prepares the first player's turn. The random values are drawn
 * beforehand and travel with the action, so that whoever executes it works with the same numbers.
 * getRecord and AbsorbRecord write and read the round number and these values for a record row,
 * and must keep using the same columns.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Opens a round.</summary>
[ProtoContract]
public class StartTurnPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public List<double> randomValues = [];
    public int turnCount;

    public override bool IsServerSendOnly => true;

    /// <summary>
    /// Appends three values to the list and doesn't clear it first, so a second call would leave
    /// six.
    /// </summary>
    public override void DetermineRandomValue(BattleController controller) => TurnRandomValues.DrawInto(randomValues);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;

        var model = controller.dataModel;
        model.storedRandomValues = randomValues;
        turnCount = model.turnCount + 1;
        controller.EnqueueDisplayAction(new TurnStartDA(turnCount));
        var settings = GameDefinitions.Instance;
        // With a maximum of 30 rounds and a countdown of 5, this holds in round 26 alone, when
        // five rounds remain including this one.
        if (turnCount == settings.GAME_MAX_ROUND - settings.REMINDER1_DISPLAY_TURN_COUNTDOWN + 1)
            controller.EnqueueDisplayAction(new CutInDA(ECutInType.Reminder, settings.CUTIN_DATAID_ROUNDCOUNTDOWN));
        controller.EnqueueDisplayActionList(model.OnTurnStart(-1));
        if (IsTimeForGod(settings) && controller.npcCreator.CreateNPC(model, randomValues) is { } god) controller.EnqueueDisplayAction(god);
        // What was queued above may have ended the battle, and then no turn may be prepared.
        if (controller.IsEnding) return result;

        model.nextPlayer(out int first);
        controller.MainSequence_PrepareNextTurn(model.players[first]);
        return result;
    }

    /// <summary>
    /// The pattern is tested first, so an interval of 0 never reaches the remainder; an interval of
    /// 4 gives rounds 4, 8, 12.
    /// </summary>
    private bool IsTimeForGod(GameDefinitions settings) =>
        settings is { DO_GODS_APPEAR: true, GOD_APPEARENCE_TURN_COUNT: > 0 } && turnCount % settings.GOD_APPEARENCE_TURN_COUNT == 0;

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = turnCount;
        row.otherParam1 = TurnRandomValues.ToText(randomValues);
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        turnCount = row.intParam1;
        randomValues = TurnRandomValues.Parse(row.otherParam1);
    }

    public override string GetPIALog() =>
        base.GetPIALog() + $"======================Turn {turnCount} Start=====================";
}
