/*
 * Carries one chat message with its sender, receiver, channel and time. MaxLength is a limit for
 * the code that takes messages in to apply; the setter of SendMessage stores the text at any
 * length.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A message from one player to another.</summary>
[ProtoContract]
public class UserMessageDBEntity
{
    public const int MaxLength = 2000;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string SendPlayer_Key { get; set; } = "";
    [ProtoMember(30)] public MessageChannel Channel { get; set; }
    [ProtoMember(40)] public string Recieve_Key { get; set; } = "";
    [ProtoMember(50)] public string SendMessage { get; set; } = "";
    [ProtoMember(60)] public DateTime SendTime { get; set; }
}

public enum MessageChannel
{
    All = 0,
    Private = 1,
    Union = 2,
}
