/*
 * Holds one argument as text, with its name, a class name and the request's key, so one request
 * can have many rows.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A value that a logged request carried.</summary>
[ProtoContract]
public class StoredObjectRecordDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public int ReqResKey { get; set; }
    [ProtoMember(30)] public string ArgumentName { get; set; } = "";
    [ProtoMember(40)] public string ArgumentValue { get; set; } = "";
    [ProtoMember(50)] public string ParentClassName { get; set; } = "";
}
