using ProtoBuf;

namespace ZarnGame;

/// <summary>A chest's content given as slots.</summary>
[ProtoContract]
public class ChestRewardData
{
    [ProtoMember(10)] public string ChestTypeName { get; set; } = "";
    [ProtoMember(20)] public List<SingleRewardData> Slots { get; set; } = [];
    [ProtoMember(30)] public int ChangeRewardTimeRemain { get; set; }

    /// <summary>Whether this content, as a player claims it, can be reached from the stored one. A claim without slots passes.</summary>
    public bool ValidRewardData(ChestRewardData stored)
    {
        if (Slots.Count == 0) return true;
        if (Slots.Count != stored.Slots.Count) return false;
        var changesLeft = stored.ChangeRewardTimeRemain;
        for (var i = 0; i < Slots.Count; i++)
        {
            if (!Slots[i].ValidSingleRewardData(stored.Slots[i], ref changesLeft) || changesLeft < 0) return false;
        }
        return true;
    }
}
