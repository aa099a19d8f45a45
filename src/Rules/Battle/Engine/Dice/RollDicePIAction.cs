/*
 * Carries a player's throw from the choice of dice to the start of the walk. DetermineRandomValue
 * fills the dice and a random value, CheckAction makes sure it is the player's turn, and
 * ExecuteAction queues the RollDiceDA and starts the movement. The record methods save and reload
 * the dice and the random value, so both sides must keep the same format.
 */
using System.Globalization;
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public partial class RollDicePIAction : PlayerInputActionBase
{
    /// <summary>
    /// The member numbers identify the fields in the serialized message, so changing one breaks
    /// compatibility with data already written.
    /// </summary>
    [ProtoMember(20)] public List<int> diceList = [];
    /// <summary>
    /// Handed to the model as storeRandomValue when the action executes.
    /// </summary>
    [ProtoMember(30)] public double modelRandomValue;
    /// <summary>
    /// Not serialized; CheckAction fills it, and ExecuteAction looks it up if it is still null.
    /// </summary>
    public PlayerBase? player;

    /// <summary>
    /// Needed by the serializer, which creates the object before filling in its members.
    /// </summary>
    public RollDicePIAction() { }

    public RollDicePIAction(int playerIndex) : base(playerIndex) { }

    public override bool requirePlayerIndex => true;

    /// <summary>
    /// Draws one die for each that the player's buffs grant. A scripted value then replaces the
    /// whole list with a single die, but only if no dice buff is waiting, a row exists for this
    /// player and turn, and the value lies within the dice range.
    /// </summary>
    public override void DetermineRandomValue(BattleController controller)
    {
        var settings = GameDefinitions.Instance;
        var thrower = controller.dataModel.getPlayer(playerIndex)!;
        diceList.Clear();
        while (diceList.Count < thrower.buffCarrier.GetTotalDiceCount())
            diceList.Add(RandomGenerator.nextInt(settings.BATTLE_DICE_MINVALUE, settings.BATTLE_DICE_MAXVALUE + 1));

        // A card that has fixed the throw fixes all of the player's dice.
        if (thrower.diceBuffQueue.Count == 0 && controller.battleSetting.forceStepData.TryGetValue(playerIndex, out var byTurn)
            && byTurn.TryGetValue(controller.dataModel.turnCount, out var row)
            && GetPVECampaginForceStep(controller, row) is var forced
            && forced >= settings.BATTLE_DICE_MINVALUE && forced <= settings.BATTLE_DICE_MAXVALUE) diceList = [forced];
        modelRandomValue = RandomGenerator.nextDouble(0, 1);
    }

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        var model = controller.dataModel;
        // Only the player whose turn it is may throw.
        if (model.currentPlayerIndex != playerIndex) return GameOPResultCode.Battle_NotThisPlayersTurn;
        player = model.getCurrentPlayer();
        return player == null ? GameOPResultCode.Battle_PlayerNotExist : GameOPResultCode.Success;
    }

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        // Stops before the turn is counted or a throw is queued.
        if (!result.IsGeneralSuccsess()) return result;
        player ??= controller.dataModel.getCurrentPlayer()!;
        CountTurn(player.turnTimeData, controller);
        // Set before the throw is queued, so that the throw and the walk find this value in the
        // model.
        controller.dataModel.storeRandomValue = modelRandomValue;

        var dice = player.GetRollDiceDA(diceList);
        dice.isForceByServer = isServerForceAction;
        controller.EnqueueDisplayAction(dice);
        // GetRollDiceDA has the last word on the dice, so its list is taken over for the record.
        diceList = dice.diceList;
        controller.MainSequence_StartMoveSteps(player);
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// Updates the player's turn statistics: the time values are overwritten, while the counts grow
    /// by one. A throw forced by the server counts as a turn but not as one that ended normally.
    /// </summary>
    private void CountTurn(PlayerBase_TurnTimeData times, BattleController controller)
    {
        times.SetValue(EType_PlayerBase_TurnTimeData.TurnTime_prevTurn, (int)controller.PrevTurnTime);
        // Rounded up, so 4.2 remaining is stored as 5.
        times.SetValue(EType_PlayerBase_TurnTimeData.RemainTime_PrevTurn, MathF.Ceiling(controller.GetActionTime()));
        times.AddValue(EType_PlayerBase_TurnTimeData.TurnCount_Prev, 1);
        times.AddValue(EType_PlayerBase_TurnTimeData.TurnCount_Total, 1);
        if (isServerForceAction) return;
        times.AddValue(EType_PlayerBase_TurnTimeData.TurnCount_NormalEnd_Prev, 1);
        times.AddValue(EType_PlayerBase_TurnTimeData.TurnCount_NormallyEnd_Total, 1);
    }

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        // Written with all digits, so that a replay makes the same random picks.
        row.otherParam1 = modelRandomValue.ToString(CultureInfo.InvariantCulture);
        // Each value is followed by a colon: dice 3 and 5 become "3:5:". AbsorbRecord reads this
        // text back.
        row.otherParam2 = string.Concat(diceList.Select(static value => value.ToString(CultureInfo.InvariantCulture) + ":"));
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        diceList = MorViaFunctions.ReadNumbers(row.otherParam2);
        // A list that reads back empty becomes a single 1, so a loaded action has at least one
        // die.
        if (diceList.Count == 0) diceList.Add(1);
        // Text that isn't a number gives 0 instead of an exception.
        modelRandomValue = double.TryParse(row.otherParam1, CultureInfo.InvariantCulture, out double random) ? random : 0;
    }

    public override string ToString() =>
        $"RollDicePIAction [p={playerIndex},dice={string.Join(",", diceList)}] {(isServerForceAction ? "FORCE" : "")}";

    /// <summary>The throw that a scripted fight wants; the caller keeps it only when a die can show it.</summary>
    public int GetPVECampaginForceStep(BattleController controller, CustomFightForceStepExcelEntity row)
    {
        var settings = GameDefinitions.Instance;
        var player = controller.dataModel.getPlayer(row.PlayerIndex);
        // Without a player on the map there is nothing to look ahead from, so the row's fixed
        // number applies.
        if (player?.currentSlot == null) return row.ForceSteps;
        var ahead = MapDistanceComputer.GetAllowPosition(
            controller.dataModel.mapData, player.currentSlot.GetCoordinate(), player.currentDirection, new(EDistanceRule.Front, 6));

        // The position in the list serves as the number of steps, so the search starts at 1 and
        // skips index 0. Math.Min keeps the start index valid when the list is empty. One type
        // looks for the first slot that isn't empty, the others for an effect whose type name
        // equals stringParam.
        var steps = ahead.FindIndex(Math.Min(1, ahead.Count), slot => row.ForceStepType == ECampaignForceStepType.StopOnNotEmptySlot
            ? !IsEmpty(slot.SlotEffect)
            : slot.SlotEffect?.GetType().Name == row.stringParam);
        // FindIndex gives -1 when no slot matches.
        if (steps < 1) return row.ForceSteps;
        // For a slot 3 steps ahead, the stop types give 3, MoveOver gives 4 and StopBefore gives
        // 2. Where a die can't show that number, the avoiding types step to the other side of the
        // slot instead.
        return row.ForceStepType switch
        {
            ECampaignForceStepType.StopOnSpecificSlot or ECampaignForceStepType.StopOnNotEmptySlot => steps,
            ECampaignForceStepType.AvoidSpecificSlot_MoveOver => steps + 1 > settings.BATTLE_DICE_MAXVALUE ? steps - 1 : steps + 1,
            ECampaignForceStepType.AvoidSpecificSlot_StopBefore => steps - 1 < settings.BATTLE_DICE_MINVALUE ? steps + 1 : steps - 1,
            _ => row.ForceSteps,
        };
    }

    /// <summary>
    /// A slot without an effect object counts as empty, just like one with a None effect.
    /// </summary>
    private static bool IsEmpty(MapSlotEffectBase? effect) =>
        effect is null or MapSlotEffect_None or MapSlotEffect_None2 or MapSlotEffect_None3 or MapSlotEffect_None4;
}
