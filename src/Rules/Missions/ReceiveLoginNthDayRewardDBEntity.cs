using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A reward taken for the days since the account was made.</summary>
[ProtoContract]
public class ReceiveLoginNthDayRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int dayOfReward { get; set; }
    [ProtoMember(40)] public DateTime receiveRewardTime { get; set; }
}
