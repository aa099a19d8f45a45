using ProtoBuf;

namespace ZarnGame;

/// <summary>One thing that a chest holds, with the cards to choose from.</summary>
[ProtoContract]
public class SingleChestEssentialReward
{
    [ProtoMember(10)] public ChestRewardDBEntity? rewardData { get; set; }
    [ProtoMember(20)] public Dictionary<int, ChestSelectableRewardDBEntity>? selectableCardTable { get; set; } = [];
    [ProtoMember(30)] public Dictionary<int, ChestChangableRewardDBEntity>? changeableCardTable { get; set; } = [];

    /// <summary>The entry's own card and then its alternatives; empty for a currency.</summary>
    public List<int> CardIds() => rewardData?.TypeOfReward == IntermediateRewardType.changeableCard
        ? [.. changeableCardTable?.Values.Select(static card => card.CardID) ?? []]
        : [.. selectableCardTable?.Values.Select(static card => card.CardID) ?? []];
}
