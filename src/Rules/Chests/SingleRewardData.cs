using ProtoBuf;

namespace ZarnGame;

/// <summary>One thing in a chest whose content is fixed beforehand.</summary>
[ProtoContract]
public class SingleRewardData
{
    [ProtoMember(10)] public RewardType TypeOfReward { get; set; }
    [ProtoMember(20)] public int NumberOfData { get; set; }
    /// <summary>The card of a card slot.</summary>
    [ProtoMember(30)] public int Param0 { get; set; }
    [ProtoMember(40)] public int Param1 { get; set; }
    [ProtoMember(50)] public int Param2 { get; set; }
    /// <summary>Cards that the player may choose.</summary>
    [ProtoMember(60)] public List<int> selectableCard { get; set; } = [];
    /// <summary>Cards that the player may change to, one after the other.</summary>
    [ProtoMember(70)] public List<int> changableCard { get; set; } = [];

    /// <summary>Checks a player's claim against the stored reward.</summary>
    /// <param name="remainChangeTime">Reduced by one for each card skipped to reach the claimed one; negative if the claim needs too many
    /// changes.</param>
    public bool ValidSingleRewardData(SingleRewardData stored, ref int remainChangeTime)
    {
        if (TypeOfReward != stored.TypeOfReward || NumberOfData != stored.NumberOfData) return false;
        if (TypeOfReward != RewardType.card || stored.selectableCard.Contains(Param0)) return true;
        var place = stored.changableCard.IndexOf(Param0);
        if (place < 0) return false;
        remainChangeTime -= place + 1;
        return true;
    }
}
