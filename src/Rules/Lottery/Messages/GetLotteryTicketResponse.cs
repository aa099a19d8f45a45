/*
 * Answers a GetLotteryTicketRequest under the same operation code. Rounds and winner counts travel
 * as two separate lists, and whatever a caller leaves out stays null, so a reader must check each
 * list before use.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class GetLotteryTicketResponse : ResponseBase
{
    [ProtoMember(10)] public GameOPResultCode Result;
    [ProtoMember(20)] public Lottery_Opera? editData;
    [ProtoMember(30)] public List<LotteryMainDBEntity>? lotteryMain;
    [ProtoMember(40)] public List<int>? winnerCount;
    [ProtoMember(50)] public List<LotteryTicketDBEntity>? reward;

    public GetLotteryTicketResponse() { }

    public GetLotteryTicketResponse(
        GameOPResultCode result,
        Lottery_Opera? editData = null,
        List<LotteryMainDBEntity>? lotteryMain = null,
        List<int>? winnerCount = null,
        List<LotteryTicketDBEntity>? reward = null)
    {
        Result = result;
        this.editData = editData;
        this.lotteryMain = lotteryMain;
        this.winnerCount = winnerCount;
        this.reward = reward;
    }

    /// <summary>
    /// For an answer about one round: wraps the round and its winner count in lists of one, so both
    /// sit at index 0, then hands over to the constructor above.
    /// </summary>
    public GetLotteryTicketResponse(
        GameOPResultCode result, Lottery_Opera? editData, LotteryMainDBEntity lottery, int winnerCount, List<LotteryTicketDBEntity>? reward = null)
        : this(result, editData, [lottery], [winnerCount], reward) { }

    public override int Code => (int)RelayOperationCode.GetLotteryTicketOperation;
}
