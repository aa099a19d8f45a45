using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A member's open request for copies of a card.</summary>
[ProtoContract]
public class UnionAskingCardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int UnionKey { get; set; }
    [ProtoMember(30)] public string AskingPlayerKey { get; set; } = "";
    [ProtoMember(35)] public int CardID { get; set; }
    [ProtoMember(40)] public int ReceiveNumber { get; set; }
    [ProtoMember(50)] public int TargetNumber { get; set; }
    [ProtoMember(60)] public DateTime AskTime { get; set; }
    /// <summary>Whether the member has collected the cards.</summary>
    [ProtoMember(70)] public bool isAlreadyRecieve { get; set; }
    [ProtoMember(80)] public DateTime RecieveTime { get; set; }
    /// <summary>Whether the wait for the next request was skipped with diamonds.</summary>
    [ProtoMember(90)] public bool HasSpeedUp { get; set; }

    public bool IsFull => ReceiveNumber >= TargetNumber;

    /// <summary>Whether members can still give to it.</summary>
    public bool IsOpen => !HasSpeedUp && !isAlreadyRecieve && !IsFull && !CanBeTimeRecieve();

    /// <summary>Marks the request as collected.</summary>
    /// <returns>The gathered copies, which the caller grants.</returns>
    public SingleFinalRewardData Collect()
    {
        isAlreadyRecieve = true;
        RecieveTime = TimeControl.GetNowTime();
        return new() { rewardType = FinalRewardType.SpecificCard, intParam = CardID, quantity = ReceiveNumber };
    }

    public int GetDiamondCost() => 0;

    public bool CanBeTimeRecieve() => CardRequestRules.WaitAfter(AskTime).IsOver;
}
