/*
 * Plain data without logic. ProtoBuf finds each property by its member number, so these numbers
 * must stay as they are for stored records to decode.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A reward taken in a login event.</summary>
[ProtoContract]
public class ReceiveLoginNActivityRewardDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public string activitySubName { get; set; } = "";
    [ProtoMember(40)] public int progress { get; set; }
    [ProtoMember(50)] public DateTime receiveRewardTime { get; set; }
}
