/*
 * Asks for another portrait, given by its number; ChangePlayerPortraitResponse answers under the
 * same operation code.
 */
using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerPortraitRequest : RequestBase
{
    [ProtoMember(10)] public int portraitToChange;

    /// <summary>
    /// Lets protobuf create the message before it fills the field.
    /// </summary>
    public ChangePlayerPortraitRequest() { }

    public ChangePlayerPortraitRequest(int portraitToChange) => this.portraitToChange = portraitToChange;

    public override int Code => (int)RelayOperationCode.ChangePlayerPortraitOperation;
}
