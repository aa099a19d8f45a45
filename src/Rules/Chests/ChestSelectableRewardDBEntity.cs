/*
 * Links one card to a chest reward through ChestRewardKey; rows that share that key offer several
 * cards for the same reward.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A card that the player may choose.</summary>
[ProtoContract]
public class ChestSelectableRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public int ChestRewardKey { get; set; }
    [ProtoMember(25)] public int CardID { get; set; }

    public override string ToString() => $"key={Key}, chestReward={ChestRewardKey}, cardid={CardID}";
}
