/*
 * Holds a player's key and a few ints; plusResult is stored like the others, not computed from
 * number1 and number2.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>For trying out how records are stored.</summary>
[ProtoContract]
public class SampleDBEntity
{
    [ProtoMember(10)] public int key { get; set; }
    [ProtoMember(20)] public string playerKey { get; set; } = "";
    [ProtoMember(30)] public int number1 { get; set; }
    [ProtoMember(40)] public int number2 { get; set; }
    [ProtoMember(50)] public int plusResult { get; set; }
    [ProtoMember(60)] public int someInt { get; set; }
}
