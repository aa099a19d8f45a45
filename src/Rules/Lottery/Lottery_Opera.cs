using ProtoBuf;

namespace ZarnGame;

/// <summary>What a lottery request asks for. A <see cref="lotteryIndex"/> of -1 means the current round.</summary>
[ProtoContract]
public class Lottery_Opera
{
    [ProtoMember(10)] public ELotteryOpMode editMode { get; set; }
    [ProtoMember(20)] public int lotteryIndex { get; set; }
    [ProtoMember(30)] public List<int> BuyNumber { get; set; } = [];

    public void AddOneOp(ELotteryOpMode mode, int index, List<int> numbers)
    {
        editMode = mode;
        lotteryIndex = index;
        BuyNumber = numbers;
    }
}

public enum ELotteryOpMode
{
    Buy = 0,
    GetLotteryMain = 1,
    GetLotteryMainCheat = 2,
    GetReward = 3,
    GetHistory = 4,
    GetRewardInfo = 5,
}
