/*
 * Wraps strings in a message, since Protocol Buffers can't nest lists directly.
 */
using ProtoBuf;

namespace Morvia.Core.Data;

[ProtoContract]
public class StringList
{
    [ProtoMember(10)] public List<string> List { get; set; } = [];
}
