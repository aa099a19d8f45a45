namespace ZarnGame.Server;

public sealed partial class BattleRoom
{
    private int? judgedLoser;

    /// <summary>Ends a duel whose time is up: the player with the smaller share of life concedes as soon as the battle takes an input.</summary>
    /// <returns>The winner's key.</returns>
    public string Judge()
    {
        Change(() =>
        {
            Begin();
            judgedLoser ??= battle?.dataModel.players.MinBy(static player => player.GetLifePercentage())?.playerIndex ?? 0;
        });
        return Seats[judgedLoser == 0 ? 1 : 0].PlayerKey;
    }

    /// <summary>Of four players, one who has fallen and left needn't wait for the others.</summary>
    private void ConcludeLeavers(RoomBattle running)
    {
        foreach (var (index, seat) in Seats.Index())
        {
            if (seat.Conclusion != null || running.dataModel.players[index].status != EPlayerStatus.Death || running.IsEnding) continue;
            if (!seat.HasLeft && !inputs.Exists(input => input is LeaveRoomPIAction && input.playerIndex == index)) continue;
            Conclude(new BattleOutcome(running, Mode, Seats), index);
            Save();
        }
    }

    private void Finish(RoomBattle ended)
    {
        battle = null;
        RefuseWaitingInputs();
        var outcome = new BattleOutcome(ended, Mode, Seats);
        outcome.ReplayKey = record.ReplayKey = server.Get<ReplayStore>().Add(ReplayStore.RecordOf(ended), ended.battleSetting);
        for (var index = 0; index < Seats.Count; index++)
        {
            if (Seats[index].Conclusion == null && !ended.battleSetting.playerInfoList[index].isAI) Conclude(outcome, index);
        }
        server.Send(server.Get<Watchers>().Of(Id), new FinishBattleForInspectorEvent(outcome.Ratings));

        record.FinishedAt = server.Now;
        Save();
        AnnounceStatuses();
        WakeAfter(OpenAfterEnd, Close);
    }

    private void Conclude(BattleOutcome outcome, int index)
    {
        var seat = Seats[index];
        var conclusion = new Conclusion(outcome, index, server.Accounts[seat.PlayerKey]);
        foreach (var step in server.All<ConclusionStep>()) step.AddTo(conclusion);
        new ApplyBattleConclusionGOP(conclusion.Items).execute(conclusion.Account.Data);
        conclusion.Items.RemoveItemsNotSendToClient();
        seat.Conclusion = conclusion.Items;

        // The event makes a client forget its room, so it must not reach somebody who has moved on to the next battle.
        var roomNow = conclusion.Account.Player.RoomID;
        if (roomNow == Id || roomNow < 0) Mode.Announce(conclusion).ForEach(message => server.Send(seat.PlayerKey, message));
    }
}
