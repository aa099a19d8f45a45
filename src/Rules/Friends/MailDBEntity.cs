/*
 * Plain protobuf record of a mail with its sender, receiver, texts, flags and rewards. The
 * ProtoMember numbers identify the fields in serialized data, so they must stay even if a property
 * is renamed.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A mail with its rewards.</summary>
[ProtoContract]
public class MailDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer { get; set; } = "";
    [ProtoMember(25)] public string SendPlayerName { get; set; } = "";
    [ProtoMember(30)] public string ReceivePlayer { get; set; } = "";
    [ProtoMember(40)] public DateTime SendTime { get; set; }
    [ProtoMember(50)] public string Title { get; set; } = "";
    [ProtoMember(51)] public bool titleNeedLocalize { get; set; }
    [ProtoMember(52)] public bool contentNeedLocalize { get; set; }
    [ProtoMember(60)] public string Content { get; set; } = "";
    [ProtoMember(70)] public bool isMailRead { get; set; }
    [ProtoMember(75)] public bool isRewardReceived { get; set; }
    /// <summary>
    /// Starts empty, so a new mail can be looped over without a null test.
    /// </summary>
    [ProtoMember(90)] public List<MailRewardDBEntity> RewardListInMail { get; set; } = [];
}
