/*
 * Turns a player's wish to concede into actions for the whole team. A cancelled request resets the
 * status, and a request that still lacks a team-mate's consent is only noted. Once the whole team
 * agrees, its living members are eliminated if an opponent is alive; otherwise the battle ends
 * without a winner. Except after a cancellation, the current player's turn may then be ended.
 */
using ProtoBuf;

namespace ZarnGame;

/// <summary>A player asks to concede or withdraws that request. The team decides together.</summary>
[ProtoContract]
public class ConcedePIAction : PlayerInputActionBase
{
    /// <summary>
    /// The member numbers are part of the serialized format and must stay the same.
    /// </summary>
    [ProtoMember(10)] public int concederIndex;
    [ProtoMember(20)] public EConcedeAction concedeAction;

    /// <summary>
    /// Needed by the serializer to create the object.
    /// </summary>
    public ConcedePIAction() { }

    public ConcedePIAction(int concederIndex, EConcedeAction concedeAction)
    {
        this.concederIndex = concederIndex;
        this.concedeAction = concedeAction;
        // The player is named by concederIndex instead.
        playerIndex = -1;
    }

    /// <summary>
    /// A player may concede whatever state the battle is in.
    /// </summary>
    public override EBattleModelState AllowBreakState => EBattleModelState.PIACanBreakAnyState;

    public override GameOPResultCode ExecuteAction(BattleController controller)
    {
        var result = base.ExecuteAction(controller);
        var model = controller.dataModel;
        if (model.getPlayer(concederIndex) is not { } conceder) return GameOPResultCode.Battle_UnknownError;
        // Too late: the result is already decided.
        if (controller.IsEnding) return GameOPResultCode.BattlePIA_ErrorState;

        // Only CancelConcede is singled out; WantToConcede and WantToLeave both take the path
        // below.
        if (concedeAction == EConcedeAction.CancelConcede)
        {
            controller.EnqueueDisplayAction(new ConcedeDA(concederIndex, EConcedeStatus.None, isPlayAnimation: false));
            // Returns here so that withdrawing a request doesn't end the turn.
            return GameOPResultCode.Success;
        }
        // Includes the conceder and the dead members.
        var team = model.players.FindAll(player => player.info.belongRace == conceder.info.belongRace);
        // The conceder agrees by asking. In a team of three with one dead and one already
        // prepared, the third request completes the consent; if one living member hasn't asked
        // yet, the conceder only becomes prepared.
        if (!team.TrueForAll(player => player == conceder || IsReadyToGiveUp(player)))
            controller.EnqueueDisplayAction(new ConcedeDA(concederIndex, EConcedeStatus.PrepareToConcede, isPlayAnimation: false));
        else if (model.players.Exists(player => player.status == EPlayerStatus.Alive && !team.Contains(player)))
            controller.EnqueueDisplayActionList(GiveUp(conceder, team));
        else controller.EnqueueDisplayAction(new GameOverDA(winnerRace: -1, isTimeUp: false, isSurrender: true, isServerForceAction));

        // A player who waits for the team's consent forfeits the turn.
        if (!controller.IsEnding && model.getCurrentPlayer() is { } current && (current == conceder || current.status == EPlayerStatus.Death))
            controller.MainSequence_SomeoneTurnEnd(current);
        return result;
    }

    /// <summary>
    /// Dead players can't ask any more, so they count as agreeing and don't block the team.
    /// </summary>
    private static bool IsReadyToGiveUp(PlayerBase player) =>
        player.status == EPlayerStatus.Death || player.concedeStatus == EConcedeStatus.PrepareToConcede;

    /// <summary>Team-mates who were waiting for this last consent are eliminated too.</summary>
    private static List<DisplayActionBase> GiveUp(PlayerBase conceder, List<PlayerBase> team) =>
    [
        new ConcedeDA(conceder.playerIndex, EConcedeStatus.ConcedeConfirm, isPlayAnimation: true),
        .. team.Where(player => player != conceder && player.status == EPlayerStatus.Alive)
            .Select(static player => new ConcedeDA(player.playerIndex, EConcedeStatus.ConcedeConfirm, isPlayAnimation: false)),
    ];

    public override BattleRecordPIADBEntity getRecord()
    {
        var row = base.getRecord();
        row.intParam1 = concederIndex;
        // Stored as a number, which AbsorbRecord casts back, so the enum values must not be
        // renumbered.
        row.intParam2 = (int)concedeAction;
        return row;
    }

    public override void AbsorbRecord(BattleRecordPIADBEntity row)
    {
        base.AbsorbRecord(row);
        concederIndex = row.intParam1;
        concedeAction = (EConcedeAction)row.intParam2;
    }

    public override string GetPIALog() => base.GetPIALog() + $"[playerIndex = {playerIndex}]";
}
