/*
 * Runs the start of a player's turn. DetermineRandomValue first draws the turn's random values and
 * computes its time; ExecuteAction then stores the values in the model and queues the reminder,
 * the turn-start effects and finally the income and skill cooldown. Death during the effects leads
 * straight to preparing the next turn. The record keeps the player and the random values.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>Opens one player's turn.</summary>
[ProtoContract]
public class PlayerStartTurnPIAction : PlayerInputActionBase
{
    [ProtoMember(10)] public List<double> randomValues = [];
    [ProtoMember(20)] public float turnTime;

    /// <summary>
    /// Lets protobuf-net create the object before it fills in the members.
    /// </summary>
    public PlayerStartTurnPIAction() { }

    public PlayerStartTurnPIAction(int playerIndex) : base(playerIndex) { }

    public override bool IsServerSendOnly => true;

    public override void DetermineRandomValue(BattleController controller)
    {
        TurnRandomValues.DrawInto(randomValues);
        var player = controller.dataModel.players[playerIndex];
        // The time rule reads the previous turn's figures, so this must precede the clearing
        // below; in the other order, a reserve would be worked out from cleared data.
        turnTime = controller.battleSetting.turnTimeRule.Compute(player);
        player.turnTimeData.ClearSingleTurnData();
    }

    /// <summary>
    /// Each of the three effect lists is built only after the one before was queued. If queueing
    /// one returns true, the method ends at once: later effects, the death check and the opening of
    /// the turn are skipped, yet the result is still a success.
    /// </summary>
    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;

        var model = controller.dataModel;
        var player = model.players[playerIndex];
        // Set before the effects below are created, so that they can use this turn's values.
        model.storedRandomValues = randomValues;
        controller.EnqueueDisplayAction(Reminder(GameDefinitions.Instance.CUTIN_DATAID_PLAYERSTARTTURN, 0));
        controller.EnqueueDisplayAction(new PanelControlDA(ControlPanelType.GameStart));
        // Enqueued step by step, so that each step sees the changes of the one before.
        if (controller.EnqueueDisplayActionList(model.OnTurnStart(playerIndex))
            || controller.EnqueueDisplayActionList(model.OnTurnStartLate(playerIndex))
            || controller.EnqueueDisplayActionList(player.CreateTurnStartDA(model))) return result;

        // A player killed by the turn start's effects gets no turn.
        if (player.status == EPlayerStatus.Death) controller.MainSequence_PrepareNextTurn(player);
        else controller.EnqueueDisplayActionList(OpenTurn(player, model.turnCount));
        return result;
    }

    private List<DisplayActionBase> OpenTurn(PlayerBase player, int round)
    {
        // The income is a sub-action of the turn start, so it belongs to it and isn't queued on
        // its own.
        var start = new SomeoneTurnStartDA(playerIndex, turnTime) { mSubActions = [IncomeOf(player, round)] };
        var actions = new List<DisplayActionBase>(3) { start };
        if (player.info.canUseActiveSkill)
        {
            // The list is only collected here, so the reminder below is chosen before this action
            // runs; it therefore asks for the turns left after the turn start.
            actions.Add(new SkillCooldownDA(playerIndex, round));
            if (RemindOfSkill(player.activeSkillCard, round) is { } reminder) actions.Add(reminder);
        }
        return actions;
    }

    /// <summary>
    /// Shared with IncomeForecast, so that forecast and real income follow the same rule. Under
    /// BlockFunds the action is still made, with 0 mana.
    /// </summary>
    internal static ModifyManaDA IncomeOf(PlayerBase player, int round)
    {
        var mana = player.buffCarrier.CheckHasThisBuff(EBuffType.BlockFunds) ? 0 : ManaExcelManager.Instance.GetManaGained(round);
        return new(player.playerIndex, mana, EModifyManaSourceType.TurnStart, useSound: false, shouldLog: false, showUI: true);
    }

    /// <summary>Only when the skill becomes ready or nearly so; a skill without cooldown needs no reminder.</summary>
    private CutInDA? RemindOfSkill(CharacterActiveSkillCardBase skill, int round)
    {
        if (skill.CD == 0 || skill.IsSkillUsable) return null;
        var settings = GameDefinitions.Instance;
        var left = skill.TurnsLeftAfterTurnStart(round);
        // With a limit of 3, 0 turns left announces the skill as ready, 1 or 2 show the count, and
        // 3 or more show nothing.
        if (left == 0) return Reminder(settings.CUTIN_DATAID_PLAYERCOOLDOWN_READY, 0);
        return left < settings.SHOW_SKILLCOOLDOWN_REMINDER_IF_LESS_THAN_N ? Reminder(settings.CUTIN_DATAID_PLAYERCOOLDOWN, left) : null;
    }

    /// <summary>
    /// The turn's player is both caster and receiver.
    /// </summary>
    private CutInDA Reminder(string dataId, int param) => new(ECutInType.Reminder, dataId, playerIndex, playerIndex, level: 1, param);

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        // AbsorbRecord parses this text back, so both must use the same format and column.
        row.otherParam1 = TurnRandomValues.ToText(randomValues);
        return row;
    }

    /// <summary>The row doesn't store the turn time, which a replay doesn't need.</summary>
    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        randomValues = TurnRandomValues.Parse(row.otherParam1);
    }

    public override string GetPIALog() => base.GetPIALog() + $"------------------ Player {playerIndex} ------------------";
}
