using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Reminds a player of a match.</summary>
[ProtoContract]
public class KnockoutFightNotifyDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int fightKey { get; set; }
    [ProtoMember(25)] public int fightTier { get; set; }
    [ProtoMember(30)] public string playerKey { get; set; } = "";
    [ProtoMember(40)] public DateTime allowFromTime { get; set; }
    [ProtoMember(50)] public DateTime allowToTime { get; set; }
    [ProtoMember(70)] public EShowNotifyType isShowSignUpNotify { get; set; }
}
