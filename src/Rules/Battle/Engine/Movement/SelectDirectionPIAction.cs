/*
 * Carries a player's answer to a SelectDirectionDA. CheckAction accepts it from the current player
 * while the model waits for a direction, and if it fits the latest question. ExecuteAction then
 * closes the prompt, turns the target and lets an interrupted walk go on. The same values travel
 * by protobuf or through a database row.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class SelectDirectionPIAction : PlayerInputActionBase
{
    [ProtoMember(20)] public int targetIndex;
    /// <summary>
    /// protobuf-net leaves out zero values by default, and the reader would then keep the initial
    /// Middle; as a required member the direction is written whatever its value.
    /// </summary>
    [ProtoMember(30, IsRequired = true)] public EDirection direction = EDirection.Middle;

    public SelectDirectionPIAction() { }

    public SelectDirectionPIAction(int playerIndex, int targetIndex, EDirection direction) : base(playerIndex)
    {
        this.targetIndex = targetIndex;
        this.direction = direction;
    }

    public override EBattleModelState AllowBreakState => EBattleModelState.AcceptDirectionAction;

    public override bool requirePlayerIndex => true;

    public override GameOPResultCode CheckAction(BattleController controller)
    {
        var model = controller.dataModel;
        // It is the answering player who must be current; the one to be turned, targetIndex, may
        // be someone else.
        if (model.currentPlayerIndex != playerIndex) return GameOPResultCode.Battle_NotThisPlayersTurn;
        if (model.modelState != EBattleModelState.AcceptDirectionAction) return GameOPResultCode.Battle_NotDirectionPhase;
        if (model.getPlayer(playerIndex) == null || model.getPlayer(targetIndex) == null) return GameOPResultCode.Battle_PlayerNotExist;
        // An answer that doesn't fit the question gets the same code as one given in the wrong
        // phase.
        return IsOffered(model) ? GameOPResultCode.Success : GameOPResultCode.Battle_NotDirectionPhase;
    }

    /// <summary>Checks that the input turns the player who was asked about, in a direction where the track continues.</summary>
    private bool IsOffered(BattleModel model) => model.LastDA(typeof(SelectDirectionDA)) is SelectDirectionDA question
        && question.targetPlayerIndex == targetIndex && question.direction.Contains(direction);

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        if (!result.IsGeneralSuccsess()) return result;
        // Close the prompt first, however the walk continues.
        controller.dataModel.modelState = EBattleModelState.WaitingSystemAction;
        // Enqueued before the walk resumes, because the next step has to find the chosen direction
        // already set on the data model.
        controller.EnqueueDisplayAction(new SetDirectionDA(targetIndex, direction, isSkill: false, isClockwise: false));
        // A target who isn't in the middle of a walk just turns and stays where they are.
        if (controller.dataModel.getPlayer(targetIndex) is { isMoving: true } walker) controller.MainSequence_StartMoveSteps(walker);
        return GameOPResultCode.Success;
    }

    /// <summary>
    /// AbsorbRecord reads these columns back in the same order, so a change here needs the same
    /// change there, and rows already stored keep the old meaning.
    /// </summary>
    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = playerIndex;
        row.intParam2 = targetIndex;
        row.intParam3 = (int)direction;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        playerIndex = row.intParam1;
        targetIndex = row.intParam2;
        direction = (EDirection)row.intParam3;
    }

    public override string ToString() =>
        $"SeleteDirectionPIAction [p={targetIndex}, direction={direction}] {(isServerForceAction ? "FORCE" : "")}";
}
