using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>The scored battle against the boss of the current run.</summary>
public sealed class SingleBattleMode() : BattleMode(EGameMode.PvAISpecialSingleMode)
{
    private const AdPlacementType Placement = AdPlacementType.buySingleBattleTime;

    /// <summary>The entry's second parameter if the player has to pay.</summary>
    private const string FeeIsDue = "fee";

    public override bool SearchesPeople => false;

    /// <summary>The boss can't be beaten.</summary>
    public override bool CountsResult => false;

    public override GameOPResultCode Admit(StartMatchmakingRequest request, StartMatchmakingResponse response, Account sender)
    {
        var input = request.mmInputData!;
        var run = input.otherParams is [var eventId, ..] ? Get<SingleBattleRuns>().Current(eventId) : null;
        var start = new StartSingleModeBattleGOP(input.usingDeckKey, run);
        var result = start.check(sender.Data);
        if (result.IsGeneralSuccsess()) result = base.Admit(request, response, sender);
        if (!result.IsGeneralSuccsess()) return result;

        // The room is made a moment later, when the next run may have begun.
        input.otherParams = [$"{run!.key}"];
        if (!start.exceedFreeTime) return result;
        if (request.needAd)
            return request.adKey == AdRules.NoAdKey ? GameOPResultCode.ADToken_NotFound : Get<AdRecordTable>().Admit(sender, Placement, request.adKey);
        if (!CanPay(sender)) return GameOPResultCode.StartSingleMode_NoEnoughFee;
        input.otherParams.Add(FeeIsDue);
        return result;
    }

    /// <summary>The fee may have been spent on something else since the request.</summary>
    public override GameOPResultCode CheckBeforeOpening(Participant player) =>
        player.Entry.otherParams is [_, FeeIsDue] && !CanPay(Accounts.Peek(player.Key)!)
            ? GameOPResultCode.StartSingleMode_NoEnoughFee
            : GameOPResultCode.Success;

    public override Participant MakeOpponent(IReadOnlyList<Participant> seated)
    {
        var boss = AI_PersonalityExcelManager.Instance.GetDataByID(RunOf(seated).enemyAIID)!;
        var entry = new ZezMM_MatchingData(boss, seated[0].Entry, Ladder);
        entry.playerInfo.aiCardUsageLimit = EAICardUsageLimit.Rank4;
        return new Participant(entry, PersonalityId: boss.personalityID);
    }

    /// <summary>The fee is only taken here, as the room opens, so a start that comes to nothing costs none.</summary>
    public override void Arrange(BattleSetting setting, List<Participant> participants)
    {
        if (participants.Find(static seat => seat.IsPerson) is { Entry.otherParams: [_, FeeIsDue] } player)
            StartSingleModeBattleGOP.PayAdmissionFee(Accounts[player.Key].Data);
        var run = setting.nowSingleBattleEvent = Serializer.DeepClone(RunOf(participants));
        setting.overrideMapID = run.mapID;
        if (run.playersTurnOrder == PlayerOrder_SingleBattle.PlayerSecond) participants.Reverse();
        else if (run.playersTurnOrder == PlayerOrder_SingleBattle.WhatEver) RandomGenerator.GetRandomSortList(participants);
    }

    public override void ReturnFee(BattleRoom room, RoomSeat seat, RoomClosedEvent notice)
    {
        if (!HasPaidFee(seat)) return;
        StartSingleModeBattleGOP.ReturnAdmissionFee(Accounts[seat.PlayerKey].Data);
        notice.returnedDiamonds = StartSingleModeBattleGOP.Fee.quantity;
    }

    internal static bool HasPaidFee(RoomSeat seat) => seat is { IsPerson: true, OtherParams: [_, FeeIsDue] };

    private static bool CanPay(Account account) => account.Player.AccountDiamond >= StartSingleModeBattleGOP.Fee.quantity;

    private SingleBattleMainDBEntity RunOf(IReadOnlyList<Participant> seated) => Get<SingleBattleRuns>().Peek(int.Parse(seated[0].Entry.otherParams![0]))!;
}
