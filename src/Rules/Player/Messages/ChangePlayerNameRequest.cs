using ProtoBuf;

namespace Morvia.Game.Relay.Operations;

[ProtoContract]
public sealed class ChangePlayerNameRequest : RequestBase
{
    [ProtoMember(10)] public string? nameToChange;

    public ChangePlayerNameRequest() { }

    public ChangePlayerNameRequest(string? nameToChange) => this.nameToChange = nameToChange;

    public override int Code => (int)RelayOperationCode.ChangePlayerNameOperation;
}
