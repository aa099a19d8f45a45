/*
 * Protobuf record that ties a player, by key, to the owner of the invitation code they entered.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Who has entered whose code.</summary>
[ProtoContract]
public class InvitationCodeRelationshipDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string Player_Key { get; set; } = "";
    [ProtoMember(30)] public string CodeOwner_Key { get; set; } = "";
}
