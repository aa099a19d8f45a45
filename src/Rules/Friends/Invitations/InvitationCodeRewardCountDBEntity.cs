using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>How many rewards a code's owner has got for newcomers of one arena level.</summary>
[ProtoContract]
public class InvitationCodeRewardCountDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public int ArenaLv { get; set; }
    [ProtoMember(40)] public int Count { get; set; }

    public void AddRewardCount() => Count++;
}
