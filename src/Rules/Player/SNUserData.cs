using ProtoBuf;

namespace ZarnGame;

/// <summary>A user of the social network.</summary>
[ProtoContract]
public class SNUserData
{
    [ProtoMember(1)] public string SNID { get; set; } = "";
    [ProtoMember(5)] public string SNName { get; set; } = "";
    [ProtoMember(10)] public string photoURL { get; set; } = "";
}
