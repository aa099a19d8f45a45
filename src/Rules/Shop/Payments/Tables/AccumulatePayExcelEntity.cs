/*
 * Defines one payment reward as a table row. CountingChain picks the mission chain whose progress
 * is compared with RequireProgress, from what kind of payment counts and whether its amount or its
 * number does.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A reward for having paid so much or so often.</summary>
[ProtoContract]
public class AccumulatePayExcelEntity : DataWithID<int>
{
    [ProtoMember(1)] public int id { get; init; }
    [ProtoMember(10)] public EAccumulatedPayRule rewardRule { get; init; }
    [ProtoMember(20)] public float RequireProgress { get; init; }
    [ProtoMember(30)] public string RewardID { get; init; } = "";
    [ProtoMember(40)] public int Order { get; init; }
    [ProtoMember(50)] public EAccumulatedType accumulatedType { get; init; }
    [ProtoMember(60)] public int reachShowID { get; init; }

    public override int ID => id;

    /// <summary>What counts the payments that it asks for.</summary>
    public EMissionChainType CountingChain => (accumulatedType, rewardRule) switch
    {
        (EAccumulatedType.PayForAny, EAccumulatedPayRule.PayAmount) => EMissionChainType.CumulatedPayAmount,
        (EAccumulatedType.PayForAny, _) => EMissionChainType.CumulatedPayTime,
        (_, EAccumulatedPayRule.PayAmount) => EMissionChainType.CumulatedDiamondPayAmount,
        _ => EMissionChainType.CumulatedDiamondPayTime,
    };

    /// <summary>
    /// Joins rule and requirement, so PayAmount with 30 gives "PayAmount_30".
    /// </summary>
    public string GetExcelStr() => $"{rewardRule}_{RequireProgress}";
}

/// <summary>
/// The values follow from the order, starting at 0, and protobuf writes them as numbers, so a new
/// member belongs at the end.
/// </summary>
public enum EAccumulatedPayRule
{
    PayAmount,
    PayTime,
}

/// <summary>
/// Here too the order sets the serialized numbers.
/// </summary>
public enum EAccumulatedType
{
    PayForAny,
    PayForDiamond,
}
