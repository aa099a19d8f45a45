/*
 * Links a player's key to one ProfilePhotoID; protobuf stores the values under the tag numbers.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A portrait that a player owns.</summary>
[ProtoContract]
public class ProfilePhotoDBEntity
{
    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(25)] public int ProfilePhotoID { get; set; }
}
