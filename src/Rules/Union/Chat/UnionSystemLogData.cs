using ProtoBuf;

namespace ZarnGame;

/// <summary>Tells what has happened to the union or a member.</summary>
[ProtoContract]
public class UnionSystemLogData : UnionLogData
{
    /// <summary>The id of the notice's text.</summary>
    [ProtoMember(11)] public string TextId { get; set; } = "";
    [ProtoMember(12)] public string RelatedMemberName { get; set; } = "";
    [ProtoMember(13)] public UnionTitle Title { get; set; }
    [ProtoMember(14)] public bool isAuto { get; set; }

    public override ChatLogType GetLogType() => ChatLogType.System;
}
